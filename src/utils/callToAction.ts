import {openInAppBrowser, openUrl} from '@/platform/links'
import {navigateToPage} from './linkRouter'

export type CallToAction = {ctaType?: string; ctaURL?: string}

export const isWebAddress = (address?: string | null): address is string =>
  /^https?:\/\//i.test(address ?? '')

const isPhoneOrMail = (address?: string): address is string => /^(tel|mailto):/i.test(address ?? '')

/**
 * Opens what a content document links to. The addresses come from outside: browsers get web addresses
 * only (a phone would run "intent:", a browser "javascript:"), and the link router takes all others.
 */
export const nativeUrlNavigation = async ({ctaType, ctaURL}: CallToAction) => {
  const opensBrowser = ctaType === 'webview' || ctaType === 'browser'
  if (ctaType === 'webview' && isWebAddress(ctaURL)) await openInAppBrowser(ctaURL)
  else if (opensBrowser && (isWebAddress(ctaURL) || isPhoneOrMail(ctaURL)))
    openUrl(ctaURL).catch(() => undefined)
  else navigateToPage(ctaURL)
}

/** For documents that write the kind in any case. Without a known kind the address decides. */
export const followCallToAction = ({ctaType, ctaURL}: CallToAction) => {
  const kind = ctaType?.toLowerCase()
  const isKnownKind = kind === 'webview' || kind === 'deeplink'
  const otherKind = isWebAddress(ctaURL) ? 'browser' : 'deeplink'
  return nativeUrlNavigation({ctaType: isKnownKind ? kind : otherKind, ctaURL})
}
