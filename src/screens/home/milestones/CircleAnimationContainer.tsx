/*
 * Draws the confetti behind the milestone card's content as small round views that fly apart and
 * fade. The groups are stacked, so each starts its circles at a different height, and within a
 * group all circles start from the same point. With reduced motion the empty groups remain, so the
 * layout doesn't change.
 */
import {useEffect, useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {isBrowser} from '@/platform/system'
import type {Circle} from './circles'
import {circleGroups} from './circles'

const testID = 'milestone-card-circle'
/**
 * Used for the starting position and for the length of the flight alike: a circle with a y of 55
 * gets a dy of 135, so changing this point also changes how far the circles go.
 */
const center = {x: 0, y: -80}

/** A burst of confetti, played once. */
export function CircleAnimationContainer() {
  const isMotionReduced = useReducedMotion()
  return (
    <View aria-hidden style={styles.burst} testID={testID}>
      {circleGroups.map(({id, circles}) => (
        <View key={id} style={styles.group} testID={`${testID}-${id}`}>
          {!isMotionReduced &&
            circles.map(circle => (
              <CircleAnimation key={circle.item} circle={circle} testID={`${testID}-${id}-${circle.item}`} />
            ))}
        </View>
      ))}
    </View>
  )
}

/**
 * The browser has no native animation driver. Elsewhere it can be used because only transforms and
 * opacity are animated here.
 */
const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {toValue, duration, useNativeDriver: !isBrowser})

function CircleAnimation({circle: {size, color, x, y}, testID}: {circle: Circle; testID: string}) {
  const [translateX] = useState(() => new Animated.Value(0))
  const [translateY] = useState(() => new Animated.Value(0))
  const [opacity] = useState(() => new Animated.Value(1))

  useEffect(() => {
    // For x 50 and y 55, dx is 50 and dy is 135: the circle rises by 45, returns, then falls by
    // 67.5, while it drifts about 144 to the right. It has faded out after four seconds, half a
    // second after the fall ends.
    const dx = x - center.x
    const dy = y - center.y
    const flight = Animated.parallel([
      Animated.sequence([
        move(translateY, -dy / 3, 500),
        move(translateY, 0, 1000),
        move(translateY, dy / 2, 2000),
      ]),
      move(translateX, Math.hypot(dx, dy) * (dx < 0 ? -1 : 1), 2000),
      move(opacity, 0, 4000),
    ])
    flight.start()
    // Stops the flight when the card is closed before the burst is over.
    return () => flight.stop()
  }, [x, y, translateX, translateY, opacity])

  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: center.x - size / 2,
        bottom: center.y - size / 2,
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: readColor(color),
        opacity,
        transform: [{translateX}, {translateY}],
      }}
      testID={testID}
    />
  )
}

const styles = StyleSheet.create({
  burst: {zIndex: 1, pointerEvents: 'none'},
  group: {width: 0, height: HD(24)},
})
