/*
 * Renders the whole app on a simulated device and checks how it starts: offline, with a damaged
 * configuration, and from links. Each test sets up the device and the storage before it renders,
 * because the app reads them while starting. The device is reset and the user logged out before
 * each test, so nothing carries over.
 */
import 'react-native-gesture-handler/jestSetup'
import {act, render, screen, waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {device, openAlert, resetDevice, sendUrl, setAppState, setConnected} from '@/platform/__mocks__/device'
import {saveUserDataInStorage} from '@/utils/userStorage'
import {App} from './App'

/**
 * Gives false until the navigator is ready, so waitFor can call it from the start.
 */
const shownRoute = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name

const signIn = () => {
  // Writes the login straight into the storage, so that the app opens at Home without the sign-in
  // screens.
  saveUserDataInStorage(sandbox.user(), 'login', true)
  LocalStorage.saveItem('IS_ECOMM_APP_UPGRADED', true)
}

beforeEach(() => {
  resetDevice()
  logOutUser()
  device.remoteConfig = sandbox.remoteConfig()
})

it('starts without a connection, says so, and goes on by itself when there is one', async () => {
  device.isConnected = false
  device.remoteConfig = false
  render(<App />)
  expect(await screen.findByTestId('Splash')).toBeVisible()
  expect(openAlert()?.message).toBe('Service interruption. Please try again later')

  device.remoteConfig = sandbox.remoteConfig()
  act(() => setConnected(true))
  expect(await screen.findByText('Continue as Guest')).toBeVisible()
  expect(LocalStorage.getItem('isRemoteConfigDownloaded')).toBe(true)
})

it('starts with a configuration that it can use only in part', async () => {
  // Neither `{` nor the bare word is valid JSON; the start must survive both.
  device.remoteConfig = {...sandbox.remoteConfig(), UPDATE_MESSAGE: '{', SORT_OPTIONS: 'Relevance'}
  render(<App />)
  expect(await screen.findByText('Continue as Guest')).toBeVisible()
})

it('opens the link that started it above the home tab', async () => {
  signIn()
  device.launchUrl = 'kxshop://product/KX1'
  render(<App />)
  await waitFor(() => expect(shownRoute()).toBe('ProductDetail'))
  act(() => navigationRef.goBack())
  expect(shownRoute()).toBe('Home')
})

it('opens a link that brings it back after a long absence', async () => {
  signIn()
  render(<App />)
  await waitFor(() => expect(shownRoute()).toBe('Home'))
  act(() => {
    setAppState('background')
    sendUrl('kxshop://users/RESET1')
  })
  // The link has arrived, but the route must not change while the app is in the background.
  expect(shownRoute()).toBe('Home')
  act(() => setAppState('active'))
  await waitFor(() => expect(shownRoute()).toBe('ChangePassd'))
})
