import {useEffect, useState} from 'react'
import {Animated} from 'react-native'
import {sheetTiming} from '@/components/sheet/sheetTiming'
import {useReducedMotion} from '@/hooks/useReducedMotion'

/** An animated value that follows `target`, for layout properties. `isResting` says that it has arrived. */
export const useGlide = (target: number, {from = target, duration = 300} = {}) => {
  const isInstant = useReducedMotion() || !sheetTiming.opening
  const [value] = useState(() => new Animated.Value(from))
  const [restsAt, setRestsAt] = useState<number | undefined>(from)

  useEffect(() => {
    if (isInstant) return value.setValue(target)
    setRestsAt(last => (last === target ? last : undefined))
    const animation = Animated.timing(value, {toValue: target, duration, useNativeDriver: false})
    animation.start(({finished}) => finished && setRestsAt(target))
    return () => animation.stop()
  }, [value, target, duration, isInstant])

  return {value, isResting: isInstant || restsAt === target}
}
