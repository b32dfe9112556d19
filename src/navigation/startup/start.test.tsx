/*
 * Mounts the whole app on a mocked device and checks what a start does: the remote configuration
 * is fetched once and applied, a push opens its screen, and leftover tokens are deleted. The
 * device's store and configuration must be prepared before `start`, because the app reads them as
 * soon as it renders.
 */
import {act, render, screen, waitFor} from '@testing-library/react-native'
import {signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {App} from '@/App'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, openAlert, sendPush} from '@/platform/__mocks__/device'
import {remoteConfig} from '@/platform/remoteConfig'
import {tabsTestID} from '../KXTabs'
import {navigationRef} from '../navigationRef'

afterEach(() => jest.restoreAllMocks())

const start = async () => {
  render(<App />)
  await act(async () => undefined)
}

it('reads the configuration and hears pushes from an ordinary start on, once', async () => {
  await signIn()
  LocalStorage.saveItem('sortValuesOnScreen', {TabShop: 'Top-Rated'})
  // A minimum version of 99 brings up the update alert, which shows that the fetched values are
  // applied too.
  device.remoteConfig = {...sandbox.remoteConfig(), MINIMUM_SUPPORTED_VERSION: '99'}
  const fetch = jest.spyOn(remoteConfig, 'fetch')
  await start()
  await screen.findByTestId(tabsTestID.shop)
  await waitFor(() => expect(openAlert()?.title).toBe('App Update Available'))
  expect(LocalStorage.getItem('sortValuesOnScreen')).toBeNull()
  expect(fetch).toHaveBeenCalledTimes(1)
  await act(async () => sendPush({type: 'link', link: 'kxshop://flyers'}))
  expect(navigationRef.getCurrentRoute()?.name).toBe('AdsBooks')
})

it('reads the configuration once at a first run', async () => {
  device.store.clear()
  const fetch = jest.spyOn(remoteConfig, 'fetch')
  await start()
  await screen.findByTestId('Onboarding:LoginBtn')
  expect(fetch).toHaveBeenCalledTimes(1)
})

it('drops the tokens that have outlived the app on an iPhone', async () => {
  await signIn()
  // Emptying the store but not `device.secrets` imitates a reinstall: nobody counts as signed in,
  // yet the keychain still holds tokens.
  device.store.clear()
  await start()
  await waitFor(() => expect(device.secrets.size).toBe(0))
})
