import * as WebBrowser from 'expo-web-browser'
import {Linking} from 'react-native'

/** The URL that opened the app, or null. */
export const getLaunchUrl = (): Promise<string | null> => Linking.getInitialURL()

/** Calls the listener with each URL that opens while the app is running. Returns the unsubscribe function. */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({url}) => listener(url))
  return () => subscription.remove()
}

/** Lets the system open a URL. Rejects if no app can open it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url)
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url)

/** Opens the app's page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings()

/** Opens a web page over the app. Resolves when it is closed, or on Android once it is open. Rejects other URLs. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web pages open in the browser')
  await WebBrowser.openBrowserAsync(url)
}
