import {openInAppBrowser, openUrl} from '@/platform/links'
import {type LinkExtra, navigateToPage} from './linkRouter'

export type CallToAction = {ctaType?: string; ctaURL?: string}

/** The navigation object of the screen that contains the link. */
type Source = NonNullable<LinkExtra['source']>

export const isWebAddress = (address?: string | null): address is string =>
  /^https?:\/\//i.test(address ?? '')

const isPhoneOrMail = (address?: string): address is string => /^(tel|mailto):/i.test(address ?? '')

/**
 * Opens a link from a content document. Its URL can't be trusted: only web, phone and email URLs open outside the app,
 * because a phone would run "intent:" and a browser "javascript:". All others go to the link router.
 */
export const nativeUrlNavigation = async ({ctaType, ctaURL}: CallToAction, source: Source) => {
  const opensBrowser = ctaType === 'webview' || ctaType === 'browser'
  if (ctaType === 'webview' && isWebAddress(ctaURL)) await openInAppBrowser(ctaURL)
  else if (opensBrowser && (isWebAddress(ctaURL) || isPhoneOrMail(ctaURL)))
    openUrl(ctaURL).catch(() => undefined)
  else navigateToPage(ctaURL, {source})
}

/** For documents with `ctaType` in upper or lower case. For an unknown type, the URL decides. */
export const followCallToAction = ({ctaType, ctaURL}: CallToAction, source: Source) => {
  const kind = ctaType?.toLowerCase()
  const isKnownKind = kind === 'webview' || kind === 'deeplink'
  const otherKind = isWebAddress(ctaURL) ? 'browser' : 'deeplink'
  return nativeUrlNavigation({ctaType: isKnownKind ? kind : otherKind, ctaURL}, source)
}
