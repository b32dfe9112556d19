/*
 * Mounts a hook in a component that draws nothing, and copies its value into an object after each
 * render. A test reads `result.current`, and can open the login screen above the hook's own and go
 * back.
 */
import './sandbox'
import {act} from '@testing-library/react-native'
import {useEffect} from 'react'
import {navigationRef} from '@/navigation/navigationRef'
import RouteNames from '@/utils/routeNames'
import {openWidget} from './openScreen'

function Host<Value>({useHook, onValue}: {useHook: () => Value; onValue: (value: Value) => void}) {
  'use no memo'
  const value = useHook()
  // Without a dependency list the effect runs after every render, so `result` never lags behind.
  useEffect(() => onValue(value))
  return null
}

/** Runs a hook in its own screen. `cover` opens another screen above it. */
export const openHook = <Value,>(useHook: () => Value) => {
  const result = {} as {current: Value}
  const keep = (value: Value) => {
    result.current = value
  }
  openWidget(<Host useHook={useHook} onValue={keep} />)
  return {
    result,
    cover: () => act(() => navigationRef.navigate(RouteNames.login)),
    uncover: () => act(() => navigationRef.goBack()),
  }
}
