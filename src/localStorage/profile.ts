import type {StoreRecord} from '@/types/store'
import type {UserProfile} from '@/types/user'
import {StorageKeys} from './constants'
import {LocalStorage} from './kxStorage'

/** The signed-in shopper, or null for a guest. */
export const readProfile = () => LocalStorage.getItem<UserProfile>(StorageKeys.USER_PROFILE)

/** The store that the shopper or guest has chosen, or null. */
export const readPreferredStore = () => LocalStorage.getItem<StoreRecord>(StorageKeys.USER_STORE)

/** The email address of the last sign-in, or an empty string. */
export const readEmail = () => LocalStorage.getItem<string>(StorageKeys.USER_EMAIL) ?? ''
