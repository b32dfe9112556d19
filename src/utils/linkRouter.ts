export type LinkExtra = {title?: string; url?: string}

type LinkRouter = (link?: string, extra?: LinkExtra) => void

let routeLink: LinkRouter | undefined

/** The router knows the navigation, which loads later than the utilities: it is handed in at start-up. */
export const setLinkRouter = (router: LinkRouter) => {
  routeLink = router
}

/** Opens the screen that a link of the app's own scheme names. */
export const navigateToPage: LinkRouter = (link, extra) => routeLink?.(link, extra)
