import {buildSettings} from './buildSettings'

// On a phone each brand is a separate app with its own storage.
const prefix = buildSettings.AppType === 'ZV' ? 'kxzv-secure-zv:' : 'kxzv-secure:'

/** Stores secret strings by name. A browser has no keychain, so the app encrypts them itself. */
export const secureStore = {
  get: async (name: string): Promise<string | null> => window.localStorage.getItem(prefix + name),

  set: async (name: string, text: string): Promise<void> => window.localStorage.setItem(prefix + name, text),

  remove: async (name: string): Promise<void> => window.localStorage.removeItem(prefix + name),

  clear: async (): Promise<void> => {
    for (const key of Object.keys(window.localStorage)) {
      if (key.startsWith(prefix)) window.localStorage.removeItem(key)
    }
  },
}
