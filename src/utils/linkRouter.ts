export type LinkExtra = {title?: string; url?: string}

type LinkRouter = (link?: string, extra?: LinkExtra) => void
type MessageRouter = (messageId: string) => void

let routeLink: LinkRouter | undefined
let routeMessage: MessageRouter | undefined

/** The routers know the navigation, which loads later than the utilities: they are handed in at start-up. */
export const setLinkRouter = (router: LinkRouter, messageRouter?: MessageRouter) => {
  routeLink = router
  routeMessage = messageRouter
}

/** Opens the screen that a link of the app's own scheme names. */
export const navigateToPage: LinkRouter = (link, extra) => routeLink?.(link, extra)

/** Opens a message of the inbox. */
export const navigateToMessageCentre: MessageRouter = messageId => routeMessage?.(messageId)
