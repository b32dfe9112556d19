/*
 * Moves an `Animated.Value` to each new target and tells the caller when it has arrived.
 */
import {useEffect, useState} from 'react'
import {Animated} from 'react-native'
import {sheetTiming} from '@/components/sheet/sheetTiming'
import {useReducedMotion} from '@/hooks/useReducedMotion'

/** Animates a layout value to `target` whenever it changes. `isResting` is true when the animation has ended. */
export const useGlide = (target: number, {from = target, duration = 300} = {}) => {
  const isInstant = useReducedMotion() || !sheetTiming.opening
  const [value] = useState(() => new Animated.Value(from))
  // Undefined while an animation runs. With `from` 0 and `target` 300, `isResting` is false from
  // the first render on.
  const [restsAt, setRestsAt] = useState<number | undefined>(from)

  useEffect(() => {
    if (isInstant) return value.setValue(target)
    setRestsAt(last => (last === target ? last : undefined))
    const animation = Animated.timing(value, {toValue: target, duration, useNativeDriver: false})
    animation.start(({finished}) => finished && setRestsAt(target))
    // Stopping reports `finished` as false, so an interrupted animation never marks its old target
    // as reached.
    return () => animation.stop()
  }, [value, target, duration, isInstant])

  return {value, isResting: isInstant || restsAt === target}
}
