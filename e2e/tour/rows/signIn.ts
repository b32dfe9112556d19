/*
 * Describes the screens for signing up, logging in and recovering a password. No row has a user,
 * so they all start at onboarding and continue by buttons, or by a link for the change of
 * password.
 */
import {fill, press} from '@/e2e/journey'
import type {TourRow} from '../row'

/**
 * Recovery is reached through the login screen, so the order of the two matters.
 */
const toRecovery = ['Onboarding:LoginBtn', 'KXLogin:ForgotPasswordLink']

export const rows: TourRow[] = [
  {name: 'firstRun', screen: 'OnBoarding', shows: 'Onboarding:LoginBtn'},
  {name: 'login', screen: 'Login', press: ['Onboarding:LoginBtn']},
  {name: 'signUp', screen: 'SignUp', press: ['Onboarding:SignUpBtn'], isLong: true},
  {
    name: 'phoneVerification',
    screen: 'PhoneVerification',
    press: ['Onboarding:SignUpBtn'],
    // Fills in the whole form, as the account is only created from complete input.
    steps: async page => {
      await fill(page, 'KXSignUp:Email', 'gina@example.com')
      // The wait is set up before the next field is filled, because leaving the email field starts
      // the lookup and a quick response would be missed. It isn't awaited yet, as nothing has been
      // sent.
      const lookUp = page.waitForResponse(/email-verification/)
      await fill(page, 'KXSignUp:FirstName', 'Gina')
      // The form is continued only after the answer about the email is in.
      await lookUp
      await fill(page, 'KXSignUp:LastName', 'Smith')
      await fill(page, 'KXSignUP:PhoneNumber', '7575550177')
      await fill(page, 'KXSecureTextInput:InputText', 'Kovex2026!')
      await page.getByRole('checkbox', {name: /Privacy Policy/}).click()
      await press(page, 'KXSignUp:CreateAccountButton')
    },
  },
  {name: 'resetPassword', screen: 'ResetPassd', press: toRecovery},
  {
    name: 'recoveryLink',
    screen: 'ResetPassdRecoveryLink',
    press: toRecovery,
    // The address has to be sent before the confirmation screen appears.
    steps: async page => {
      await fill(page, 'ResetPassword:InputField', 'ann@example.com')
      await press(page, 'ResetPassword:HandleResetPassword')
    },
  },
  {name: 'changePassword', screen: 'ChangePassd', link: 'kxshop://users/RESET1'},
  {
    name: 'passwordChanged',
    screen: 'changePassdConfirmation',
    link: 'kxshop://users/RESET1',
    steps: async page => {
      await fill(page, 'KXSecureTextInput:InputText', 'Changed2026!')
      await press(page, 'ChangePassword:PasswordButton')
    },
  },
]
