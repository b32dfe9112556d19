import {keyValueStore} from '@/platform/keyValueStore'

const listeners = new Set<() => void>()

/** The values that a full device didn't store. They are lost when the app ends. */
const unstored = new Map<string, string>()

const read = (key: string) => unstored.get(key) ?? keyValueStore.get(key)

const store = (key: string, text: string) => {
  try {
    keyValueStore.set(key, text)
  } catch {
    unstored.set(key, text)
  }
}

const write = (key: string, text: string | undefined) => {
  const isChange = read(key) !== text
  // There may be room again for a value that is only in memory.
  if (!isChange && !unstored.has(key)) return
  unstored.delete(key)
  if (text === undefined) keyValueStore.remove(key)
  else store(key, text)
  if (isChange) for (const listener of [...listeners]) listener()
}

export const LocalStorage = {
  /** `undefined` removes the key. On a full device the value is kept in memory. */
  saveItem: (key: string, value: unknown) => write(key, JSON.stringify(value)),

  getItem: <T = unknown>(key: string): T | null => {
    const text = read(key)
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
