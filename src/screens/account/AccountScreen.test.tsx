/*
 * Tests the account, legal and account deletion pages by navigation: a test opens a page, presses
 * a text and compares the route shown or the addresses handed to the device. Sign-in and
 * configuration come before the page is opened, so that it renders with them.
 */
import {screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {pressText} from '@/test/steps'
import {getWebBaseUrl} from '@/config/configuration'
import {device} from '@/platform/__mocks__/device'

// Each row holds the text to press, the route expected and its params; undefined means that the
// route must have none.
it.each([
  ['Personal and Contact Information', 'Profile', undefined],
  ['Change', 'StoreFinder', {currentStore: expect.objectContaining({storeId: '21749'})}],
  ['Communications', 'SubSettings', {title: 'Communications', url: '/account/settings'}],
  ['Help', 'WebView', {title: 'Help', url: expect.stringMatching(/\/faq-general$/)}],
  ['Delete Account', 'DeleteAccount', undefined],
])('"%s" leads to %s', async (text, name, params) => {
  await signIn()
  openScreen('account')
  await pressText(text)
  expect([shownRoute()?.name, shownRoute()?.params]).toEqual([name, params])
})

it('opens the site and the store page outside the app', async () => {
  device.canOpenUrl = url => url.startsWith('http')
  openScreen('account')
  await pressText('Visit Site')
  await pressText('App Store')
  // The list is compared in order, so it must match the order of the presses. `waitFor` retries
  // until both addresses have arrived.
  await waitFor(() =>
    expect(device.openedUrls.map(({url}) => url)).toEqual([
      getWebBaseUrl(),
      expect.stringMatching(/app\/ios$/),
    ]),
  )
})

it('asks a guest to sign in', async () => {
  openScreen('account')
  await screen.findByText('Hello!')
  // Checked only after the greeting is found: on a page not yet rendered, the absence of a text
  // would prove nothing.
  expect(screen.queryByText(/Delete Account|Sign Out/)).toBeNull()
  await pressText('Log In')
  expect(shownRoute()).toMatchObject({name: 'Login', params: {isComingFromAccount: true}})
})

it('leaves out the privacy options while they are switched off', async () => {
  // The flag is given as the text `'false'`, not as a boolean.
  await configureApp({IS_PRIVACY_OPTIONS_ENABLED: 'false'})
  await signIn()
  openScreen('account')
  await screen.findByText('App Settings')
  expect(screen.queryByText('Privacy Options')).toBeNull()
})

it('lists the legal documents on a page of their own', async () => {
  openScreen('legal')
  await pressText('Coupon Policy')
  expect(shownRoute()?.params).toEqual({title: 'Coupon Policy', url: `${getWebBaseUrl()}/coupon-policy`})
})

it('deletes a Kovex account through the privacy form', async () => {
  await signIn()
  openScreen('deleteAccount')
  await pressText('Delete My Account')
  expect(shownRoute()?.params).toMatchObject({url: expect.stringMatching(/\/privacy-requests$/)})
})
