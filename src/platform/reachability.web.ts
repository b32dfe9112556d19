/** Connected, not connected, or null while unknown. */
export const getReachability = async (): Promise<boolean | null> => window.navigator.onLine

/** Calls the listener with the current state and then with every change. Returns the unsubscribe function. */
export const onReachabilityChange = (listener: (isConnected: boolean | null) => void): (() => void) => {
  const tell = () => listener(window.navigator.onLine)
  queueMicrotask(tell)
  window.addEventListener('online', tell)
  window.addEventListener('offline', tell)
  return () => {
    window.removeEventListener('online', tell)
    window.removeEventListener('offline', tell)
  }
}
