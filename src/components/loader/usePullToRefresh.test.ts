/*
 * Follows one pull through the hook, with `isLoading` changed by rerenders in place of a real
 * request.
 */
import {act, renderHook} from '@testing-library/react-native'
import {usePullToRefresh} from './usePullToRefresh'

it('refreshes from the pull until loading ends', () => {
  const onPullToRefresh = jest.fn()
  const {result, rerender} = renderHook(
    ({isLoading}: {isLoading: boolean}) => usePullToRefresh({isLoading, onPullToRefresh}),
    {initialProps: {isLoading: true}},
  )
  rerender({isLoading: false})
  expect(result.current.refreshing).toBe(false)

  act(() => result.current.onRefresh())
  expect(onPullToRefresh).toHaveBeenCalledTimes(1)
  // Loading hasn't started yet, so nothing has changed from true to false and the pull must still
  // count as refreshing.
  rerender({isLoading: false})
  expect(result.current.refreshing).toBe(true)

  rerender({isLoading: true})
  expect(result.current.refreshing).toBe(true)
  rerender({isLoading: false})
  expect(result.current.refreshing).toBe(false)
})
