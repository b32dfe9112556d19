/*
 * Checks against the mocked device that the flag is saved as the string 'true'; `toBe` would
 * reject a stored boolean.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {resetDevice} from '@/platform/__mocks__/device'
import {setCouponsTabToolTipFlag} from './couponTooltips'

beforeEach(resetDevice)

it('stores a tooltip flag as text', () => {
  setCouponsTabToolTipFlag(true)
  expect(LocalStorage.getItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE)).toBe('true')
})
