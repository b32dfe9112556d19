import {useNavigation} from '../../hooks/useNavigation'
import {useAppDispatch} from '../../slices/hooks'
import {navigationOnClickOfCancel} from '../../slices/search'
import {onScanClick} from '../../utils/navigation'
import RouteNames from '../../utils/routeNames'

export const useLinkingErrorComponent = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  return {
    onBackPress: () => navigation.goBack(),
    onScanClicked: () => {
      onScanClick(navigation, {showBack: true})
    },
    onClickHeader: (isClicked = false) => {
      if (isClicked) navigation.navigate(RouteNames.searchProductListing)
      dispatch(navigationOnClickOfCancel({isCancel: false}))
    },
    /** The categories lie above the shop tab's own first screen. */
    onExploreClick: () =>
      navigation.navigate(RouteNames.tabShop, {screen: RouteNames.mainCategory, initial: false}),
  }
}
