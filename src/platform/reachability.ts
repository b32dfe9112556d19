import NetInfo from '@react-native-community/netinfo'

// Uses only the phone's own connection status, without requests to a test server.
NetInfo.configure({reachabilityShouldRun: () => false})

/** Connected, not connected, or null while unknown. */
export const getReachability = async (): Promise<boolean | null> => (await NetInfo.fetch()).isConnected

/** Calls the listener with the current state and then with every change. Returns the unsubscribe function. */
export const onReachabilityChange = (listener: (isConnected: boolean | null) => void): (() => void) => {
  let last: boolean | null | undefined
  return NetInfo.addEventListener(({isConnected}) => {
    if (isConnected === last) return
    last = isConnected
    listener(isConnected)
  })
}
