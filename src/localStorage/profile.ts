import type {UserProfile} from '../types/user'
import {StorageKeys} from './constants'
import {LocalStorage} from './kxStorage'

/** The signed-in shopper; a guest has none. */
export const readProfile = () => LocalStorage.getItem<UserProfile>(StorageKeys.USER_PROFILE)
