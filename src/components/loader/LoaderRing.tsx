/*
 * Draws the ring with Reanimated's CSS-style animations, either rotating or pulsing, while the
 * caller supplies its size and colours.
 */
import type {ViewProps} from 'react-native'
import Animated from 'react-native-reanimated'

export type LoaderRingProps = ViewProps & {motion: 'turning' | 'glowing'}

export const LoaderRing = ({motion, style, ...props}: LoaderRingProps) => (
  <Animated.View {...props} style={[style, motion === 'glowing' ? glowing : turning]} />
)

// Keyframe animations run natively, so the ring keeps turning while the JS thread is busy.
const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const

/**
 * Alternating runs 0.4 to 1 in one second and back in the next, so the opacity never jumps.
 */
const glowing = {
  animationName: {from: {opacity: 0.4}, to: {opacity: 1}},
  animationDuration: 1000,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const
