import type {Navigation} from '@/types/routes'

export type LinkExtra = {
  title?: string
  url?: string
  /** The screen that contains the link. Missing for a link from outside, such as a push message. */
  source?: Pick<Navigation, 'isFocused'>
}

type LinkRouter = (link?: string, extra?: LinkExtra) => void
type MessageRouter = (messageId: string) => void

let routeLink: LinkRouter | undefined
let routeMessage: MessageRouter | undefined

/** Set when the app starts, because this module can't import the navigation, which the routers use. */
export const setLinkRouter = (router: LinkRouter, messageRouter?: MessageRouter) => {
  routeLink = router
  routeMessage = messageRouter
}

/** Opens the screen for a link with the app's own URL scheme. */
export const navigateToPage: LinkRouter = (link, extra) => routeLink?.(link, extra)

/** Opens a message of the inbox. */
export const navigateToMessageCentre: MessageRouter = messageId => routeMessage?.(messageId)
