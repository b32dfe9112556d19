import type {DeepLinkParams} from '@/types/routes'
import type {RouteName} from '@/utils/routeNames'

/** The parameters that a link passes to the route that it opens. */
export type LinkParameters = DeepLinkParams & {screen?: RouteName; params?: DeepLinkParams}

/** The parameters that tell a screen which link opened it. */
export const from = (deepLinkData: string) => ({isComingFromDeepLink: true, deepLinkData})
