import {useNavigation} from '@/hooks/useNavigation'
import RouteNames from '@/utils/routeNames'

export const useLinkingErrorComponent = () => {
  const navigation = useNavigation()
  return {
    /** The categories lie above the shop tab's own first screen. */
    onExploreClick: () =>
      navigation.navigate(RouteNames.tabShop, {screen: RouteNames.mainCategory, initial: false}),
  }
}
