import type {Navigation} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/** `merge` keeps the params of an open login screen, which say where the sign-in began. */
export const navigateToLogin = (navigation: Navigation) =>
  navigation.navigate(RouteNames.login, undefined, {merge: true})
