import type {StoreRecord} from './store'

/** The wallet of the coupon service; amounts in cents. */
export type CouponWalletRecord = {
  savingsHistory?: {monthlySavings?: number; savingsThisYear?: number; lifetimeSavings?: number}
  clippedSummary?: {
    clippedCount?: number
    clippedValue?: number
    redeemedCount?: number
    expiredCount?: number
  }
  maxAvailableSavings?: number
}

/** The part of a user that the device keeps as its profile. */
export type UserProfile = {
  associate?: boolean
  iamAssociateCode?: string
  cid?: string
  ciamId?: string
  firstName?: string
  lastName?: string
  phoneNumber?: string
  phoneType?: string
  email?: string
  hashedEmail?: string
  emailOptin?: boolean
  termsApproved?: boolean
  smsOptin?: boolean
  /** MM/DD/YYYY. */
  dob?: string
  zipcode?: string
  smsOptinApp?: boolean
  smsOptInOrder?: boolean
}

/** A user as the profile service returns it. */
export type UserRecord = UserProfile & {
  token?: string
  storeLocatorToken?: string
  /** "errorToken" when the coupon service issued none. */
  shopperToken?: string
  ecommToken?: string
  city?: string
  state?: string
  couponWallet?: CouponWalletRecord
  store?: StoreRecord
}

/** What the encrypted credential record holds. */
export type UserCredentials = {
  accessToken?: string
  storeLocatorToken?: string
  shopperToken?: string
  cid?: string
  ecommToken?: string
  /** Only while biometric sign-in is on. */
  usr_pswd?: string
  ciamId?: string
}

/** The savings from a login response, as stored on the device. */
export type CouponWalletSummary = {
  monthlySavings?: number
  clippedData?: CouponWalletRecord['clippedSummary']
  maxAvailableSavings?: number
  savingsThisYear?: number
  lifetimeSavings?: number
}

export type RegistrationRecord = {
  email: string
  password: string
  phoneNumber?: string
  firstName?: string
  lastName?: string
  termsApproved?: boolean
  emailOptin?: boolean
  smsOptin?: boolean
  zipcode?: string
  iamAssociateCode?: string
}
