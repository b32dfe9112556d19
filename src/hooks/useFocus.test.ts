/*
 * Checks three hooks on a screen that `openHook` lets the tests cover and uncover. A covered
 * screen must ignore the app's return and the back button, and a query must be read again when its
 * screen comes back.
 */
import {act, waitFor} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {openHook} from '@/test/openHook'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {setAppState} from '@/platform/__mocks__/device'
import {getStoreId} from '@/utils/stores'
import {useFocusQuery} from './useFocusQuery'
import {useHardwareBack} from './useHardwareBack'
import {useOnForeground} from './useOnForeground'

it('tells only the focused screen that the app is back', () => {
  const onReturn = jest.fn()
  const leaveAndReturn = () =>
    act(() => {
      // The repeated "active" must not count as a second return. The one expected call comes from
      // the first round, as the screen is covered in the second.
      for (const state of ['inactive', 'background', 'active', 'active'] as const) setAppState(state)
    })
  const {cover} = openHook(() => useOnForeground(onReturn))
  leaveAndReturn()
  cover()
  leaveAndReturn()
  expect(onReturn).toHaveBeenCalledTimes(1)
})

it('gives the back button up while the screen is covered', () => {
  const handlers = new Set<(event: never) => unknown>()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler)
    return {remove: () => handlers.delete(handler)}
  })
  // Asks the handlers from the newest to the oldest and stops at the first that returns a truthy
  // value, as the platform does.
  const press = () => act(() => void [...handlers].reverse().some(handler => handler({} as never)))
  const onBack = jest.fn()
  const {cover} = openHook(() => useHardwareBack(onBack))
  cover()
  // This press reaches the navigation, which closes the screen on top.
  press()
  expect(onBack).not.toHaveBeenCalled()
  press()
  expect(onBack).toHaveBeenCalledTimes(1)
})

it('reads a query again on each return, unless it is turned off', async () => {
  let reads = 0
  // Returns the number of the read, so the data shows which read it came from.
  const count = async () => ++reads
  const {result, cover, uncover} = openHook(() => {
    // Shares the counter, so a read by this query would push the total above 2.
    useFocusQuery({queryKey: ['off'], queryFn: count, enabled: false, gcTime: 0})
    return useFocusQuery({queryKey: ['on'], queryFn: count, gcTime: 0}).data
  })
  await waitFor(() => expect(result.current).toBe(1))
  cover()
  uncover()
  await waitFor(() => expect(result.current).toBe(2))
  expect(reads).toBe(2)
})

it.each([
  ['while the screen is hidden', true],
  ['under the shopper’s eyes', false],
])('never takes the response to a request for the previous store, changed %s', async (_, isHidden) => {
  const answers: (() => void)[] = []
  const ask = () => {
    // The store is noted when the request starts, so each answer tells which store it was asked
    // for.
    const storeId = getStoreId()
    return new Promise<string>(resolve => answers.push(() => resolve(storeId)))
  }
  LocalStorage.saveItem(StorageKeys.STORE_ID, '21749')
  const {result, cover, uncover} = openHook(() => useFocusQuery({queryKey: ['stock'], queryFn: ask}).data)
  if (isHidden) cover()
  act(() => LocalStorage.saveItem(StorageKeys.STORE_ID, '21750'))
  if (isHidden) uncover()
  // Both requests must be open before the first is answered, so that the outdated response really
  // arrives.
  await waitFor(() => expect(answers).toHaveLength(2))
  for (const answer of answers) answer()
  await waitFor(() => expect(result.current).toBe('21750'))
  // The outdated response must not cause a third request.
  expect(answers).toHaveLength(2)
})
