import * as WebBrowser from 'expo-web-browser'
import {Linking} from 'react-native'

/** The address that started the app, if one did. */
export const getLaunchUrl = (): Promise<string | null> => Linking.getInitialURL()

/** Addresses that reach the running app. */
export const onUrl = (listener: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({url}) => listener(url))
  return () => subscription.remove()
}

/** Hands an address to the system. Rejects when nothing there opens it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url)
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url)

/** This app's page in the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings()

/** Opens a web page over the app and resolves when it is closed (Android: opened). Rejects other addresses. */
export const openInAppBrowser = async (url: string): Promise<void> => {
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web pages open in the browser')
  await WebBrowser.openBrowserAsync(url)
}
