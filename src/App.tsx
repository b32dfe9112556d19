import {QueryClientProvider} from '@tanstack/react-query'
import {useFonts} from 'expo-font'
import {useEffect} from 'react'
import {LogBox, StatusBar} from 'react-native'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'
import {Core, readColor} from './components/tokens/colors'
import {fontFiles} from './components/tokens/fonts'
import {AppHelperComponent} from './navigation/AppHelperComponent'
import {GestureRoot} from './navigation/GestureRoot'
import {createQueryClient} from './navigation/queryClient'
import {handInServices} from './navigation/startup/handInServices'
import {initializeSSLCertification} from './navigation/startup/services'
import {AlertHost} from './platform/alert'
import {keepSplash} from './platform/splash'
import {isBrowser} from './platform/system'
import {store} from './requests/store'

keepSplash()
handInServices()

const queryClient = createQueryClient()

export function App() {
  const [areFontsLoaded, fontError] = useFonts(fontFiles)
  // A browser shows its own face first. A phone keeps the splash for the moment that the files take.
  const canDraw = isBrowser || areFontsLoaded || fontError

  useEffect(() => {
    initializeSSLCertification()
    LogBox.ignoreAllLogs()
  }, [])

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar barStyle="dark-content" backgroundColor={readColor(Core.white)} />
        <QueryClientProvider client={queryClient}>
          <Provider store={store}>{canDraw && <AppHelperComponent />}</Provider>
        </QueryClientProvider>
        <AlertHost />
      </SafeAreaProvider>
    </GestureRoot>
  )
}
