/*
 * Runs the app's platform modules against mocked native functions, and checks both what they hand
 * to the native side and what they make of its answers. Most tests first set an answer with
 * `native`, then call the platform function and inspect the mock. The expected values often depend
 * on `Platform.OS`, because the same tests serve iOS and Android. The native mocks are shared by
 * all tests here, so each test sets the answers it relies on.
 */
import axios, {type InternalAxiosRequestConfig} from 'axios'
import {requireNativeModule} from 'expo'
import {NativeModules, Platform, Share} from 'react-native'
import {isPromptOpen} from '@/platform/appState'
import {biometrics} from '@/platform/biometrics'
import {buildSettings} from '@/platform/buildSettings'
import {download, downloadsFolder} from '@/platform/files'
import {askGateway} from '@/platform/gateway'
import type {GatewayRequest} from '@/platform/gatewayRequest'
import {trackingStatus} from '@/platform/identifiers'
import {keyValueStore} from '@/platform/keyValueStore'
import {openInAppBrowser} from '@/platform/links'
import {getPosition} from '@/platform/location'
import {permissions} from '@/platform/permissions'
import {pinHosts} from '@/platform/pinning'
import {randomBytes} from '@/platform/random'
import {getReachability} from '@/platform/reachability'
import {secureStore} from '@/platform/secureStore'
import {share} from '@/platform/share'
import {system} from '@/platform/system'

/** Mocks the result of a native function of an Expo module. */
const native = (module: string, name: string, answer: unknown): jest.Mock =>
  requireNativeModule(module)[name].mockClear().mockResolvedValue(answer)

it('knows its system', () => expect(system).toBe(Platform.OS))

it.each([
  ['emulator', 'google/sdk_gphone64_arm64/emu64a:16', '10.0.2.2'],
  ['phone on a cable', 'maker/phone/phone:16', 'localhost'],
])('finds the sandbox from the %s', (_, fingerprint, androidHost) => {
  jest.isolateModules(() => {
    const {constants, OS} = require('react-native').Platform
    constants.Fingerprint = fingerprint
    const {BASE_URL} = require('@/platform/buildSettings').buildSettings
    expect(BASE_URL).toBe(`http://${OS === 'android' ? androidHost : 'localhost'}:4700`)
  })
})

it('shows the tracking question once to all who ask at the start', async () => {
  native('ExpoTrackingTransparency', 'getPermissionsAsync', {granted: false, canAskAgain: true})
  const question = native('ExpoTrackingTransparency', 'requestPermissionsAsync', undefined)
  // The answer arrives in a later turn, so the question is still open when the other two callers
  // ask. With an immediate answer, the test could miss a second question.
  question.mockImplementation(() => new Promise(resolve => setTimeout(resolve, 0, {granted: true})))

  const answers = await Promise.all([permissions.tracking.request(), trackingStatus(), trackingStatus()])

  expect(answers).toEqual(['granted', 'granted', 'granted'])
  // Android has no such question: all three get `granted` without the native call.
  expect(question).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 1 : 0)
})

it.each([
  ['unknown', -1, null],
  ['set-id', 2, Platform.OS === 'android' ? 'set-id' : null],
])(
  'gives ads the id of the maker’s apps or none, never the phone’s lasting id (%s)',
  async (id, scope, sent) => {
    // On Android the id passes with scope 2, while scope -1 gives null. On iOS both rows expect
    // null.
    NativeModules.RNDeviceInfo.getAppSetId.mockResolvedValue({id, scope})
    // The library caches its first result.
    await jest.isolateModulesAsync(async () => {
      expect(await require('@/platform/identifiers').appSetId()).toBe(sent)
    })
  },
)

if (Platform.OS === 'android') {
  describe('the common downloads folder', () => {
    const {exists, unlink, fetchBlob} = NativeModules.ReactNativeBlobUtil
    beforeEach(() => {
      // The default for this block is a version that may use the common folder. A row below
      // overrides it with 29.
      jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34)
      jest.spyOn(console, 'log').mockImplementation()
    })
    afterEach(() => jest.restoreAllMocks())

    it('gets a file from the download manager, without a notification', async () => {
      expect(await downloadsFolder('Weekly Ad.pdf')).toBe('/storage/Download')
      // The native function reports through its last argument, a callback whose first value is the
      // error. Null there means success, and `download` would wait forever if nobody called it.
      fetchBlob.mockImplementation((...values: unknown[]) => {
        const answer = values.at(-1) as (...answer: unknown[]) => void
        setTimeout(answer, 0, null, 'path', '/storage/Download/Weekly Ad.pdf', {})
      })
      await download('https://a.example/ad', '/storage/Download/Weekly Ad.pdf')
      // The options come first and the method and address third and fourth, hence the two gaps.
      const [{addAndroidDownloads}, , method, url] = fetchBlob.mock.lastCall
      expect([method, url]).toEqual(['GET', 'https://a.example/ad'])
      expect(addAndroidDownloads).toEqual({
        useDownloadManager: true,
        path: '/storage/Download/Weekly Ad.pdf',
        notification: false,
        mediaScannable: false,
      })
    })

    it.each([
      [
        'the system is older than Android 11',
        'Ad.pdf',
        () => jest.spyOn(Platform, 'Version', 'get').mockReturnValue(29),
      ],
      ['the name would not survive as an address', 'Ad #7.pdf', () => {}],
      [
        'an earlier install has left such a file',
        'Ad.pdf',
        () => {
          // The file exists but can't be deleted, so the download manager couldn't write to that
          // path. Both answers hold for one call only; afterwards `exists` says no file again.
          exists.mockImplementationOnce((_path: string, answer: (...answer: boolean[]) => void) =>
            answer(true, false),
          )
          unlink.mockImplementationOnce((_path: string, answer: (error: string) => void) =>
            answer('no right'),
          )
        },
      ],
    ])('is left for the app’s own when %s', async (_reason, name, arrange) => {
      // Runs after `beforeEach`, so its version 29 replaces the 34 set there.
      arrange()
      // The app's own folder ends in a lower-case `downloads`, which `/storage/Download` can't
      // match.
      expect(await downloadsFolder(name)).toMatch(/\/downloads$/)
    })
  })
}

it('takes a rough position’s permission for none, and reads a position', async () => {
  // Granted, yet only coarse: the check must report `denied`, although `getPosition` still returns
  // the last known place.
  const rough = {granted: true, canAskAgain: true, android: {accuracy: 'coarse'}}
  native('ExpoLocation', 'getForegroundPermissionsAsync', rough)
  native('ExpoLocation', 'getLastKnownPositionAsync', {coords: {latitude: 1, longitude: 2, altitude: 3}})
  expect(await permissions.location.check()).toBe('denied')
  // Only the two coordinates are passed on; the altitude is dropped.
  expect(await getPosition()).toEqual({latitude: 1, longitude: 2})
})

it.each([
  [true, Platform.OS === 'android' ? 1 : 0],
  [false, 0],
])('offers to turn on location only if the shopper has asked (%s)', async (isAsked, offers) => {
  // Without a last known position `getPosition` has to search, which is the path under test.
  native('ExpoLocation', 'getLastKnownPositionAsync', null)
  native('ExpoLocation', 'hasServicesEnabledAsync', true)
  // The shopper declines, but GPS is on.
  const offer = jest.fn().mockRejectedValue(new Error('Location settings are unsatisfied'))
  // Assigned directly because `native` can only set up answers that succeed. The refusal must not
  // end the search while location services are on.
  requireNativeModule('ExpoLocation').enableNetworkProviderAsync = offer
  const search = native('ExpoLocation', 'getCurrentPositionAsync', {coords: {latitude: 1, longitude: 2}})
  await getPosition({isAsked})
  expect(offer).toHaveBeenCalledTimes(offers)
  // Keeps the library from opening its own settings dialog, which would ask even when the shopper
  // hasn't.
  expect(search).toHaveBeenCalledWith(expect.objectContaining({mayShowUserSettingsDialog: false}))

  // With the services off there is nothing to search with, so the call fails whether or not the
  // shopper asked.
  native('ExpoLocation', 'hasServicesEnabledAsync', false)
  await expect(getPosition({isAsked})).rejects.toThrow('turned off')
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
  // The native call takes the value first and the key second. The key has to arrive unchanged.
  expect(write).toHaveBeenLastCalledWith('secret', 'userCredentials', expect.anything())
})

it('clears the credential record whatever the list of names says', async () => {
  const remove = native('ExpoSecureStore', 'deleteValueWithKeyAsync', undefined)
  // In turn: no list stored, an empty list, JSON that isn't a list, and text that can't be parsed.
  // None of them may keep the credentials from being deleted.
  for (const names of [null, '[]', 'null', 'no JSON']) {
    // Without this, the first round's deletion would satisfy the later ones.
    remove.mockClear()
    native('ExpoSecureStore', 'getValueWithKeyAsync', names)
    await secureStore.clear()
    expect(remove).toHaveBeenCalledWith('userCredentials', expect.anything())
  }
})

it('counts the share sheet as a prompt of the app', async () => {
  jest.spyOn(Share, 'share').mockResolvedValueOnce({action: 'sharedAction'})
  // Not awaited yet, so the next line sees the state while the sheet is open.
  const sheet = share({message: 'A coupon'})
  expect(isPromptOpen()).toBe(true)
  await sheet
  // On Android the prompt still counts as open after the promise has settled; on iOS it ends with
  // it.
  expect(isPromptOpen()).toBe(Platform.OS === 'android')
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
  // Only loading is checked: a module that needs a native part the mocks lack would throw here.
  expect(() => require(`../../../src/platform/${name}`)).not.toThrow()
})

describe('the payment gateway', () => {
  // The space after the colon and the one at the end are deliberate. Parsing the body and writing
  // it again would drop both, so the comparison below proves that the text is sent untouched.
  const request: GatewayRequest = {
    method: 'POST',
    host: 'pay.example',
    path: '/payments',
    headers: {Date: 'today', 'Content-Type': 'application/json'},
    body: '{"number": "4111111111111111"} ',
  }
  const transport = jest.fn()
  beforeAll(() => {
    // Takes the place of the network for axios, so the tests see the final request and choose the
    // reply.
    axios.defaults.adapter = transport
  })
  afterEach(() => jest.restoreAllMocks())

  it.each([
    [false, 'https://pay.example/payments', 'Date'],
    [true, `${buildSettings.BASE_URL}/__vendor/payment-gateway/payments`, 'x-gateway-date'],
  ])('is asked through the pinned client (sandbox: %s)', async (isSandbox, url, dateHeader) => {
    jest.replaceProperty(buildSettings, 'isSandbox', isSandbox)
    // A refusal is an answer, not an error: the caller gets the status and the parsed reason.
    transport.mockResolvedValue({status: 400, data: '{"reason":"declined"}'})

    expect(await askGateway(request)).toEqual({status: 400, data: {reason: 'declined'}})
    const sent: InternalAxiosRequestConfig = transport.mock.lastCall[0]
    expect(sent).toMatchObject({url, data: request.body, timeout: 10_000})
    // In the sandbox the date travels under another header name, with the same value.
    expect(sent.headers.get(dateHeader)).toBe('today')
  })

  it('fails without the card in its error', async () => {
    // Like a real axios error, this one carries the request's config, and with it the body that
    // holds the card number.
    transport.mockImplementation(config => Promise.reject(Object.assign(new Error('timeout'), {config})))
    const error = await askGateway(request).catch(error => error)
    expect(error).toBeInstanceOf(Error)
    // An error's message isn't enumerable, so spreading skips it and it has to be added by name.
    expect(JSON.stringify({...error, message: error.message})).not.toContain('4111')
  })
})
