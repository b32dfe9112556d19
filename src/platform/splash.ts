import * as SplashScreen from 'expo-splash-screen'

/** Keeps the start picture until it is hidden; to be called while the app loads. */
export const keepSplash = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined)
}

export const hideSplash = (): void => {
  SplashScreen.setOptions({fade: true, duration: 400})
  SplashScreen.hide()
}
