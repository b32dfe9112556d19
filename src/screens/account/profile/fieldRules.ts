/*
 * Turns a stored profile into editable texts, checks them and builds the changes to send. An entry
 * of `profileKinds` names the fields of one part; `findErrors` runs their rules, and `getChanges`
 * then maps the texts back to the names used in the profile. Run the rules first, because apart
 * from the date of birth `getChanges` checks nothing.
 */
import {ProfileFields} from '@/components/layout/labels'
import {isAppZV} from '@/config/brand'
import type {LocalizationKey} from '@/localization/localization'
import type {UserProfile} from '@/types/user'
import {dateObjectParser} from '@/utils/dates'
import {phoneNumberFormat} from '@/utils/formats'
import {
  isEmailValid,
  isEmpty,
  isValidEmployeeID,
  isValidPassWord,
  isValidPhoneNumber,
  isValidZipCode,
} from '@/utils/validators'

/**
 * Missing values become empty strings, also for a null profile, so an input has text to show. The
 * passwords always start empty.
 */
export const textsOf = (profile: UserProfile | null) => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  dateOfBirth: profile?.dob ?? '',
  zipCode: profile?.zipcode ?? '',
  currentPassword: '',
  newPassword: '',
  email: profile?.email ?? '',
  phoneNumber: phoneNumberFormat(profile?.phoneNumber) ?? '',
  associateID: profile?.iamAssociateCode ?? '',
})

/**
 * The types follow from `textsOf`: a field added there is also required in `rules`, or the code
 * doesn't compile.
 */
export type FieldTexts = ReturnType<typeof textsOf>
export type FieldName = keyof FieldTexts
export type FieldErrors = Partial<Record<FieldName, LocalizationKey>>

/**
 * Removes every dash, not just the first: 757-555-0177 becomes 7575550177.
 */
const digitsOf = (phoneNumber: string) => phoneNumber.replaceAll('-', '')

/** Each rule returns the error text for an invalid value, or false. */
const rules: Record<FieldName, (text: string) => LocalizationKey | false> = {
  firstName: text => isEmpty(text) && 'profileUpdate.firstNameRequiredError',
  lastName: text => isEmpty(text) && 'profileUpdate.lastNameRequiredError',
  dateOfBirth: text => isEmpty(text) && 'profileUpdate.dobRequiredError',
  zipCode: text =>
    !isValidZipCode(text) &&
    (isAppZV() ? 'profileUpdate.zipCodeValidationErrorZV' : 'profileUpdate.zipValidationError'),
  currentPassword: text => isEmpty(text) && 'profileUpdate.passwordRequiredError',
  newPassword: text => !isValidPassWord(text) && 'profileUpdate.passwordError',
  // Emptiness is tested first, so that a blank field is reported as required and not as malformed.
  // The phone number and the associate ID work the same way.
  email: text =>
    isEmpty(text)
      ? 'profileUpdate.emailRequiredError'
      : !isEmailValid(text) && 'profileUpdate.emailValidationError',
  phoneNumber: text =>
    isEmpty(text)
      ? 'profileUpdate.phoneNumberRequiredError'
      : !isValidPhoneNumber(digitsOf(text)) && 'profileUpdate.phoneValidationError',
  associateID: text =>
    isEmpty(text)
      ? 'profileUpdate.associateIDRequiredError'
      : !isValidEmployeeID(text) && 'profileUpdate.associateIDError',
}

/**
 * Valid fields are left out, so an empty object means that all passed. With first name "Ann" and
 * an empty last name, the result has only `lastName`.
 */
export const findErrors = (names: FieldName[], texts: FieldTexts): FieldErrors =>
  Object.fromEntries(names.map(name => [name, rules[name](texts[name])]).filter(([, error]) => error))

/**
 * Compares midnight UTC of the day with the present, so the current UTC day already counts as
 * past. A text such as 1/5/1990 fails the length check with 8 characters, and an unreadable date
 * gives NaN, for which the comparison is false.
 */
const isPastDay = (text: string) =>
  text.length === 10 && Date.parse(`${dateObjectParser(text)}T00:00:00.000Z`) < Date.now()

type ProfileKind = {
  names: FieldName[]
  /** The changes to send once the fields are valid; undefined for a date of birth in the future. */
  getChanges: (texts: FieldTexts) => UserProfile | undefined
}

/** All parts except the password, which isn't stored in the profile. */
export const profileKinds: Record<string, ProfileKind> = {
  [ProfileFields.name]: {
    names: ['firstName', 'lastName'],
    // The rule only refuses blank names; outer spaces are removed here, so " Ann " is sent as
    // "Ann".
    getChanges: ({firstName, lastName}) => ({firstName: firstName.trim(), lastName: lastName.trim()}),
  },
  [ProfileFields.dateOfBirth]: {
    names: ['dateOfBirth'],
    getChanges: ({dateOfBirth}) => (isPastDay(dateOfBirth) ? {dob: dateOfBirth} : undefined),
  },
  [ProfileFields.zipCode]: {names: ['zipCode'], getChanges: ({zipCode}) => ({zipcode: zipCode})},
  [ProfileFields.email]: {names: ['email'], getChanges: ({email}) => ({email})},
  [ProfileFields.phoneNumber]: {
    names: ['phoneNumber'],
    getChanges: ({phoneNumber}) => ({phoneNumber: digitsOf(phoneNumber)}),
  },
  [ProfileFields.associateIDNo]: {
    names: ['associateID'],
    getChanges: ({associateID}) => ({iamAssociateCode: associateID}),
  },
}

/** Converts MM/DD/YYYY to a Date. At noon, so that it is the same day for a date picker in another time zone. */
export const parseDay = (text: string) => {
  // Without a match the empty array leaves `year` undefined, and so the result. For 01/15/1990 the
  // month "01" becomes 0, as Date counts months from zero.
  const [, month, day, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text) ?? []
  return year ? new Date(Number(year), Number(month) - 1, Number(day), 12) : undefined
}
