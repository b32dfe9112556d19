import {useSyncExternalStore} from 'react'
import {useStore} from 'react-redux'
import {isUserAlreadyLoggedIn} from '../../localStorage/session'

const neverTells = () => () => undefined

/** Reads anew at each drawing. The compiler would keep what a plain call in a component gave the first time. */
export const useStored = <Value>(read: () => Value): Value => useSyncExternalStore(neverTells, read)

/** Follows sign-in and logout: each of them ends with an action. */
export const useIsSignedIn = (): boolean => useSyncExternalStore(useStore().subscribe, isUserAlreadyLoggedIn)
