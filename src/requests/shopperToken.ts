import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {readUserCredentials} from '@/utils/userStorage'

/** Undefined for a guest, or if the stored credentials can't be read. */
export const readShopperToken = async () => {
  if (!isUserAlreadyLoggedIn()) return undefined
  return (await readUserCredentials()).shopperToken
}
