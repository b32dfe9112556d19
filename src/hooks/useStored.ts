import {useMemo, useSyncExternalStore} from 'react'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore, readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'

/**
 * A value from the local storage that updates the component when it changes. A plain call while rendering would be
 * memoized by the React Compiler. The value must be plain JSON; it stays the same object until its content changes.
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
