import {useMemo, useSyncExternalStore} from 'react'
import {LocalStorage} from '../localStorage/kxStorage'
import {readPreferredStore, readProfile} from '../localStorage/profile'
import {isUserAlreadyLoggedIn} from '../localStorage/session'

/**
 * What `read` finds in the local storage, kept up to date; the compiler would keep what a plain call gave the first
 * time. The value must be plain JSON, and stays the same object until its content changes.
 */
export const useStored = <Value>(read: () => Value): Value => {
  const text: string | undefined = useSyncExternalStore(LocalStorage.subscribe, () => JSON.stringify(read()))
  return useMemo(() => (text === undefined ? undefined : JSON.parse(text)), [text])
}

export const useUserLoginStatus = () => useStored(isUserAlreadyLoggedIn)

/** Null for a guest. */
export const useProfile = () => useStored(readProfile)

/** Null until a store is chosen. */
export const usePreferredStore = () => useStored(readPreferredStore)
