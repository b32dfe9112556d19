/*
 * Checks the brand helpers for two build types, and that the e-commerce switch is read from
 * storage at each call. The build type is an environment variable, so each brand case sets it
 * first and then loads the module afresh.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {resetDevice} from '@/platform/__mocks__/device'
import {isEcommerceEnabled} from './switches'

/**
 * The order matters: the variable is set and the module registry emptied before `require`, so the
 * brand module and the settings it imports are evaluated again under the new type.
 */
const loadBrand = (appType: string) => {
  process.env.EXPO_PUBLIC_APP_TYPE = appType
  jest.resetModules()
  return require('./brand') as typeof import('./brand')
}

beforeEach(resetDevice)

// The expected values stand in the order of the calls below: the two predicates, the tenant for
// the header and the feature.
it.each([
  ['KX', [true, false, 'kx', 'ecomm']],
  ['ZV', [false, true, 'zv', '']],
])('tells the brand of a %s build', (appType, expected) => {
  const {isKXApp, isAppZV, getAppTypeForHeader, getFeature} = loadBrand(appType)
  expect([isKXApp(), isAppZV(), getAppTypeForHeader(), getFeature()]).toEqual(expected)
})

it('follows the stored configuration at each call', () => {
  expect(isEcommerceEnabled()).toBeUndefined()
  // The stored empty string must come back as it is, neither turned into false nor replaced by a
  // default.
  for (const value of [true, '']) {
    LocalStorage.saveItem(StorageKeys.IS_ECOMMERCE_ENABLED, {value})
    expect(isEcommerceEnabled()).toBe(value)
  }
})
