/*
 * Mounts the navigation container around the main stack, with the notices of UIProvider between
 * them. When the container is ready it sets the shared ready flag, tells the parent and starts
 * loading further screens.
 */
import {DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {useEffect} from 'react'
import {Core, readColor} from '@/components/tokens/colors'
import {isAppZV} from '@/config/brand'
import {MainStackScreen} from './MainStackScreen'
import {navigationRef, onUnhandledAction} from './navigationRef'
import {loadNextScreens} from './nextScreens'
import {isReadyRef} from './rootNavigation'
import {UIProvider} from './UIProvider'

const theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    background: readColor(Core.white),
    card: readColor(Core.white),
    primary: readColor(Core.brand),
  },
}

/**
 * The browser's title is the brand's name on each screen, as the formatter ignores the route and
 * its options.
 */
const documentTitle = {formatter: () => (isAppZV() ? 'Zolvane' : 'Kovex')}

/** Has no `linking` prop, which would put route parameters into the browser's address bar. `links/` opens the links. */
export function Navigation({setIsNavigationReady}: {setIsNavigationReady: (isReady: boolean) => void}) {
  useEffect(
    () => () => {
      // The flag lives outside the component. Left true, it would call a later container ready
      // before its own `onReady`.
      isReadyRef.current = false
    },
    [],
  )
  return (
    <NavigationContainer
      ref={navigationRef}
      navigationInChildEnabled
      documentTitle={documentTitle}
      theme={theme}
      onUnhandledAction={onUnhandledAction}
      onReady={() => {
        isReadyRef.current = true
        setIsNavigationReady(true)
        loadNextScreens()
      }}
    >
      <UIProvider>
        <MainStackScreen />
      </UIProvider>
    </NavigationContainer>
  )
}
