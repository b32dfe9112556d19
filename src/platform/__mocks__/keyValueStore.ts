/*
 * Keeps texts in `device.store`, so `resetDevice` empties it too.
 */
import {device} from './device'

export const keyValueStore = {
  get: (key: string) => device.store.get(key),
  set: (key: string, text: string) => {
    device.store.set(key, text)
  },
  remove: (key: string) => {
    device.store.delete(key)
  },
}
