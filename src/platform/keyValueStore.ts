/*
 * Keeps strings in one encrypted MMKV store, which opens at the first access and is then shared by
 * all later calls.
 */
import {createMMKV, type MMKV} from 'react-native-mmkv'
import {buildSettings} from './buildSettings'

let opened: MMKV | undefined
const store = (): MMKV => {
  // Another id would open a different, empty store.
  opened ??= createMMKV({id: 'kxzv-store', encryptionKey: buildSettings.kxzvEncryptionKey})
  return opened
}

/** Stores strings by key, across launches. */
export const keyValueStore = {
  get: (key: string): string | undefined => store().getString(key),
  set: (key: string, text: string): void => store().set(key, text),
  remove: (key: string): void => {
    store().remove(key)
  },
}
