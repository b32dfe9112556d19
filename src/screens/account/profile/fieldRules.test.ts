/*
 * Checks the field rules by their outcome: the message the shopper reads, the changes sent for a
 * part and the day a date is parsed to. Each case lays its own texts over an empty profile, so
 * that only the fields it names matter.
 */
import {ProfileFields} from '@/components/layout/labels'
import {getLocalizedString} from '@/localization/localization'
import {type FieldName, findErrors, parseDay, profileKinds, textsOf} from './fieldRules'

/**
 * A complete set of texts, because `findErrors` and `getChanges` take all fields even when they
 * use one.
 */
const empty = textsOf(null)

// biome-ignore format: reads as a table
it.each<[FieldName, string, string]>([
  ['firstName',       '  ',           'First name is required'],
  ['lastName',        '',             'Last name is required'],
  ['dateOfBirth',     '',             'Date of birth is required'],
  ['zipCode',         '',             'Please enter a valid 5 digit ZIP code'],
  ['zipCode',         '233201',       'Please enter a valid 5 digit ZIP code'],
  ['zipCode',         '2332a',        'Please enter a valid 5 digit ZIP code'],
  ['zipCode',         '23320',        ''],
  ['currentPassword', ' ',            'Password is required'],
  ['newPassword',     'summer26!',    'Please create a password that meets all of the requirements'],
  ['newPassword',     'Summer26!',    ''],
  ['email',           '',             'Email address is required'],
  ['email',           'ann@mail.c',   'Please enter a valid Email Address'],
  ['email',           ' ann@mail.co', ''],
  ['phoneNumber',     '',             'Phone number is required'],
  ['phoneNumber',     '757-555-017',  'Please enter a valid 10 digit Phone Number'],
  ['phoneNumber',     '757-555-0177', ''],
  ['associateID',     '',             'Employee ID or Associate ID is required.'],
  ['associateID',     '123456',       'Please enter a valid Associate or Employee ID.'],
  ['associateID',     '123456789',    ''],
])('%s "%s": %s', (name, text, message) => {
  // A valid field has no entry in the result, so the rows with an empty message look up the text
  // of undefined. The messages are compared as localized, so rewording one means changing its row
  // here.
  expect(getLocalizedString(findErrors([name], {...empty, [name]: text})[name])).toBe(message)
})

// 2990 is well formed but in the future. The date with dashes has ten characters too, so the
// length check lets it through and the comparison of dates has to reject it.
it.each([
  [ProfileFields.name, {firstName: ' Ann ', lastName: 'Lee '}, {firstName: 'Ann', lastName: 'Lee'}],
  [ProfileFields.phoneNumber, {phoneNumber: '757-555-0177'}, {phoneNumber: '7575550177'}],
  [ProfileFields.dateOfBirth, {dateOfBirth: '01/15/1990'}, {dob: '01/15/1990'}],
  [ProfileFields.dateOfBirth, {dateOfBirth: '01/15/2990'}, undefined],
  [ProfileFields.dateOfBirth, {dateOfBirth: '1990-01-15'}, undefined],
])('%s %j sends %j', (kind, texts, changes) => {
  expect(profileKinds[kind].getChanges({...empty, ...texts})).toEqual(changes)
})

// The expected date is built from local parts, with January as month 0, so the test holds in
// whatever time zone it runs.
it('opens the picker on the stored calendar day', () => {
  expect(parseDay('01/15/1990')).toEqual(new Date(1990, 0, 15, 12))
  expect(parseDay('1990-01-15')).toBeUndefined()
})
