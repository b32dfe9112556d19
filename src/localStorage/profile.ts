import type {StoreRecord} from '@/types/store'
import type {UserProfile} from '@/types/user'
import {StorageKeys} from './constants'
import {LocalStorage} from './kxStorage'

/** The signed-in shopper; a guest has none. */
export const readProfile = () => LocalStorage.getItem<UserProfile>(StorageKeys.USER_PROFILE)

/** The store that the shopper, or the guest, has made their own. */
export const readPreferredStore = () => LocalStorage.getItem<StoreRecord>(StorageKeys.USER_STORE)

/** The address of the last sign-in; empty when there is none. */
export const readEmail = () => LocalStorage.getItem<string>(StorageKeys.USER_EMAIL) ?? ''
