/*
 * Checks what each configuration getter returns with nothing stored, with an empty value stored
 * and with a real one. The getters read storage at each call, so a test can save a value and call
 * the same getter again without reloading the module. The cases in the large table take no
 * argument; the customer id and the two remote path tables have tests of their own, because they
 * are stored in other shapes.
 */
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, resetDevice} from '@/platform/__mocks__/device'
import {buildSettings} from '@/platform/buildSettings'
import * as configurationModule from './configuration'

const configuration = {...configurationModule}

/**
 * Keeps the names of exports that can be called without an argument and turns the others into
 * `never`. `getEndPointUrl` needs a key and `EPSILON_BASE_URL` is no function, so neither can be
 * named in the table.
 */
type Getters = {
  [Name in keyof typeof configuration]: (typeof configuration)[Name] extends () => unknown ? Name : never
}
/**
 * Looking the mapped type up by its own keys gives a union of the kept names, from which `never`
 * drops out.
 */
type Getter = Getters[keyof Getters]

/**
 * Builds the doubly encoded form that the getters decode: the table becomes JSON text, which is
 * put in `_value` of a record that is encoded again. An empty string is passed on unencoded, so
 * `_value` is '' and the inner parse fails.
 */
const remoteTable = (table: unknown) => ({value: JSON.stringify({_value: table && JSON.stringify(table)})})

beforeEach(resetDevice)

// Getter, key, result with nothing stored, empty value and its result, real value
// biome-ignore format: reads as a table
it.each<[Getter, string, unknown, unknown, unknown, unknown]>([
  ['getBaseUrl',                   'baseUrlKey',                     buildSettings.BASE_URL,           '',    buildSettings.BASE_URL,           'https://a.example'],
  ['getWebBaseUrl',                'baseWebUrl',                     buildSettings.webBaseUrl,         '',    buildSettings.webBaseUrl,         'https://a.example'],
  ['getUniversalLinkUrl',          'UniversalLinkUrl',               buildSettings.UNIVERSAL_LINK_URL, '',    buildSettings.UNIVERSAL_LINK_URL, 'https://a.example'],
  ['getEpsilonBaseUrl',            'epsilonUrl',                     configuration.EPSILON_BASE_URL,   '',    '',                               'https://a.example'],
  ['getDimension',                 'dimension',                      buildSettings.DIMENSION,          '',    buildSettings.DIMENSION,          '12'],
  ['getZipCode',                   'zipCode',                        '23320',                          '',    '23320',                          '37072'],
  ['getUserAgentValue',            'userAgent',                      'KX_Mobile_App',                  '',    'KX_Mobile_App',                  'Other'],
  ['getApiKeyValue',               'apiKey',                         '',                               '',    '',                               'key'],
  ['getIsPrivacyOptionsEnabled',   'isPrivacyOptionEnabled',         false,                            '',    false,                            true],
  ['getIsSubmitReviewEnabled',     'isSubmitReviewEnabled',          false,                            '',    false,                            true],
  ['getIsBannerAdEnabledValue',    'isBannerAdEnabled',              false,                            '',    false,                            true],
  ['getSmsOptInEnabledValue',      'SMS_OPT_IN_ENABLED',             false,                            '',    '',                               true],
  ['getIsEmailEditEnabledValue',   'isEmailEditEnabled',             false,                            '',    '',                               true],
  ['getFeatureCategoryID',         'featureCategoryID',              undefined,                        '',    undefined,                        'toys'],
  ['getWebviewJS',                 'webviewJS',                      undefined,                        '',    undefined,                        'js'],
  ['getOTPTimeout',                'otpTimeout',                     5,                                0,     5,                                9],
  ['getCLPBannerAdsCount',         'CLP_BANNER_ADS_COUNT',           25,                               0,     25,                               9],
  ['getHomeCarouselBannerAdsCount','HOME_CAROUSEL_BANNER_ADS_COUNT', 7,                                0,     7,                                9],
  ['getPaymentResetDuration',      'paymentInfoResetDuration',       15,                               0,     0,                                9],
  ['getStoreCutOffTime',           'STORE_CUTOFF_TIME',              15,                               0,     15,                               9],
  ['getCancellationReason',        'CANCELLATION_REASON',            expect.stringMatching(/^We regret.+\n\n.+\n\nQuestions/), '', '',      'Sorry'],
  ['getDefaultStoreID',            'defaultStoreId',                 '21749',                          '',    '21749',                          undefined],
])('%s', (name, key, withNothing, empty, withEmpty, real) => {
  // `toEqual` rather than `toBe`, because the row of the cancellation reason holds a matcher for a
  // text instead of the text itself.
  expect(configuration[name]()).toEqual(withNothing)
  LocalStorage.saveItem(key, {value: empty})
  // This step tells the two kinds of fallback apart. Getters that use `||` replace an empty value,
  // so an OTP timeout of 0 becomes 5; those that use `??` keep it, so a payment reset duration of
  // 0 stays 0.
  expect(configuration[name]()).toEqual(withEmpty)
  // The default store id is a constant that ignores storage, so its row has no real value to
  // expect.
  if (real === undefined) return
  LocalStorage.saveItem(key, {value: real})
  expect(configuration[name]()).toBe(real)
})

// Only a null id gives an empty string. A missing profile, a missing id and an empty id all count
// as a guest.
it.each([
  [undefined, 'guest'],
  [{}, 'guest'],
  [{cid: ''}, 'guest'],
  [{cid: null}, ''],
  [{cid: 'C1'}, 'C1'],
])('reads the customer id of %j as "%s"', (profile, cid) => {
  // The profile is stored directly, without the `value` wrapper that the settings use.
  LocalStorage.saveItem('userProfile', profile)
  expect(configuration.getCidValue()).toBe(cid)
})

describe('the remote tables', () => {
  let log: jest.SpyInstance
  beforeEach(() => {
    // Keeps the expected parse error out of the test output and records it for the check below.
    log = jest.spyOn(console, 'log').mockImplementation()
  })
  afterEach(() => log.mockRestore())

  it('override the built-in paths key by key', () => {
    expect(configuration.getEndPointUrl('GET_CART_V2')).toBe('/cart-exp-svc/v2/cart')
    // This key has no built-in path, so it stays undefined until a remote table supplies one.
    expect(configuration.getEndPointUrl('GET_BROWSE_PAGE_CONTENT')).toBeUndefined()
    LocalStorage.saveItem(
      'ENDPOINT_URLS',
      remoteTable({GET_CART_V2: '/cart', GET_BROWSE_PAGE_CONTENT: '/browse'}),
    )
    expect(configuration.getEndPointUrl('GET_CART_V2')).toBe('/cart')
    expect(configuration.getEndPointUrl('GET_BROWSE_PAGE_CONTENT')).toBe('/browse')
    // The remote table lacks this key, so the built-in path still applies.
    expect(configuration.getEndPointUrl('CREATE_CART')).toBe('/cart-exp-svc/v1/cart')
  })

  it('replace the web pages as a whole', () => {
    expect(configuration.getWebsiteUrl('GENERAL_FAQ_URL')).toBe('/faq-general')
    LocalStorage.saveItem('WEBSITE_URLS', remoteTable({EMAIL_SIGN_UP: '/sign-up'}))
    expect(configuration.getWebsiteUrl('EMAIL_SIGN_UP')).toBe('/sign-up')
    // The built-in table has this page, but a remote table that can be parsed hides it, even for
    // keys that it lacks. This is the difference from the endpoints above.
    expect(configuration.getWebsiteUrl('GENERAL_FAQ_URL')).toBeUndefined()
  })

  // A record is stored in both cases, but its `_value` is empty and can't be parsed. Both getters
  // then use their built-in table; the endpoint getter also logs the error, while the other one
  // stays silent.
  it('count as absent when the configuration has none', () => {
    LocalStorage.saveItem('ENDPOINT_URLS', remoteTable(''))
    LocalStorage.saveItem('WEBSITE_URLS', remoteTable(''))
    expect(configuration.getEndPointUrl('GET_CART_V2')).toBe('/cart-exp-svc/v2/cart')
    expect(log).toHaveBeenCalledWith('Error parsing endPoint:', expect.anything())
    expect(configuration.getWebsiteUrl('GENERAL_FAQ_URL')).toBe('/faq-general')
  })
})

// On Android `getBaseUrl` has one more fallback, chosen by the package name. It applies only when
// both the stored URL and the build setting are empty, so a stored URL must win there too.
it('keeps a stored base URL on both systems', () => {
  LocalStorage.saveItem('baseUrlKey', {value: 'https://a.example'})
  expect(configuration.getBaseUrl()).toBe('https://a.example')
  device.system = 'android'
  expect(configuration.getBaseUrl()).toBe('https://a.example')
})
