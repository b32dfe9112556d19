/** Connected, not connected, or null while unknown. */
export const getReachability = async (): Promise<boolean | null> => window.navigator.onLine

/** Tells the present state first, then each change. Returns the way to stop it. */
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
