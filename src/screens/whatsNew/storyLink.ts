import {openUrl} from '@/platform/links'
import {isWebAddress} from '@/utils/callToAction'

let openInApp: ((url: string) => void) | undefined

/** The router of incoming links knows the navigation, which loads later: it is handed in at start-up. */
export const setStoryLinkRouter = (router: (url: string) => void) => {
  openInApp = router
}

/** Web pages, phone numbers and mail addresses leave the app; its router takes whatever else a document holds. */
export const openStoryLink = (url: string) => {
  if (isWebAddress(url) || /^(tel|mailto):/i.test(url)) openUrl(url).catch(() => undefined)
  else openInApp?.(url)
}
