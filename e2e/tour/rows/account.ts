/*
 * Lists the tour's rows for the account, the profile and the settings. Most rows spread the launch
 * options of Ann or Bob, whose link opens the account, and then name the test ids to press from
 * there. Steps are added where something has to be typed or waited for.
 */
import type {Page} from '@playwright/test'
import {fill, press} from '@/e2e/journey'
import type {TourRow} from '../row'

const ann = {as: 'ann@example.com', link: 'kxshop://account'}
/**
 * The later property wins, so this keeps Ann's link and changes only the shopper.
 */
const bob = {...ann, as: 'bob@example.com'}

const toProfile = 'AccountSettings:PersonalInfo:Personal and Contact Information'
/**
 * Returns the whole way from the account screen: for Name it is the profile entry, then
 * ProfileView:RenderItemMainViewName.
 */
const toEditor = (label: string) => [toProfile, `ProfileView:RenderItemMainView${label}`]
const toSettings = (title: string) => [`AccountSubSettings:SubSettings:${title}`]
const toTexts = [...toSettings('Communications'), 'mobileTextPressSectionTestId']
const save = 'ProfileUpdateComponent:saveButton'

/**
 * Enters the current password first, because the field for the new one comes after that save. It
 * doesn't wait for the outcome, which depends on the password passed in.
 */
const typeNewPassword = async (page: Page, password: string) => {
  await fill(page, 'KXSecureTextInput:InputText', 'Kovex2026!')
  await press(page, save)
  // Without exact, any longer label containing these words would match too.
  await page.getByLabel('New Password', {exact: true}).fill(password)
  await press(page, save)
}

export const rows: TourRow[] = [
  {...ann, name: 'signedIn', screen: 'Account', isLong: true},
  {as: 'guest', name: 'guest', screen: 'Account', config: {IS_ECOMMERCE_ENABLED: 'false'}, tab: 'MyAccount'},
  {...bob, name: 'profile', screen: 'Profile', press: [toProfile]},
  {
    ...ann,
    name: 'saved',
    screen: 'Profile',
    press: [...toEditor('ZIP Code'), save],
    // The press on save doesn't wait for the server, so without this the picture could be taken
    // too early.
    steps: page => page.getByText('Updated successfully').waitFor(),
  },
  {
    ...ann,
    name: 'name',
    screen: 'Profile',
    press: toEditor('Name'),
    // Saves an emptied field, so that the picture shows how the editor reacts to a missing name.
    steps: async page => {
      await fill(page, 'FieldComponent:input', '')
      await press(page, save)
    },
  },
  {
    ...ann,
    name: 'birthday',
    screen: 'Profile',
    press: [...toEditor('Date of Birth'), 'FieldComponent:textField'],
  },
  {...bob, name: 'associate', screen: 'Profile', press: [toProfile, 'ProfileView:AddAssociateIDButton']},
  {
    ...ann,
    name: 'newPassword',
    screen: 'Profile',
    press: toEditor('Password'),
    // Lacks only the exclamation mark of the password in the passwordChanged row, and expects no
    // alert afterwards.
    steps: page => typeNewPassword(page, 'Summer26'),
  },
  {
    ...ann,
    name: 'passwordChanged',
    screen: 'Profile',
    only: 'ZV',
    press: toEditor('Password'),
    steps: page => typeNewPassword(page, 'Summer26!'),
    shows: 'KXALert:PrimaryButton',
  },
  {...ann, name: 'phone', screen: 'Profile', press: toEditor('Phone Number')},
  {
    ...ann,
    name: 'code',
    screen: 'Profile',
    press: toEditor('Phone Number'),
    // Uses 111111 and not 123456, the code that succeeds in the sign-up tests, so the banner is
    // shown for a wrong code.
    steps: async page => {
      await fill(page, 'PhoneNumberEdit:Input', '7575550177')
      await press(page, 'PhoneNumberEdit:NextButton')
      await page.getByTestId('OTPInputTextHiddenTextInput:TestID').fill('111111')
      await press(page, 'VerifyMobileNumber:VerifyButton')
    },
    shows: 'PhoneVerificationBannerHeader:TestID',
  },
  {...ann, name: 'communications', screen: 'SubSettings', press: toSettings('Communications')},
  {
    ...ann,
    name: 'appSettings',
    screen: 'SubSettings',
    device: {biometrics: {kinds: ['face'], isEnrolled: true}},
    press: toSettings('App Settings'),
  },
  {...ann, name: 'privacy', screen: 'SubSettings', press: toSettings('Privacy Options')},
  {...ann, name: 'texts', screen: 'MobileSmsCommunication', only: 'KX', press: toTexts},
  {...bob, name: 'textsWithoutNumber', screen: 'MobileSmsCommunication', only: 'KX', press: toTexts},
  {
    ...ann,
    name: 'delete',
    screen: 'DeleteAccount',
    press: ['AccountSupportSettings:SupportSettings:Delete Account'],
  },
]
