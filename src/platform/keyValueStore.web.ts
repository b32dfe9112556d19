import {buildSettings} from './buildSettings'

// On a phone each brand is a separate app with its own storage.
const prefix = buildSettings.AppType === 'ZV' ? 'kxzv-store-zv:' : 'kxzv-store:'

/** The key in the browser's storage. */
export const browserKeyOf = (key: string) => prefix + key

/** Stores strings by key, across launches. */
export const keyValueStore = {
  get: (key: string): string | undefined => window.localStorage.getItem(browserKeyOf(key)) ?? undefined,
  set: (key: string, text: string): void => window.localStorage.setItem(browserKeyOf(key), text),
  remove: (key: string): void => window.localStorage.removeItem(browserKeyOf(key)),
}
