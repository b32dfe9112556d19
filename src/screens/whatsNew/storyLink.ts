import {openUrl} from '@/platform/links'
import {isWebAddress} from '@/utils/callToAction'

let openInApp: ((url: string) => void) | undefined

/** Set when the app starts, because the deep link router imports the navigation, which loads later. */
export const setStoryLinkRouter = (router: (url: string) => void) => {
  openInApp = router
}

/** Web pages, phone numbers and email addresses open outside the app, all other links with the deep link router. */
export const openStoryLink = (url: string) => {
  if (isWebAddress(url) || /^(tel|mailto):/i.test(url)) openUrl(url).catch(() => undefined)
  else openInApp?.(url)
}
