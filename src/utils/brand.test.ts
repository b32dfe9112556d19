/*
 * Loads the brand module once per build type and checks what it reports, then checks that feature
 * switches are read from storage at each call.
 */
import {StorageKeys} from '../localStorage/constants'
import {LocalStorage} from '../localStorage/kxStorage'
import {resetDevice} from '../platform/__mocks__/device'

type Brand = typeof import('./brand')

const loadBrand = (AppType: string) => {
  let brand!: Brand
  jest.isolateModules(() => {
    // The brand is fixed when the modules load, so the mock must be in place before the `require`,
    // within an isolated registry.
    jest.doMock('../config/buildSettings', () => ({buildSettings: {AppType}}))
    brand = require('./brand')
  })
  return brand
}

beforeEach(resetDevice)

it.each([
  ['KX', [true, false, 'kx', 'ecomm']],
  ['ZV', [false, true, 'zv', '']],
])('tells the brand of a %s build', (appType, expected) => {
  const {isKXApp, isAppZV, getAppTypeForHeader, getFeature} = loadBrand(appType)
  expect([isKXApp(), isAppZV(), getAppTypeForHeader(), getFeature()]).toEqual(expected)
})

it('follows the stored configuration at each call', () => {
  const {isEcommerceEnabled} = require('./brand') as Brand
  expect(isEcommerceEnabled()).toBeUndefined()
  for (const value of [true, '']) {
    LocalStorage.saveItem(StorageKeys.IS_ECOMMERCE_ENABLED, {value})
    // An empty text must come back as stored, not as undefined.
    expect(isEcommerceEnabled()).toBe(value)
  }
})
