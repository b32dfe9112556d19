import {keyValueStore} from '../platform/keyValueStore'

export const LocalStorage = {
  /** An absent value removes the key. */
  saveItem: (key: string, value: unknown) => {
    const text = JSON.stringify(value)
    if (text === undefined) {
      keyValueStore.remove(key)
    } else {
      keyValueStore.set(key, text)
    }
  },

  getItem: <T = unknown>(key: string): T | null => {
    const text = keyValueStore.get(key)
    return text === undefined ? null : JSON.parse(text)
  },

  removeItem: (key: string) => keyValueStore.remove(key),
}
