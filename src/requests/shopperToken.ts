import {isUserAlreadyLoggedIn} from '../localStorage/session'
import {readUserCredentials} from '../utils/userStorage'

/** A guest has none; a record that can't be read counts as one without a token. */
export const readShopperToken = async () => {
  if (!isUserAlreadyLoggedIn()) return undefined
  return (await readUserCredentials()).shopperToken
}
