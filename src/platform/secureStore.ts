import * as SecureStore from 'expo-secure-store'

// Not included in backups or transfers to another phone.
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY}

// The system's store can't list its keys, so this entry holds them for clear().
const namesEntry = 'names-of-records'
/** clear() deletes it even if that entry is missing or unreadable, as after restoring a backup. */
const alwaysCleared = 'userCredentials'

const readNames = async (): Promise<string[]> => {
  try {
    const stored = JSON.parse((await SecureStore.getItemAsync(namesEntry, options)) ?? '[]')
    return Array.isArray(stored) ? stored : []
  } catch {
    return []
  }
}

const writeNames = (names: string[]) => SecureStore.setItemAsync(namesEntry, JSON.stringify(names), options)

let last: Promise<unknown> = Promise.resolve()
const inOrder = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const next = last.then(operation, operation)
  last = next
  return next
}

/** Stores secret strings by name, in the system's keychain or keystore. Operations run in the order of the calls. */
export const secureStore = {
  get: (name: string): Promise<string | null> => inOrder(() => SecureStore.getItemAsync(name, options)),

  set: (name: string, text: string): Promise<void> =>
    inOrder(async () => {
      const names = await readNames()
      if (!names.includes(name)) await writeNames([...names, name])
      await SecureStore.setItemAsync(name, text, options)
    }),

  remove: (name: string): Promise<void> => inOrder(() => SecureStore.deleteItemAsync(name, options)),

  clear: (): Promise<void> =>
    inOrder(async () => {
      const names = new Set([alwaysCleared, ...(await readNames())])
      for (const name of names) await SecureStore.deleteItemAsync(name, options)
      await SecureStore.deleteItemAsync(namesEntry, options)
    }),
}
