import {useNavigation} from '@/hooks/useNavigation'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'

/** A screen that a link has opened leads back to the More tab's first screen. */
export const useOrderBack = (isComingFromDeepLink?: boolean) => {
  const navigation = useNavigation()
  return () => (isComingFromDeepLink ? resetNavigation(navigation, RouteNames.tabMore) : navigation.goBack())
}
