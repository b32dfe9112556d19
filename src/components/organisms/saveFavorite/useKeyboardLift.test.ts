import {act, renderHook} from '@testing-library/react-native'
import {createElement, type PropsWithChildren} from 'react'
import {Keyboard, type KeyboardEvent} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {device} from '@/platform/__mocks__/device'
import {useKeyboardLift} from './useKeyboardLift'

it.each([
  ['ios', 'keyboardWillShow', 0, 230],
  // On every version, because none of them resizes the window of an edge-to-edge app.
  ['android', 'keyboardDidShow', 0, 320],
  // The keyboard's height doesn't include the navigation bar below it.
  ['android', 'keyboardDidShow', 48, 348],
] as const)('lifts the drawer over the keyboard on %s', (system, event, navigationBar, bottom) => {
  device.system = system
  const listen = jest.spyOn(Keyboard, 'addListener')
  const insets = {top: 0, right: 0, bottom: navigationBar, left: 0}
  const wrapper = ({children}: PropsWithChildren) =>
    createElement(SafeAreaInsetsContext.Provider, {value: insets}, children)
  const {result} = renderHook(() => useKeyboardLift(true, 0), {wrapper})
  const [, tell] = listen.mock.calls.findLast(([name]) => name === event) ?? []
  act(() => tell?.({endCoordinates: {height: 300}} as KeyboardEvent))
  expect(result.current.bottom).toBe(bottom)
})
