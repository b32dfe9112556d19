import {useNavigation} from '@/hooks/useNavigation'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

/** If a deep link has opened the screen, back opens the More tab's first screen. */
export const useOrderBack = (isComingFromDeepLink?: boolean) => {
  const navigation = useNavigation()
  return () => (isComingFromDeepLink ? resetNavigation(navigation, RouteNames.tabMore) : navigation.goBack())
}
