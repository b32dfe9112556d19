/*
 * Checks that the store id and the favourites key follow local storage: with nothing saved they
 * give '21749' and a key without an id, and after both saves the next call returns the shopper's
 * values.
 */
import {getUserAgent} from '@/config/userAgent'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {resetDevice} from '@/platform/__mocks__/device'
import {getMyFavWithCiamId} from './account'
import {getStoreId} from './stores'

beforeEach(resetDevice)

it('answers for a guest and for a shopper', () => {
  expect([getStoreId(), getMyFavWithCiamId()]).toEqual(['21749', 'myFavoriteList'])
  LocalStorage.saveItem(StorageKeys.STORE_ID, '20001')
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, {ciamId: 'abc'})
  expect([getStoreId(), getMyFavWithCiamId()]).toEqual(['20001', 'myFavoriteListabc'])
  expect(getUserAgent()).toBe('KX_Mobile_App_1.0.0')
})
