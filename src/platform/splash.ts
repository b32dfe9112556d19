import * as SplashScreen from 'expo-splash-screen'

/** Keeps the splash screen until `hideSplash`. Must be called while the app loads. */
export const keepSplash = (): void => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined)
}

export const hideSplash = (): void => {
  SplashScreen.setOptions({fade: true, duration: 400})
  SplashScreen.hide()
}
