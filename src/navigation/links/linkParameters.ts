import type {DeepLinkParams} from '../../types/routes'
import type {RouteName} from '../../utils/routeNames'

/** What a link hands to the route that it opens. */
export type LinkParameters = DeepLinkParams & {screen?: RouteName; params?: DeepLinkParams}

/** Tells a screen which link has opened it. */
export const from = (deepLinkData: string) => ({isComingFromDeepLink: true, deepLinkData})
