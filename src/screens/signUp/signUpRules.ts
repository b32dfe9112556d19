/*
 * Holds the state of the sign-up form, the rules it has to meet and its conversion into a
 * registration record. Validation and conversion are separate: `toRegistration` checks nothing, so
 * the rules have to be applied before it.
 */
import {isAppZV} from '@/config/brand'
import type {RegistrationRecord} from '@/types/user'
import {trimPhoneNumber} from '@/utils/formats'
import {isEmailValid, isValidEmployeeID, isValidPhoneNumber, isValidZipCode} from '@/utils/validators'

/** What the shopper has filled in, as typed. */
export type SignUpForm = {
  /**
   * Only an empty name is refused; a single blank passes.
   */
  firstName: string
  lastName: string
  /**
   * Optional: an empty value passes, but `1234` is refused.
   */
  zipCode: string
  phoneNumber: string
  email: string
  /** Empty until it meets every password rule. */
  password: string
  termsApproved: boolean
  emailOptin: boolean
  isAssociate: boolean
  /**
   * Counts only while `isAssociate` is true. Otherwise it is neither checked nor sent.
   */
  iamAssociateCode: string
}

export const emptyForm: SignUpForm = {
  firstName: '',
  lastName: '',
  zipCode: '',
  phoneNumber: '',
  email: '',
  password: '',
  termsApproved: false,
  emailOptin: false,
  isAssociate: false,
  iamAssociateCode: '',
}

export type TextField = 'firstName' | 'lastName' | 'zipCode' | 'phoneNumber' | 'email'
export type SignUpField = TextField | 'password' | 'terms' | 'associateId'

// The first invalid field in this order receives focus
// biome-ignore format: one line per rule
const rules: [SignUpField, (form: SignUpForm) => boolean][] = [
  ['firstName',   form => form.firstName !== ''],
  ['lastName',    form => form.lastName !== ''],
  ['zipCode',     form => form.zipCode === '' || isValidZipCode(form.zipCode)],
  ['email',       form => isEmailValid(form.email)],
  ['password',    form => form.password !== ''],
  ['terms',       form => form.termsApproved],
  ['associateId', form => !form.isAssociate || isValidEmployeeID(form.iamAssociateCode)],
  ['phoneNumber', form => isValidPhoneNumber(form.phoneNumber)],
]

/**
 * Keeps the order of `rules`: a ZIP code of `1234` with the terms unticked gives `['zipCode',
 * 'terms']`.
 */
export const findFailingFields = (form: SignUpForm): SignUpField[] =>
  rules.filter(([, isMet]) => !isMet(form)).map(([field]) => field)

/**
 * Spreading `false` adds nothing, so the record has no `iamAssociateCode` key at all for other
 * shoppers.
 */
export const toRegistration = (form: SignUpForm): RegistrationRecord => ({
  // Keyboards add a space when they autocomplete the address.
  email: form.email.trim(),
  password: form.password,
  phoneNumber: trimPhoneNumber(form.phoneNumber),
  firstName: form.firstName,
  lastName: form.lastName,
  termsApproved: form.termsApproved,
  emailOptin: form.emailOptin,
  smsOptin: !isAppZV(),
  zipcode: form.zipCode,
  ...(form.isAssociate && {iamAssociateCode: form.iamAssociateCode}),
})
