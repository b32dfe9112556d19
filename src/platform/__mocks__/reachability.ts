/*
 * Reports the connection state that `device` holds.
 */
import {device, listenTo} from './device'

export const getReachability = async () => device.isConnected

export const onReachabilityChange = (listener: (isConnected: boolean | null) => void) => {
  const stop = listenTo.reachability(listener)
  // The listener hears the current state at once, before the caller receives `stop`.
  listener(device.isConnected)
  return stop
}
