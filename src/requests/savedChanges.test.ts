/*
 * Checks which store wins when a record is merged after the snapshot: the stored one if it has
 * changed since, otherwise the record's.
 */
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {watchSavedChanges} from './savedChanges'

// biome-ignore format: one case a line
it.each([
  ['the server’s, if the shopper has changed it on the web site', '1', '2'],
  ['the one that was chosen here after the request',              '3', '3'],
])('takes as the shopper’s store %s', (_, chosen, storeId) => {
  LocalStorage.saveItem(StorageKeys.USER_PROFILE, {cid: '880001'})
  LocalStorage.saveItem(StorageKeys.USER_STORE, {storeId: '1'})
  const withChanges = watchSavedChanges()
  // Saving '1' again is no change, so the record's '2' wins; '3' differs and stays.
  LocalStorage.saveItem(StorageKeys.USER_STORE, {storeId: chosen})
  expect(withChanges({cid: '880001', store: {storeId: '2'}}).store).toEqual({storeId})
})
