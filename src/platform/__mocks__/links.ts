/*
 * Records opened addresses in `device.openedUrls` together with where they opened, and passes on
 * the URLs sent with `sendUrl`.
 */
import {device, listenTo} from './device'

export const getLaunchUrl = async () => device.launchUrl
export const onUrl = listenTo.url

export const openUrl = async (url: string) => {
  // Throws before recording, so a refused URL leaves no entry.
  if (!device.canOpenUrl(url)) throw new Error('Nothing opens this address')
  device.openedUrls.push({url, in: 'system'})
}

export const canOpenUrl = async (url: string) => device.canOpenUrl(url)

export const openAppSettings = async () => {
  device.openedUrls.push({url: 'app-settings:', in: 'settings'})
}

export const openInAppBrowser = async (url: string) => {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web pages open in the browser')
  device.openedUrls.push({url, in: 'browser'})
}
