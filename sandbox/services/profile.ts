/*
 * Handles shoppers' accounts in the sandbox: sign-up, login, password recovery, changes to the
 * profile, phone number and store, deletion, and renewal of cart tokens. Handlers look up an
 * account in state.accounts, check its tokens or a code, and change the account object in place,
 * so later requests see the change. Sign-up and phone change take two calls: the first stores a
 * code in state.codes and hands out an id, and verifyPhone gets that id in its path. Password
 * recovery also takes two, linked by state.recoveringEmail.
 */
import {randomUUID} from 'node:crypto'
import type {UserRecord} from '@/types/user'
import {
  type Account,
  accountOfEcommToken,
  accountWithTokens,
  expired,
  hashEmail,
  issueEcommToken,
  issueLoginToken,
} from '../accounts'
import type {AccountData} from '../data/types'
import {type Call, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {walletOf} from './coupons'
import {findStore, storeRecord} from './stores'

/** The code in every text message, and the one in every password reset e-mail. */
const SMS_CODE = '123456'
/**
 * The code is the same for every account; whose password it resets depends on
 * state.recoveringEmail.
 */
const RESET_CODE = 'RESET1'
/**
 * The name is in lower case because checkAssociate lowers the name it gets before comparing.
 */
const ASSOCIATE = {lastName: 'smith', code: '123456789'}
const TAKEN_ASSOCIATE_CODE = '987654321'

/** Always the complete record, because the app replaces its stored one with it. */
export const userRecord = (
  state: State,
  account: Account,
  ecommToken = issueEcommToken(account),
): UserRecord => {
  // An unknown store leaves the field out of the record, and an account with withBareStore gets
  // only the store's id. The default for ecommToken issues a token on each call without that
  // argument, so building a record isn't free of side effects.
  const store = findStore(state, account.storeId)
  return {
    cid: account.cid,
    ciamId: account.ciamId,
    token: account.token,
    storeLocatorToken: account.storeLocatorToken,
    shopperToken: account.shopperToken,
    ecommToken,
    associate: account.iamAssociateCode !== '',
    iamAssociateCode: account.iamAssociateCode,
    firstName: account.firstName,
    lastName: account.lastName,
    phoneNumber: account.phoneNumber,
    phoneType: 'MOBILE',
    email: account.email,
    hashedEmail: hashEmail(account.email),
    emailOptin: account.emailOptin,
    termsApproved: account.termsApproved,
    smsOptin: account.smsOptin,
    smsOptinApp: account.smsOptinApp,
    smsOptInOrder: account.smsOptInOrder,
    dob: account.dob,
    zipcode: account.zipcode,
    city: account.city,
    state: account.state,
    couponWallet: walletOf(state, account),
    ...(store && {store: account.withBareStore ? {storeId: store.storeId} : storeRecord(store, 'shopper')}),
  }
}

/**
 * Codes are kept by phone number, so a sign-up and a phone change for the same number share one
 * entry.
 */
const textCode = (state: State, phoneNumber: string) => state.codes.set(phoneNumber, SMS_CODE)

const login: Handler = ({body}, state) => {
  const account = state.accounts.byEmail(String(body.email ?? ''))
  // An unknown address and a wrong password give the same answer, so it doesn't tell which of the
  // two was wrong.
  if (!account || account.password !== body.password) {
    throw new Refusal(401, 'The email address or password you entered is incorrect.')
  }
  // Comes after the password check, so only someone who knows the password learns that the sign-up
  // is unfinished.
  if (!account.verified)
    throw new Refusal(403, 'Please create your account again and confirm your phone number.')
  // Passes a token from issueLoginToken in place of the default one, because a login may be set up
  // to hand out a token that has run out.
  return ok(userRecord(state, account, issueLoginToken(account)))
}

/**
 * Finds only verified accounts. An unfinished sign-up thus neither blocks its address for others
 * nor can recover a password.
 */
const verifiedByEmail = (state: State, email: unknown) => {
  const account = state.accounts.byEmail(String(email ?? ''))
  return account?.verified ? account : undefined
}

/**
 * A function, so each refusal is a new error with its own stack trace.
 */
const taken = () => new Refusal(409, 'An account with this email address already exists.')

const checkEmail: Handler = ({body}, state) => {
  if (verifiedByEmail(state, body.email)) throw taken()
  return ok({message: 'This email address is free.'})
}

/**
 * Exactly ten digits, without spaces or hyphens. A number passes as well as a text, because it is
 * converted first.
 */
const isPhoneNumber = (text: unknown) => /^\d{10}$/.test(String(text ?? ''))
const isEmail = (text: string) => /^\S+@\S+\.\S+$/.test(text)

/**
 * One more than the highest id in use, and at least 900001. If the highest is 900004, the next is
 * 900005; an empty id counts as 0 and doesn't matter.
 */
const nextCustomerId = (state: State) =>
  String(Math.max(900000, ...state.accounts.all().map(({cid}) => Number(cid))) + 1)

const register: Handler = ({body}, state) => {
  // The first field that is missing or blank ends the check, so the answer names one field at a
  // time.
  for (const field of ['email', 'password', 'firstName', 'lastName']) {
    if (!String(body[field] ?? '').trim()) throw new Refusal(400, `Please enter your ${field}.`)
  }
  const email = String(body.email).trim()
  if (!isEmail(email)) throw new Refusal(400, 'Please enter a valid email address.')
  if (!isPhoneNumber(body.phoneNumber)) throw new Refusal(400, 'Please enter a valid phone number.')
  // Only a real true counts; the text 'true' is refused.
  if (body.termsApproved !== true) throw new Refusal(400, 'Please accept the terms.')
  if (verifiedByEmail(state, email)) throw taken()
  // A new account has no store, savings or cart, but it does start with one favorite list, because
  // the first list serves as the default. The one smsOptin of the form sets both smsOptin and
  // smsOptinApp.
  const data: AccountData = {
    email,
    password: String(body.password),
    cid: nextCustomerId(state),
    ciamId: randomUUID(),
    firstName: String(body.firstName),
    lastName: String(body.lastName),
    phoneNumber: String(body.phoneNumber),
    dob: '',
    zipcode: String(body.zipcode ?? ''),
    city: '',
    state: '',
    iamAssociateCode: String(body.iamAssociateCode ?? ''),
    emailOptin: Boolean(body.emailOptin),
    smsOptin: Boolean(body.smsOptin),
    smsOptinApp: Boolean(body.smsOptin),
    smsOptInOrder: false,
    storeId: '',
    savings: {monthlySavings: 0, savingsThisYear: 0, lifetimeSavings: 0},
    clipped: [],
    redeemed: [],
    favoriteLists: [{name: 'Shopping List', items: []}],
    cart: [],
  }
  // The false leaves the account unverified: login refuses it until verifyPhone has found it by
  // its ciamId and confirmed the code.
  const account = state.accounts.add(data, false)
  textCode(state, account.phoneNumber)
  // The app needs the ciamId in this record for the path of the verification request.
  return ok(userRecord(state, account))
}

/**
 * Besides being a route, this is called by changeProfile, which ignores the answer and relies on
 * the refusals being thrown.
 */
const checkAssociate: Handler = ({body}) => {
  // Comes before the name is looked at, so the taken code gives a 409 with any last name.
  if (body.iamAssociateCode === TAKEN_ASSOCIATE_CODE) {
    throw new Refusal(409, 'This associate ID is already in use.')
  }
  // Spaces around the name and capitals don't matter: " Smith " fits.
  const fits =
    String(body.lastName ?? '')
      .trim()
      .toLowerCase() === ASSOCIATE.lastName
  if (body.iamAssociateCode !== ASSOCIATE.code || !fits) {
    throw new Refusal(404, 'We could not find this associate ID.')
  }
  return ok({message: 'Valid'})
}

const recoverPassword: Handler = ({body}, state) => {
  const account = verifiedByEmail(state, body.email)
  if (!account) return {status: 404, body: {message: 'There is no account with this email address.'}}
  // Holds one address for the whole sandbox, so the latest request decides whose password
  // resetPassword changes.
  state.recoveringEmail = account.email
  return ok({message: 'We sent you an email with a link.'})
}

const resetPassword: Handler = ({body}, state) => {
  if (body.token !== RESET_CODE) throw new Refusal(400, 'This link is no longer valid.')
  if (!body.newPassword) throw new Refusal(400, 'Please enter a new password.')
  // The request has no address, only the token and the new password, so the account comes from the
  // address that recoverPassword stored.
  const account = state.accounts.byEmail(state.recoveringEmail)
  if (account) account.password = String(body.newPassword)
  return ok({message: 'Your password was changed.'})
}

/** For a shopper without a customer id the path contains the identity id, and the body has a flag for that. */
const checkPathId = ({params, body}: Call, account: Account) => {
  // The token lookup accepts either id, so this check decides which of them the path must have.
  // Call it after the lookup, since it needs the account.
  const expected = body.nonTavloCouponUser ? account.ciamId : account.cid
  if (params.id !== expected) throw new Refusal(400, 'The user id does not fit the account')
}

const getUser: Handler = (call, state) => {
  const {params, body} = call
  // The tokens are in the body here, while updateUser reads them from the headers.
  const account = accountWithTokens(state.accounts, params.id, body.token, body.shopperToken)
  checkPathId(call, account)
  return ok(userRecord(state, account))
}

/**
 * Fields that changeProfile copies as text. The constant tuples let the compiler check the names
 * against the account; the e-mail address isn't among them because it needs checks of its own.
 */
const texts = ['firstName', 'lastName', 'dob', 'zipcode', 'iamAssociateCode', 'phoneNumber'] as const
const switches = ['emailOptin', 'smsOptin', 'smsOptinApp', 'smsOptInOrder'] as const

const changeProfile = (call: Call, state: State, account: Account) => {
  const {body} = call
  // updateUser has already checked the tokens in the headers; the one in the body must fit too.
  if (body.token !== account.token) throw expired()
  const email = String(body.email ?? account.email).trim()
  // An unchanged address skips the checks, because the search for a taken one would find the
  // shopper's own account.
  if (email !== account.email) {
    if (!isEmail(email)) throw new Refusal(400, 'Please enter a valid email address.')
    if (verifiedByEmail(state, email)) throw taken()
    account.email = email
  }
  // Expects two digits, two digits and four digits with slashes, like 04/30/1990. An empty text
  // passes, so the shopper can clear the field; the same goes for the ZIP code below.
  if (body.dob && !/^\d{2}\/\d{2}\/\d{4}$/.test(body.dob))
    throw new Refusal(400, 'Please enter a valid date.')
  if (body.zipcode && !/^\d{5}$/.test(body.zipcode)) throw new Refusal(400, 'Please enter a valid ZIP code.')
  // Only a new code is checked, so an unchanged one doesn't need the last name again. For a new
  // one, checkAssociate takes the name from this request's body, not from the account.
  if (body.iamAssociateCode && body.iamAssociateCode !== account.iamAssociateCode) checkAssociate(call, state)
  // Fields missing from the body keep their values, while an empty text or false is stored.
  // Testing for undefined and not for truth makes that difference.
  for (const field of texts) if (body[field] !== undefined) account[field] = String(body[field])
  for (const field of switches) if (body[field] !== undefined) account[field] = Boolean(body[field])
  return ok(userRecord(state, account))
}

const startPhoneChange = ({body}: Call, state: State, account: Account) => {
  if (!isPhoneNumber(body.phoneNumber)) throw new Refusal(400, 'Please enter a valid phone number.')
  // Replaces a change that is still open, so the id of the earlier request stops working. The
  // account keeps its old number until verifyPhone confirms the new one.
  account.phoneChange = {id: randomUUID(), phoneNumber: String(body.phoneNumber)}
  textCode(state, account.phoneChange.phoneNumber)
  return ok({ciamuuid: account.phoneChange.id})
}

/** A body without `token` requests a verification code for a new phone number. */
const updateUser: Handler = (call, state) => {
  const {params, headers, body} = call
  // The tokens come from the headers, which leaves the body's token field free to tell the two
  // kinds of request apart.
  const account = accountWithTokens(
    state.accounts,
    params.id,
    headers['x-auth-token'],
    headers['x-shopper-token'],
  )
  checkPathId(call, account)
  return body.token === undefined
    ? startPhoneChange(call, state, account)
    : changeProfile(call, state, account)
}

/**
 * Compares strictly, so the code must be sent as text; the number 123456 is refused.
 */
const checkCode = (code: unknown) => {
  if (code !== SMS_CODE) throw new Refusal(400, 'The code you entered is incorrect. Please try again.')
}

const verifyPhone: Handler = ({params, headers, body}, state) => {
  // The id in the path is either the ciamId of an unfinished sign-up or the id of a phone change.
  // Once verified, an account no longer matches here, so its ciamId can't be confirmed a second
  // time.
  const signingUp = state.accounts.all().find(account => account.ciamId === params.id && !account.verified)
  if (signingUp) {
    checkCode(body.smsCode)
    signingUp.verified = true
    return ok(userRecord(state, signingUp))
  }
  const account = state.accounts.all().find(({phoneChange}) => phoneChange?.id === params.id)
  if (!account?.phoneChange) throw new Refusal(400, 'This code is no longer valid. Please ask for a new one.')
  // Called only for its check: it throws if the tokens don't belong to the account whose number
  // would change.
  accountWithTokens(state.accounts, account.ciamId, headers['x-auth-token'], headers['x-shopper-token'])
  checkCode(body.smsCode)
  // The app sends the number again, and it must be the one for which the code was requested.
  if (body.phoneNumber !== account.phoneChange.phoneNumber) {
    throw new Refusal(400, 'The code belongs to another phone number.')
  }
  account.phoneNumber = account.phoneChange.phoneNumber
  // Clearing the change makes its id good for one use. It must come after the number has been
  // copied.
  account.phoneChange = undefined
  return ok(userRecord(state, account))
}

const changePassword: Handler = (call, state) => {
  const {params, body} = call
  const account = accountWithTokens(state.accounts, params.id, body.token, body.shopperToken)
  checkPathId(call, account)
  // The tokens are fine at this point, so a wrong current password is a 400 and not a sign that
  // the session has ended.
  if (body.password !== account.password) throw new Refusal(400, 'Your current password is incorrect.')
  if (!body.newPassword) throw new Refusal(400, 'Please enter a new password.')
  if (body.newPassword === body.password)
    throw new Refusal(400, 'Please choose a password you have not used.')
  account.password = String(body.newPassword)
  return ok({message: 'Your password has been changed.'})
}

const setStore: Handler = (call, state) => {
  const {params, body} = call
  const account = state.accounts.byId(params.id)
  // The app spells this field with a lower-case "t".
  if (!account || body.storeLocatortoken !== account.storeLocatorToken) throw expired()
  checkPathId(call, account)
  const store = findStore(state, params.storeId)
  // The path and the body must name the store in the same way, and either its id or its number
  // will do.
  if (!store || String(body.storeid) !== params.storeId)
    throw new Refusal(404, 'We could not find this store')
  // Saves the store's id even if the request had its number, since the record looks the store up
  // from this field.
  account.storeId = store.storeId
  // From now on the user record contains the full store again.
  account.withBareStore = false
  return ok({message: `${store.name} is your store now.`})
}

const deleteAccount: Handler = ({params}, state) => {
  // The path has the identity id here, not the customer id that most other user paths carry.
  const account = state.accounts.all().find(({ciamId}) => ciamId === params.id)
  if (!account) throw new Refusal(404, 'We could not find this account')
  state.accounts.remove(account)
  return noContent
}

const refreshToken: Handler = ({headers}, state) => {
  // Node gives header names in lower case, so this is the ecommToken header that the app sends. A
  // token that has run out is refused and can't be renewed.
  const account = accountOfEcommToken(state.accounts, headers.ecommtoken)
  return ok({ecommToken: issueEcommToken(account)})
}

/**
 * A part such as v1|v3 lets one handler serve both versions of a path.
 */
export const profileRoutes: Route[] = [
  ['POST', '/profile-exp-svc/v1|v3/users/login', login],
  ['POST', '/profile-exp-svc/v1/users/email-verification', checkEmail],
  ['POST', '/profile-exp-svc/v1/users/password-recovery', recoverPassword],
  ['POST', '/profile-exp-svc/v1/users/password-reset', resetPassword],
  ['POST', '/profile-exp-svc/v1/employees/verify', checkAssociate],
  ['PUT', '/profile-exp-svc/v3/users/refresh-token', refreshToken],
  ['POST', '/profile-exp-svc/v2/users', register],
  ['POST', '/profile-exp-svc/v2|v3/users/:id/phone-verify', verifyPhone],
  ['POST', '/profile-exp-svc/v1/users/:id/password-change', changePassword],
  ['PUT', '/profile-exp-svc/v1/users/:id/stores/:storeId', setStore],
  ['POST', '/profile-exp-svc/v1/users/:id', getUser],
  ['PUT', '/profile-exp-svc/v2/users/:id', updateUser],
  ['DELETE', '/profile-exp-svc/v1|v2/users/:id', deleteAccount],
]
