/*
 * Checks that the storage hooks render again after a write, a sign-in or a logout, and that an
 * unchanged value stays the same object, so that effects and memos depending on it don't run
 * again.
 */
import {act, renderHook} from '@testing-library/react-native'
import {signIn} from '@/test/openScreen'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser} from '@/localStorage/session'
import {usePreferredStore, useProfile, useUserLoginStatus} from './useStored'

it('follows a sign-in and a logout', async () => {
  const {result} = renderHook(() => [useUserLoginStatus(), useProfile()?.email])
  expect(result.current).toEqual([false, undefined])
  await act(() => signIn('ann@example.com'))
  expect(result.current).toEqual([true, 'ann@example.com'])
  act(() => logOutUser())
  expect(result.current).toEqual([false, undefined])
})

it('keeps the same record until its content changes', () => {
  LocalStorage.saveItem(StorageKeys.USER_STORE, {storeId: '1'})
  const {result, rerender} = renderHook(usePreferredStore)
  const first = result.current
  // Another key changes and a render is forced, but the store's JSON text is equal, so `toBe` must
  // find the identical object.
  act(() => LocalStorage.saveItem(StorageKeys.ZIP_CODE, '23320'))
  rerender(undefined)
  expect(result.current).toBe(first)
  act(() => LocalStorage.saveItem(StorageKeys.USER_STORE, {storeId: '2'}))
  expect(result.current).toEqual({storeId: '2'})
})
