import axios, {type InternalAxiosRequestConfig} from 'axios'
import {requireNativeModule} from 'expo'
import {NativeModules, Platform} from 'react-native'
import {biometrics} from '../../../src/platform/biometrics'
import {buildSettings} from '../../../src/platform/buildSettings'
import {askGateway} from '../../../src/platform/gateway'
import type {GatewayRequest} from '../../../src/platform/gatewayRequest'
import {trackingStatus} from '../../../src/platform/identifiers'
import {keyValueStore} from '../../../src/platform/keyValueStore'
import {openInAppBrowser} from '../../../src/platform/links'
import {getPosition} from '../../../src/platform/location'
import {permissions} from '../../../src/platform/permissions'
import {pinHosts} from '../../../src/platform/pinning'
import {randomBytes} from '../../../src/platform/random'
import {getReachability} from '../../../src/platform/reachability'
import {secureStore} from '../../../src/platform/secureStore'
import {system} from '../../../src/platform/system'

/** Lets a function of an Expo module's native side answer. */
const native = (module: string, name: string, answer: unknown): jest.Mock =>
  requireNativeModule(module)[name].mockClear().mockResolvedValue(answer)

it('knows its system', () => expect(system).toBe(Platform.OS))

it('shows the tracking question once to all who ask at the start', async () => {
  native('ExpoTrackingTransparency', 'getPermissionsAsync', {granted: false, canAskAgain: true})
  const question = native('ExpoTrackingTransparency', 'requestPermissionsAsync', undefined)
  question.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 0, {granted: true})))

  const answers = await Promise.all([permissions.tracking.request(), trackingStatus(), trackingStatus()])

  expect(answers).toEqual(['granted', 'granted', 'granted'])
  expect(question).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0)
})

it('takes a rough position’s permission for none, and reads a position', async () => {
  const rough = {granted: true, canAskAgain: true, android: {accuracy: 'coarse'}}
  native('ExpoLocation', 'getForegroundPermissionsAsync', rough)
  native('ExpoLocation', 'getLastKnownPositionAsync', {coords: {latitude: 1, longitude: 2, altitude: 3}})
  expect(await permissions.location.check()).toBe('denied')
  expect(await getPosition()).toEqual({latitude: 1, longitude: 2})
})

it('tells a locked sensor from other refusals', async () => {
  native('ExpoLocalAuthentication', 'authenticateAsync', {success: false, error: 'lockout'})
  expect(await biometrics.prompt('Sign in')).toBe('lockedOut')
})

it('keeps values and secrets under names that the libraries accept', async () => {
  keyValueStore.set('key', 'text')
  expect(keyValueStore.get('key')).toBe('text')

  native('ExpoSecureStore', 'getValueWithKeyAsync', null)
  const write = native('ExpoSecureStore', 'setValueWithKeyAsync', undefined)
  await secureStore.set('userCredentials', 'secret')
  expect(write).toHaveBeenLastCalledWith('secret', 'userCredentials', expect.anything())
})

it('reaches the network state, the browser, random bytes and the pinning', async () => {
  const pins = {'api.example': {includeSubdomains: true, publicKeyHashes: ['a', 'b']}}
  const browser = native('ExpoWebBrowser', 'openBrowserAsync', {type: 'opened'})
  await Promise.all([pinHosts(pins), openInAppBrowser('https://a.example')])

  expect(await getReachability()).toBe(true)
  expect(randomBytes(16)).toHaveLength(16)
  expect(browser).toHaveBeenCalledWith('https://a.example', expect.anything())
  expect(NativeModules.SslPublicKeyPinning.initialize).toHaveBeenCalledWith(pins)
})

it.each(['files', 'fonts', 'notifications', 'share', 'splash', 'alert', 'appState'])('loads %s', name => {
  expect(() => require(`../../../src/platform/${name}`)).not.toThrow()
})

describe('the payment gateway', () => {
  const request: GatewayRequest = {
    method: 'POST',
    host: 'pay.example',
    path: '/payments',
    headers: {Date: 'today', 'Content-Type': 'application/json'},
    body: '{"number": "4111111111111111"} ',
  }
  const transport = jest.fn()
  beforeAll(() => {
    axios.defaults.adapter = transport
  })
  afterEach(() => jest.restoreAllMocks())

  it.each([
    [false, 'https://pay.example/payments', 'Date'],
    [true, 'http://localhost:4700/__vendor/payment-gateway/payments', 'x-gateway-date'],
  ])('is asked through the pinned client (sandbox: %s)', async (isSandbox, url, dateHeader) => {
    jest.replaceProperty(buildSettings, 'isSandbox', isSandbox)
    transport.mockResolvedValue({status: 400, data: '{"reason":"declined"}'})

    expect(await askGateway(request)).toEqual({status: 400, data: {reason: 'declined'}})
    const sent: InternalAxiosRequestConfig = transport.mock.lastCall[0]
    expect(sent).toMatchObject({url, data: request.body, timeout: 10_000})
    expect(sent.headers.get(dateHeader)).toBe('today')
  })

  it('fails without the card in its error', async () => {
    transport.mockImplementation(config => Promise.reject(Object.assign(new Error('timeout'), {config})))
    const error = await askGateway(request).catch(error => error)
    expect(error).toBeInstanceOf(Error)
    expect(JSON.stringify({...error, message: error.message})).not.toContain('4111')
  })
})
