import {getLocalizedString, Languages, type LocalizationKey} from './localization'

type Entry = string | string[] | {[name: string]: Entry}

const entriesOf = (source: Entry, path = ''): [string, string | string[]][] =>
  typeof source === 'string' || Array.isArray(source)
    ? [[path, source]]
    : Object.entries(source).flatMap(([name, entry]) => entriesOf(entry, path ? `${path}.${name}` : name))

const entries = entriesOf(Languages.en)
const texts = entries.filter((entry): entry is [string, string] => typeof entry[1] === 'string')
const lists = entries.filter(([, entry]) => Array.isArray(entry))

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

test('the table is complete', () => {
  const topLevel = Object.values(Languages.en)
  expect(topLevel.filter(entry => typeof entry === 'string')).toHaveLength(19)
  expect(topLevel.filter(entry => typeof entry === 'object')).toHaveLength(164)
  expect(texts).toHaveLength(1297)
  expect(lists.map(([, list]) => list.length)).toEqual([3, 3, 2, 5, 4, 5])
  expect(texts.filter(([, text]) => text !== text.trim())).toHaveLength(68)
  expect(texts.filter(([, text]) => text.includes('\n'))).toHaveLength(10)
  expect(texts.filter(([, text]) => !text.trim()).map(([key]) => key)).toEqual([
    'averageRatingAndUp.labelValueEmpty',
  ])
})
