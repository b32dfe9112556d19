import {buildSettings} from './buildSettings'

// On a phone each brand is a separate app with its own storage.
const prefix = buildSettings.AppType === 'ZV' ? 'kxzv-store-zv:' : 'kxzv-store:'

/** Stores strings by key, across launches. */
export const keyValueStore = {
  get: (key: string): string | undefined => window.localStorage.getItem(prefix + key) ?? undefined,
  set: (key: string, text: string): void => window.localStorage.setItem(prefix + key, text),
  remove: (key: string): void => window.localStorage.removeItem(prefix + key),
  /** Reloads the page when another browser tab removes the value. */
  restartWithout: (key: string): void =>
    window.addEventListener('storage', event => {
      if (event.key === prefix + key && event.newValue === null) window.location.reload()
    }),
}
