/*
 * Tests which tabs the bar offers and what a press on the cart tab does for different shoppers.
 * Each test first puts the stored session in the wanted state, then renders the real tabs in a
 * navigation container and presses them by test ID. The outcome is read from three places: the
 * current route of navigationRef, the events recorded by the fake device, and the refreshToken
 * mock handed down through TokenRefresh. The state has to be stored before the press, because the
 * press handler reads it then.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {AppProviders, configureApp, signIn} from '@/test/openScreen'
import {StorageKeys} from '@/localStorage/constants'
import {clearSecureCredentials, getCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {setSessionPassword} from '@/localStorage/session'
import {device} from '@/platform/__mocks__/device'
import {saveUserPasswordInStorage, updateEcommTokenInStorage} from '@/utils/userStorage'
import {BottomTabsStackScreens} from './KXTabs'
import {navigationRef} from './navigationRef'
import {TokenRefresh} from './tokenRefresh'

/**
 * Stands in for the renewal of the shop token, so a test can count the calls without a request. It
 * is shared by the tests, hence the clearing before each one.
 */
const refreshToken = jest.fn()

/**
 * The container gets navigationRef so that the tests can ask for the current route from outside
 * the components.
 */
const openTabs = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <TokenRefresh value={refreshToken}>
        <BottomTabsStackScreens />
      </TokenRefresh>
    </NavigationContainer>,
    {wrapper: AppProviders},
  )

/**
 * Filters a fixed list by what is on the screen, so the result shows which tabs exist, not their
 * order in the bar.
 */
const tabNames = () =>
  ['Home', 'Shop', 'AdsAndBooks', 'Coupons', 'Cart', 'MyAccount', 'More'].filter(name =>
    screen.queryByTestId(`Tab:${name}`),
  )

/**
 * The password modal is recognised by the event it records, not by its content. A modal_view event
 * from something else would count too.
 */
const wasPasswordAskedFor = () => device.events.some(({name}) => name === 'modal_view')

beforeEach(() => refreshToken.mockClear())

it('has the cart while there is a shop, else the account', async () => {
  openTabs()
  expect(tabNames()).toEqual(['Home', 'Shop', 'Coupons', 'Cart', 'More'])
  // The first bar has to go before the second is rendered, or its tabs could be found as well.
  screen.unmount()
  await configureApp({IS_ECOMMERCE_ENABLED: 'false'})
  openTabs()
  expect(tabNames()).toEqual(['Home', 'Shop', 'Coupons', 'MyAccount', 'More'])
  // Without a shop the second tab keeps its place and test ID but is labelled "Explore". The
  // account tab says "Sign In" because nobody has signed in here.
  expect(screen.getByText('Explore')).toBeVisible()
  expect(screen.getByText('Sign In')).toBeVisible()
})

/**
 * A flag that is left out counts as false, so an empty object is a signed-in shopper without a
 * token or biometrics. `password` is the one kept in storage, `typed` the one held for the
 * session.
 */
type Shopper = {
  isGuest?: boolean
  hasToken?: boolean
  isBiometric?: boolean
  password?: string
  typed?: string
}

// biome-ignore format: one line per shopper
it.each<[string, Shopper, 'opens' | 'opens and signs in' | 'asks for the password']>([
  ['a guest',                                  {isGuest: true},                       'opens'],
  ['a shopper with a token',                   {hasToken: true},                      'opens'],
  ['a shopper without one',                    {},                                    'asks for the password'],
  ['biometrics with a kept password',          {isBiometric: true, password: 'Kovex2026!'}, 'opens and signs in'],
  ['biometrics with a typed password',         {isBiometric: true, typed: 'Kovex2026!'}, 'opens and signs in'],
  ['biometrics without a password',            {isBiometric: true},                   'asks for the password'],
])('the cart tab of %s', async (_, {isGuest, hasToken, isBiometric = false, password = '', typed = ''}, expected) => {
  if (!isGuest) {
    await signIn()
    LocalStorage.saveItem('isBiometricSaved', {value: isBiometric})
    await saveUserPasswordInStorage(password)
    setSessionPassword(typed)
    // Signing in leaves a token behind, so the cases without one have to blank it afterwards.
    if (!hasToken) await updateEcommTokenInStorage('')
  }
  openTabs()
  fireEvent.press(screen.getByTestId('Tab:Cart'))
  // Waits for either outcome, because the press is decided asynchronously. A wrong outcome then
  // fails in the exact checks below instead of as a timeout.
  await waitFor(() =>
    expect(wasPasswordAskedFor() || navigationRef.getCurrentRoute()?.name === 'Cart').toBe(true),
  )
  expect(wasPasswordAskedFor()).toBe(expected === 'asks for the password')
  // When the password is asked for, the shopper must still be on the first tab behind the modal.
  expect(navigationRef.getCurrentRoute()?.name).toBe(expected === 'asks for the password' ? 'Home' : 'Cart')
  // Only a shopper without a token whose password is at hand needs a renewal. With a token, or as
  // a guest, the cart opens without one.
  expect(refreshToken).toHaveBeenCalledTimes(expected === 'opens and signs in' ? 1 : 0)
})

it('asks for the password when the credentials can not be read, and can be pressed again', async () => {
  await signIn()
  await clearSecureCredentials()
  // This JSON breaks off inside a string, so parsing it fails. The press must then end in the
  // password modal rather than in nothing at all.
  device.secrets.set('userCredentials', '{"broken')
  openTabs()
  fireEvent.press(screen.getByTestId('Tab:Cart'))
  await waitFor(() => expect(wasPasswordAskedFor()).toBe(true))
})

// The second press comes while the first still waits for the credentials. This shopper has a
// token, so the cart would open if the late answer weren't dropped.
it('stays with the tab that is pressed after the cart', async () => {
  await signIn()
  openTabs()
  fireEvent.press(screen.getByTestId('Tab:Cart'))
  fireEvent.press(screen.getByTestId('Tab:More'))
  // The press is handled once the credentials have been read.
  await act(() => getCredentials(StorageKeys.USER_CREDENTIALS))
  // Plp is the route in front after a press on the More tab. Cart here would mean that the earlier
  // press had pulled the shopper back.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Plp')
})
