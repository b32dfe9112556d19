import {keyValueStore} from '@/platform/keyValueStore'

const listeners = new Set<() => void>()

const write = (key: string, text: string | undefined) => {
  if (keyValueStore.get(key) === text) return
  if (text === undefined) keyValueStore.remove(key)
  else keyValueStore.set(key, text)
  for (const listener of [...listeners]) listener()
}

export const LocalStorage = {
  /** `undefined` removes the key. */
  saveItem: (key: string, value: unknown) => write(key, JSON.stringify(value)),

  getItem: <T = unknown>(key: string): T | null => {
    const text = keyValueStore.get(key)
    return text === undefined ? null : JSON.parse(text)
  },

  removeItem: (key: string) => write(key, undefined),

  /** Calls the listener after every change. Returns the unsubscribe function. */
  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
