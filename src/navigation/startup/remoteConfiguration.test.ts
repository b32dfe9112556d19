/*
 * Feeds raw configuration values through an update and checks what the app finds in storage, then
 * when the upgrade alert opens and which store page its button leads to.
 */
import {configureApp} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {device, openAlert, pressAlertButton} from '@/platform/__mocks__/device'
import {getAppURL, getForceUpdateMessage, showAppUpgradePrompt} from './remoteConfiguration'

/**
 * Values are stored inside an object. A missing entry and a stored undefined both come out as
 * undefined.
 */
const stored = (key: string) => LocalStorage.getItem<{value: unknown}>(key)?.value

// biome-ignore format: one line per value
it.each([
  ['OTP_TIMEOUT',              '5',              'otpTimeout',               5],
  ['AD_PAGE_SIZE',             'many',           'WEEKLY_AD_PAGE_SIZE',      0],
  ['IS_BANNER_AD_ENABLED',     'false',          'isBannerAdEnabled',        false],
  ['IS_ECOMMERCE_ENABLED',     'true',           'IS_ECOMMERCE_ENABLED',     true],
  ['IS_ECOMMERCE_ENABLED',     'false',          'IS_ECOMMERCE_ENABLED',     ''],
  ['DEFAULT_ZIPCODE',          '23320',          'zipCode',                  '23320'],
  ['BASE_URL',                 '',               'baseUrlKey',               sandbox.url],
  ['X_API_KEY',                '',               'apiKey',                   ''],
  ['WEBSITE_URLS',             '{"A":"/a"}',     'WEBSITE_URLS',             '{"_value":"{\\"A\\":\\"/a\\"}"}'],
  ['NET_DOWN_PRICING_SUBTEXT', '{"A":"Now"}',    'NET_DOWN_PRICING_SUBTEXT', {_value: '{"A":"Now"}'}],
  ['SORT_OPTIONS',             '["A to Z"]',     'SORT_OPTIONS',             ['A to Z']],
  ['SORT_OPTIONS',             '',               'SORT_OPTIONS',             undefined],
])('keeps %s "%s" as the app reads it', async (key, text, storageKey, expected) => {
  await configureApp({[key]: text})
  // Example: 'many' isn't a number, so the page size is kept as 0.
  expect(stored(storageKey)).toEqual(expected)
})

it('keeps the last configuration when a new one can not be used', async () => {
  // 'Relevance' isn't valid JSON, and reading it throws because a configuration is already stored.
  // All values are read before one is saved, so the new zip code isn't kept either.
  await expect(configureApp({DEFAULT_ZIPCODE: '90210', SORT_OPTIONS: 'Relevance'})).rejects.toThrow()
  expect(stored('zipCode')).toBe('23320')
})

it.each([
  ['4.2.0', '4.10.0', true],
  ['4.10.0', '4.10', false],
  ['4.2.0', '', false],
  ['4.2.0', 'latest', false],
])('asks version %s to become at least "%s": %s', (version, minimum, isAsked) => {
  // Versions compare number by number: 4.2.0 is below 4.10.0 because 2 is less than 10, and 4.10.0
  // equals 4.10. Text that isn't a version asks for nothing.
  showAppUpgradePrompt(version, minimum, false, getForceUpdateMessage({_value: ''}), 'market://kovex')
  expect(openAlert()?.title).toBe(isAsked ? 'App Update Available' : undefined)
})

it('opens the store page that is configured, else the built-in one', async () => {
  // A single number such as '99' also counts as a version.
  await configureApp({
    MINIMUM_SUPPORTED_VERSION: '99',
    IS_MANDATORY_UPGRADE: 'true',
    APP_URL: 'market://kovex',
  })
  pressAlertButton('Update now')
  expect(device.openedUrls).toEqual([{url: 'market://kovex', in: 'system'}])
  expect(getAppURL('')).toMatch(/\/app\/ios$/)
})
