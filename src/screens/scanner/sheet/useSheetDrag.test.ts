/*
 * Checks the hidden height that the hook settles on: the keyboard overrides a limit from
 * `hideAtMost`, and that limit applies again once the keyboard has gone.
 */
import {act, renderHook} from '@testing-library/react-native'
import {DeviceEventEmitter} from 'react-native'
import {useSheetDrag} from './useSheetDrag'

it('rises for the keyboard and for a code’s field, and then goes back', () => {
  const {result} = renderHook(() => useSheetDrag(2.2))
  const hidden = () => result.current.hiddenHeight
  const sendKeyboard = (event: string, height: number) =>
    act(() => DeviceEventEmitter.emit(event, {endCoordinates: {height}}))
  const atRest = hidden()

  act(() => result.current.hideAtMost(100))
  expect(hidden()).toBe(100)
  sendKeyboard('keyboardWillShow', 336)
  expect(hidden()).toBe(0)
  sendKeyboard('keyboardWillHide', 0)
  expect(hidden()).toBe(100)
  // A limit beyond the resting height changes nothing, as the smaller position wins.
  act(() => result.current.hideAtMost(1000))
  expect(hidden()).toBe(atRest)
})
