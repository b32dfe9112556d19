import {useQueryClient} from '@tanstack/react-query'
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {BrandSplash} from '@/components/organisms/BrandSplash'
import {Core, readColor} from '@/components/tokens/colors'
import {useFetchUserDetails} from '@/hooks/useFetchUserDetails'
import {StorageKeys} from '@/localStorage/constants'
import {isUserAlreadyLoggedIn, setLogoutHandler} from '@/localStorage/session'
import {reloadWhenRemoved} from '@/platform/pageReload'
import {onReachabilityChange} from '@/platform/reachability'
import {endSession} from '@/requests/store'
import {showNetworkOutageErrorAlert} from '@/utils/alerts'
import {useLinking} from './links/useLinking'
import {Navigation} from './Navigation'
import {renewOtherScreens} from './rootNavigation'
import {watchAppReturns} from './startup/appReturns'
import {isRemoteConfigDownloaded} from './startup/remoteConfiguration'
import {initializeAppSetUp} from './startup/services'
import {useRemoteConfiguration} from './startup/useRemoteConfiguration'
import {TokenRefresh} from './tokenRefresh'

/** Starts the app. Shows the brand's logo until there is a remote configuration, then the navigation. */
export function AppHelperComponent() {
  const queryClient = useQueryClient()
  const {refreshEcommToken} = useFetchUserDetails()
  const {isDownloaded, fetchRemoteConfigFromFirebase} = useRemoteConfiguration()
  const [isNavigationReady, setIsNavigationReady] = useState(false)
  const wasConnected = useRef<boolean | null>(null)

  const checkIfUserLoggedIn = () => {
    if (isUserAlreadyLoggedIn()) refreshEcommToken()
  }

  const start = useEffectEvent(() => {
    setLogoutHandler(({isTakenOver}) => {
      endSession(() => queryClient.clear())
      // In all other cases the caller that ends the session opens the first-run screen.
      if (isTakenOver) renewOtherScreens()
      fetchRemoteConfigFromFirebase()
    })
    // After a sign-out in another browser tab, this one still shows the shopper's data.
    reloadWhenRemoved(StorageKeys.IS_USER_LOGGED_IN)
    initializeAppSetUp({
      fetchConfiguration: fetchRemoteConfigFromFirebase,
      watchReturns: () =>
        watchAppReturns({checkIfUserLoggedIn, fetchConfiguration: fetchRemoteConfigFromFirebase}),
    })
    checkIfUserLoggedIn()
  })

  const heedConnection = useEffectEvent((isConnected: boolean | null) => {
    if (isConnected === false && wasConnected.current !== false) showNetworkOutageErrorAlert()
    if (isConnected && wasConnected.current === false && !isRemoteConfigDownloaded()) {
      fetchRemoteConfigFromFirebase()
    }
    wasConnected.current = isConnected
  })

  // A layout effect, because it must run before the effects of the first screen, which reads the values stored here.
  useLayoutEffect(() => start(), [])
  useEffect(() => onReachabilityChange(isConnected => heedConnection(isConnected)), [])

  return (
    <View style={styles.page}>
      {isDownloaded ? (
        <TokenRefresh value={refreshEcommToken}>
          <Navigation setIsNavigationReady={setIsNavigationReady} />
        </TokenRefresh>
      ) : (
        <BrandSplash />
      )}
      {isNavigationReady && <LinkingHandler />}
    </View>
  )
}

function LinkingHandler() {
  useLinking()
  return null
}

/** @public */
export default AppHelperComponent

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: readColor(Core.white)}})
