import type {Navigation} from '@/types/routes'
import RouteNames from '@/utils/routeNames'

/** An open login screen keeps its parameters: they tell where the sign-in began. */
export const navigateToLogin = (navigation: Navigation) =>
  navigation.navigate(RouteNames.login, undefined, {merge: true})
