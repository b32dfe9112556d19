import {showAlert} from './alert'
import {getBrowserDevice, hasTestSwitches} from './browserDevice'

const isWebPage = (url: string) => /^https?:\/\//i.test(url)

/** The URL that opened the app, if a test has set one. The page's own URL doesn't count. */
export const getLaunchUrl = async (): Promise<string | null> => getBrowserDevice().launchUrl ?? null

/** Calls the listener with each URL that a test sends as the window event "device:url". */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const tell = (event: Event) => {
    // Tells the sender that the event was handled.
    event.preventDefault()
    listener((event as CustomEvent<string>).detail)
  }
  if (hasTestSwitches) window.addEventListener('device:url', tell)
  return () => window.removeEventListener('device:url', tell)
}

/** Lets the browser open a URL. Rejects if it can't. */
export const openUrl = async (url: string): Promise<void> => {
  const {openUrl: take} = getBrowserDevice()
  if (take) take(url)
  else if (isWebPage(url)) window.open(url, '_blank', 'noopener')
  else if (await canOpenUrl(url)) window.location.assign(url)
  else throw new Error('A browser does not open this address')
}

export const canOpenUrl = async (url: string): Promise<boolean> =>
  /^(https?:\/\/|tel:|mailto:|sms:)/i.test(url)

/** A browser has no settings for the app, so an alert says what would happen on a phone. */
export const openAppSettings = async (): Promise<void> => {
  const {openUrl: take} = getBrowserDevice()
  if (take) take('app-settings:')
  else showAlert({title: 'Settings', message: 'On a phone, the settings of this app open now.'})
}

/** Opens a web page in a new tab. Rejects other URLs. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  if (!isWebPage(url)) throw new Error('Only web pages open in the browser')
  await openUrl(url)
}
