import {act, renderHook} from '@testing-library/react-native'
import {Keyboard, type KeyboardEvent} from 'react-native'
import {device} from '@/platform/__mocks__/device'
import {useKeyboardLift} from './useKeyboardLift'

it.each([
  ['ios', 'keyboardWillShow', 230],
  // On every version, because the window of an edge-to-edge app never shrinks for the keyboard.
  ['android', 'keyboardDidShow', 320],
] as const)('lifts the drawer over the keyboard on %s', (system, event, bottom) => {
  device.system = system
  const listen = jest.spyOn(Keyboard, 'addListener')
  const {result} = renderHook(() => useKeyboardLift(true, 0))
  const [, tell] = listen.mock.calls.find(([name]) => name === event) ?? []
  act(() => tell?.({endCoordinates: {height: 300}} as KeyboardEvent))
  expect(result.current.bottom).toBe(bottom)
})
