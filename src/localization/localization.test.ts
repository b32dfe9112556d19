/*
 * Checks how `getLocalizedString` resolves keys: single texts, unknown keys, keys that are too
 * long, and whole lists or sections. Most expectations quote real texts, so rewording one of those
 * means changing it here as well.
 */
import {getLocalizedString, Languages, type LocalizationKey} from './localization'

type Entry = string | string[] | {[name: string]: Entry}

/**
 * Returns the keys of texts that are empty or only white space, going down through sections and
 * lists.
 */
const emptyTexts = (entry: Entry, key: string): string[] => {
  if (typeof entry === 'string') return entry.trim() ? [] : [key]
  return Object.entries(entry).flatMap(([name, part]) => emptyTexts(part, `${key}.${name}`))
}

// Spaces at the ends and line breaks belong to the texts. The second `serviceError` key and
// `yesLogIn` come from the additional table.
test.each<[LocalizationKey, string]>([
  ['heading', 'Kovex'],
  ['Hi', 'Hi '],
  ['login', 'Log In'],
  ['logIn', 'LogIn'],
  ['error.title', 'Try Again!'],
  ['signUP.Email', 'Email'],
  ['signUP.accessibilityLabel.firstName', 'Enter your first name'],
  ['searchPlp.of', ' of '],
  ['searchPlp.couponsCount', ' Coupons'],
  ['averageRatingAndUp.labelValueEmpty', ''],
  ['biometric.title', 'Would you like to sign in faster using %@ ?'],
  ['phoneNumberEdit.otpVerifySubInfo', '. Code will expire after %otptimeout minutes. '],
  ['tooltip.couponsTab', 'Your clipped coupons get\nsaved here'],
  ['serviceError.coupon_not_available_subtitle', "The coupon you're trying to access isn’t available."],
  ['serviceError.subCategory_title', 'Category Not Found'],
  ['yesLogIn', 'Yes, Log In'],
])('%s reads "%s"', (key, text) => {
  expect(getLocalizedString(key)).toBe(text)
})

// `error.title.length` must not read a property of a string, `toString` must not find an inherited
// one, and `signUP.email` differs from `signUP.Email` only in case.
test.each([
  undefined,
  '',
  '.',
  'nothing',
  'error.nothing',
  'nothing.title',
  'error.title.length',
  'nothing.at.all',
  'toString',
  'signUP.email',
])('%s names no entry and reads as the empty text', key => {
  expect(getLocalizedString(key as LocalizationKey)).toBe('')
})

test('of four names the first two count', () => {
  expect(getLocalizedString('error.title.of.alert' as LocalizationKey)).toBe('Try Again!')
})

test('lists and sections come whole', () => {
  expect(getLocalizedString('expiredRedeemedComponent.expiredSortOption')).toEqual([
    'Expired Recently',
    'Expired First',
    'Biggest Savings',
  ])
  expect(getLocalizedString('error')).toEqual({
    title: 'Try Again!',
    okBtnTitle: 'Ok',
    message: 'An error occurred. Please try again later.',
  })
  expect(getLocalizedString('resetPassword.accessibilityLabel').email).toBe('Enter your email')
})

test('only one text is empty', () => {
  // Covers the main table only. The additional table has empty texts on purpose.
  expect(emptyTexts(Languages.en, 'en')).toEqual(['en.averageRatingAndUp.labelValueEmpty'])
})
