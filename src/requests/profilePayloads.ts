import type {ProfileIdentity, ProfileUpdate} from '@/api/profile'
import {readProfile} from '@/localStorage/profile'
import {getSessionNumber} from '@/localStorage/session'
import type {UserProfile} from '@/types/user'
import {readUserCredentials} from '@/utils/userStorage'

export type TextChoices = Pick<UserProfile, 'smsOptInOrder' | 'smsOptinApp'>

/**
 * The shopper's identity and tokens, read just before sending: a copy from when the screen opened would undo later
 * changes. Undefined without a profile or tokens.
 */
export const readSender = async () => {
  const session = getSessionNumber()
  const {accessToken, shopperToken} = await readUserCredentials()
  const profile = readProfile()
  if (!profile || !accessToken || session !== getSessionNumber()) return undefined
  const {cid, ciamId} = profile
  const identity: ProfileIdentity = {cid, ciamId, ...(!cid && {nonTavloCouponUser: true})}
  return {profile, identity, token: accessToken, shopperToken}
}

const buildUpdate = async (
  getChanges: (profile: UserProfile) => UserProfile,
): Promise<ProfileUpdate | undefined> => {
  const sender = await readSender()
  if (!sender) return undefined
  const {profile, identity, token, shopperToken} = sender
  const {cid, ciamId, ...rest} = identity
  return {cid, ciamId, email: profile.email, ...getChanges(profile), token, shopperToken, ...rest}
}

/** The payload of `UPDATE_USER_ACTION` for edited fields. The server checks an associate id against the name. */
export const buildProfileUpdate = (changes: UserProfile) =>
  buildUpdate(({firstName, lastName}) =>
    changes.iamAssociateCode === undefined ? changes : {...changes, firstName, lastName},
  )

/** Both text-message choices are always sent together. An unchanged one keeps its stored value. */
export const buildTextChoicesUpdate = (switched: TextChoices) =>
  buildUpdate(stored => ({
    smsOptInOrder: switched.smsOptInOrder ?? stored.smsOptInOrder,
    smsOptinApp: switched.smsOptinApp ?? stored.smsOptinApp,
  }))
