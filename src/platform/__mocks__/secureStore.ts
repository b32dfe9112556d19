/*
 * Keeps secrets in `device.secrets`, apart from `device.store`, so `clear` doesn't touch the other
 * store.
 */
import {device} from './device'

export const secureStore = {
  get: async (name: string) => device.secrets.get(name) ?? null,
  set: async (name: string, text: string) => {
    device.secrets.set(name, text)
  },
  remove: async (name: string) => {
    device.secrets.delete(name)
  },
  clear: async () => device.secrets.clear(),
}
