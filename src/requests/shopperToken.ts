import {StorageKeys} from '../localStorage/constants'
import {getCredentials} from '../localStorage/credentials'
import {isUserAlreadyLoggedIn} from '../localStorage/session'
import type {UserCredentials} from '../types/user'

/** A guest has none; a record that can't be read counts as one without a token. */
export const readShopperToken = async () => {
  if (!isUserAlreadyLoggedIn()) return undefined
  const credentials = await getCredentials<UserCredentials>(StorageKeys.USER_CREDENTIALS).catch(() => null)
  return credentials?.shopperToken
}
