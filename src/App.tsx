/*
 * Builds the root of the app: the providers for gestures, safe areas, queries and the store, with
 * the navigation inside them. The start-up calls run once, when the module loads and before the
 * first render. The navigation is drawn only when the fonts are ready.
 */
import {QueryClientProvider} from '@tanstack/react-query'
import {useEffect} from 'react'
import {LogBox, StatusBar} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFiles} from '@/components/tokens/fonts'
import {AppHelperComponent} from '@/navigation/AppHelperComponent'
import {GestureRoot} from '@/navigation/GestureRoot'
import {loadFirstScreen} from '@/navigation/nextScreens'
import {createQueryClient} from '@/navigation/queryClient'
import {ScreenBoundary} from '@/navigation/ScreenBoundary'
import {handInServices} from '@/navigation/startup/handInServices'
import {initializeSSLCertification} from '@/navigation/startup/services'
import {AlertHost} from '@/platform/alert'
import {useFontFiles} from '@/platform/fonts'
import {dragRowsByMouse} from '@/platform/mouse'
import {keepSplash} from '@/platform/splash'
import {store} from '@/requests/store'

keepSplash()
dragRowsByMouse()
handInServices()
loadFirstScreen()

/**
 * Created outside the component, so that a new render keeps the same client and its cached
 * answers.
 */
const queryClient = createQueryClient()

export function App() {
  // On a phone, the splash screen stays until the fonts have loaded.
  const canDrawTexts = useFontFiles(fontFiles)

  useEffect(() => {
    initializeSSLCertification()
    LogBox.ignoreAllLogs()
  }, [])

  // AlertHost stands outside the boundary and doesn't wait for the fonts, so it is mounted even
  // while the navigation is not.
  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar barStyle="dark-content" backgroundColor={readColor(Core.white)} />
        <QueryClientProvider client={queryClient}>
          <Provider store={store}>
            <ScreenBoundary name="App">{canDrawTexts && <AppHelperComponent />}</ScreenBoundary>
          </Provider>
        </QueryClientProvider>
        <AlertHost />
      </SafeAreaProvider>
    </GestureRoot>
  )
}
