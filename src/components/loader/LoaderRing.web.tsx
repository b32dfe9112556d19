import {StyleSheet, View, type ViewStyle} from 'react-native'
import type {LoaderRingProps} from './LoaderRing'

/** Uses a CSS animation, so that a screen with a loader loads without the animation library. */
export const LoaderRing = ({motion, style, ...props}: LoaderRingProps) => (
  <View {...props} style={[style, styles[motion]]} />
)

const endless = {animationDuration: '1s', animationIterationCount: 'infinite'}

const styles = StyleSheet.create({
  turning: {
    ...endless,
    animationKeyframes: [{from: {transform: 'rotate(0deg)'}, to: {transform: 'rotate(360deg)'}}],
    animationTimingFunction: 'linear',
  } as unknown as ViewStyle,
  glowing: {
    ...endless,
    animationKeyframes: [{from: {opacity: 0.4}, to: {opacity: 1}}],
    animationDirection: 'alternate',
  } as unknown as ViewStyle,
})
