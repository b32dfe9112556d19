import {createHash, randomUUID} from 'node:crypto'
import type {AccountData} from './data/types'
import {merge} from './merge'
import {type Call, Refusal} from './router'

export type FavoriteList = {
  favoriteId: string
  name: string
  /** When the shopper created it. Undefined for the lists of the initial data. */
  madeOn?: string
  items: {productId: string; addedOn: string}[]
}

export type Account = Omit<AccountData, 'favoriteLists' | 'cart'> & {
  token: string
  storeLocatorToken: string
  shopperToken: string
  /** Cart tokens of an earlier generation have expired. */
  ecommGeneration: number
  /** False until the shopper has entered the verification code after the sign-up. */
  verified: boolean
  termsApproved: boolean
  favoriteLists: FavoriteList[]
  /** The id changes with each order. */
  cart: {cartId: string; items: {productId: string; quantity: number}[]}
  /** A new phone number that isn't verified yet. */
  phoneChange?: {id: string; phoneNumber: string}
}

export type Accounts = {
  all: () => Account[]
  byEmail: (email: string) => Account | undefined
  /** By customer id or identity id. */
  byId: (id: string) => Account | undefined
  add: (data: AccountData, verified: boolean) => Account
  remove: (account: Account) => void
  /** Changes fields of the account with this e-mail address or id. */
  patch: (key: string, part: unknown) => void
}

export const NO_SHOPPER_TOKEN = 'errorToken'
const GUEST = 'guest'

export const hashEmail = (email: string) =>
  createHash('sha256').update(email.trim().toLowerCase()).digest('hex')

// Derived from the account's id, so that the app stays signed in when the server restarts.
const tokenOf = (kind: string, ciamId: string) =>
  `${kind}-${createHash('sha256').update(`${kind} ${ciamId}`).digest('hex').slice(0, 32)}`

const withIds = (lists: (Omit<FavoriteList, 'favoriteId'> & {favoriteId?: string})[]): FavoriteList[] =>
  lists.map((list, index) => ({...list, favoriteId: list.favoriteId ?? `L${index + 1}`}))

const open = (data: AccountData, verified: boolean): Account => ({
  ...data,
  token: tokenOf('access', data.ciamId),
  storeLocatorToken: tokenOf('store', data.ciamId),
  shopperToken: data.withoutShopperToken ? NO_SHOPPER_TOKEN : tokenOf('shopper', data.ciamId),
  ecommGeneration: 1,
  verified,
  termsApproved: true,
  favoriteLists: withIds(data.favoriteLists),
  cart: {cartId: `C-${data.ciamId}`, items: data.cart},
})

const sameEmail = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()

export const createAccounts = (start: AccountData[]): Accounts => {
  let accounts = start.map(data => open(data, true))
  const byEmail = (email: string) => accounts.find(account => sameEmail(account.email, email))
  const byId = (id: string) =>
    id && id !== GUEST ? accounts.find(account => account.cid === id || account.ciamId === id) : undefined
  return {
    all: () => accounts,
    byEmail,
    byId,
    add: (data, verified) => {
      const account = open(data, verified)
      accounts = [...accounts.filter(other => !sameEmail(other.email, data.email)), account]
      return account
    },
    remove: account => {
      accounts = accounts.filter(other => other !== account)
    },
    patch: (key, part) => {
      const account = byEmail(key) ?? byId(key)
      if (!account) throw new Refusal(404, `There is no account ${key}`)
      const changed = part === null ? undefined : merge(account, part)
      accounts = accounts.flatMap(other => {
        if (other !== account) return other
        return changed ? {...changed, favoriteLists: withIds(changed.favoriteLists ?? [])} : []
      })
    },
  }
}

const header = (call: Call, name: string) => {
  const value = call.headers[name]
  return typeof value === 'string' ? value : ''
}

export const expired = () => new Refusal(401, 'Your session has expired. Please log in again.')

/** The signed-in shopper of a profile request, which must contain the current tokens. */
export const accountWithTokens = (accounts: Accounts, id: string, token: unknown, shopperToken: unknown) => {
  const account = accounts.byId(id)
  const hasShopperToken = (shopperToken || NO_SHOPPER_TOKEN) === account?.shopperToken
  if (!account || token !== account.token || !hasShopperToken) throw expired()
  return account
}

const ecommToken = (account: Account, generation: number) =>
  `ecomm~${account.ciamId}~${generation}~${randomUUID()}`

export const issueEcommToken = (account: Account) => ecommToken(account, account.ecommGeneration)

/** With `withExpiredEcommToken` the first login returns an expired token, and the next one a valid token. */
export const issueLoginToken = (account: Account) => {
  if (!account.withExpiredEcommToken) return issueEcommToken(account)
  account.withExpiredEcommToken = false
  return ecommToken(account, account.ecommGeneration - 1)
}

/** The shopper who sent a cart, order or payment request. */
export const accountOfEcommToken = (accounts: Accounts, token: unknown) => {
  const [kind, ciamId, generation] = String(token ?? '').split('~')
  const account = kind === 'ecomm' ? accounts.byId(ciamId) : undefined
  if (!account || Number(generation) < account.ecommGeneration) throw expired()
  return account
}

export const cartOwner = (call: Call, accounts: Accounts) =>
  accountOfEcommToken(accounts, header(call, 'token'))

/**
 * The shopper who requests products or coupons, found by customer id or by the identity id in the "ciamuuid" header.
 * Undefined for a guest. The shopper token may be missing, but a wrong one is rejected.
 */
export const shopperOf = (call: Call, accounts: Accounts, cid: unknown): Account | undefined => {
  const account = accounts.byId(String(cid ?? '')) ?? accounts.byId(header(call, 'ciamuuid'))
  const token = header(call, 'x-auth-token')
  if (token && token !== NO_SHOPPER_TOKEN && token !== account?.shopperToken) throw expired()
  return account
}
