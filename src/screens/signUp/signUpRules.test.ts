/*
 * Checks which fields `findFailingFields` reports, with one table row per case. Each row lays a
 * few changed values over a complete form, so a reported field can be traced to that change.
 */
import '@/test/sandbox'
import {configureApp} from '@/test/openScreen'
import {emptyForm, findFailingFields, type SignUpForm} from './signUpRules'

/**
 * The ZIP code stays empty and `isAssociate` stays false, and both are valid. That is why the
 * first row, which changes nothing, expects an empty list.
 */
const complete: SignUpForm = {
  ...emptyForm,
  firstName: 'Gina',
  lastName: 'Hart',
  phoneNumber: '7575550177',
  email: 'gina@example.com',
  password: 'Secret123!',
  termsApproved: true,
}

// biome-ignore format: one line per case
it.each<[string, Partial<SignUpForm>, string[]]>([
  ['all that is needed',            {},                                                   []],
  ['nothing',                       emptyForm,                                            ['firstName', 'lastName', 'email', 'password', 'terms', 'phoneNumber']],
  ['a name of blanks',              {firstName: ' '},                                     []],
  ['a ZIP code',                    {zipCode: '23320'},                                   []],
  ['a short ZIP code',              {zipCode: '1234'},                                    ['zipCode']],
  ['a country code',                {phoneNumber: '+17575550177'},                        []],
  ['a phone number with dashes',    {phoneNumber: '757-555-0177'},                        ['phoneNumber']],
  ['an e-mail without a domain',    {email: 'gina@example'},                              ['email']],
  ['an associate without an id',    {isAssociate: true},                                  ['associateId']],
  ['an associate’s 7 digits',       {isAssociate: true, iamAssociateCode: '1234567'},     []],
  ['an associate’s 6 digits',       {isAssociate: true, iamAssociateCode: '123456'},      ['associateId']],
])('takes or refuses %s', async (_, part, failing) => {
  await configureApp({IS_ASSOCIATE_OFFERS_ENABLED: 'true'})
  // `part` is spread last so that it wins. `toEqual` also compares the order, which is why the row
  // for an empty form lists `phoneNumber` after `terms`.
  expect(findFailingFields({...complete, ...part})).toEqual(failing)
})
