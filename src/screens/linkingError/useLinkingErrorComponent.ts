import {useNavigation} from '@/hooks/useNavigation'
import RouteNames from '@/utils/routeNames'

export const useLinkingErrorComponent = () => {
  const navigation = useNavigation()
  return {
    /** `initial: false` opens the categories above the shop tab's first screen. */
    onExploreClick: () =>
      navigation.navigate(RouteNames.tabShop, {screen: RouteNames.mainCategory, initial: false}),
  }
}
