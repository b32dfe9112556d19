import {act, renderHook} from '@testing-library/react-native'
import {DeviceEventEmitter} from 'react-native'
import {useSheetDrag} from './useSheetDrag'

it('opens fully for the keyboard, and stays open once that has hidden', () => {
  const {result} = renderHook(() => useSheetDrag(2.2))
  expect(result.current.hiddenHeight).toBeGreaterThan(0)
  for (const [event, height] of [
    ['keyboardWillShow', 336],
    ['keyboardWillHide', 0],
  ]) {
    act(() => DeviceEventEmitter.emit(String(event), {endCoordinates: {height}}))
    expect(result.current.hiddenHeight).toBe(0)
  }
})
