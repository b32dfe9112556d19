import NetInfo from '@react-native-community/netinfo'

// The phone knows whether it is connected; no outside server is asked.
NetInfo.configure({reachabilityShouldRun: () => false})

/** Connected, not connected, or null while unknown. */
export const getReachability = async (): Promise<boolean | null> => (await NetInfo.fetch()).isConnected

/** Tells the present state first, then each change. Returns the way to stop it. */
export const onReachabilityChange = (listener: (isConnected: boolean | null) => void): (() => void) => {
  let last: boolean | null | undefined
  return NetInfo.addEventListener(({isConnected}) => {
    if (isConnected === last) return
    last = isConnected
    listener(isConnected)
  })
}
