/*
 * Starts the gallery as an app of its own, inside the Redux store and the safe-area and gesture
 * providers. The gallery is mounted once the fonts have loaded, while the alert host is there from
 * the start, beside it and not within it.
 */
import {configureStore} from '@reduxjs/toolkit'
import {registerRootComponent} from 'expo'
import {useFonts} from 'expo-font'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider} from 'react-redux'
import {fontFiles} from '@/components/tokens/fonts'
import {AlertHost} from '@/platform/alert'
import {rootReducer} from '@/slices/reducers'
import {Gallery} from './Gallery'

const store = configureStore({reducer: rootReducer})

function Page() {
  const [areFontsLoaded] = useFonts(fontFiles)
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <GestureHandlerRootView>
          {areFontsLoaded && <Gallery />}
          <AlertHost />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </Provider>
  )
}

registerRootComponent(Page)
