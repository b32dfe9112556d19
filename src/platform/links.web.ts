import {showAlert} from './alert'
import {getBrowserDevice, hasTestSwitches} from './browserDevice'

const isWebPage = (url: string) => /^https?:\/\//i.test(url)

/** The address that started the app, if one did. The page's own address is none. */
export const getLaunchUrl = async (): Promise<string | null> => getBrowserDevice().launchUrl ?? null

/** Addresses that reach the running app: here those that a test sends, as the page's event "device:url". */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const tell = (event: Event) => {
    // Tells the sender that it was heard.
    event.preventDefault()
    listener((event as CustomEvent<string>).detail)
  }
  if (hasTestSwitches) window.addEventListener('device:url', tell)
  return () => window.removeEventListener('device:url', tell)
}

/** Hands an address to the system. Rejects when nothing there opens it. */
export const openUrl = async (url: string): Promise<void> => {
  const {openUrl: take} = getBrowserDevice()
  if (take) take(url)
  else if (isWebPage(url)) window.open(url, '_blank', 'noopener')
  else if (await canOpenUrl(url)) window.location.assign(url)
  else throw new Error('A browser does not open this address')
}

export const canOpenUrl = async (url: string): Promise<boolean> =>
  /^(https?:\/\/|tel:|mailto:|sms:)/i.test(url)

/** This app's page in the system settings. A browser has none, and says what a phone would do. */
export const openAppSettings = async (): Promise<void> => {
  const {openUrl: take} = getBrowserDevice()
  if (take) take('app-settings:')
  else showAlert({title: 'Settings', message: 'On a phone, the settings of this app open now.'})
}

/** Opens a web page beside the app. Rejects other addresses. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  if (!isWebPage(url)) throw new Error('Only web pages open in the browser')
  await openUrl(url)
}
