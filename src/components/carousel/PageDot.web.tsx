import {StyleSheet, View, type ViewStyle} from 'react-native'
import type {PageDotProps} from './PageDot'

/** Uses a CSS transition, so that the first screen loads without the animation library. */
export const PageDot = ({look, isSmooth}: PageDotProps) => <View style={[look, isSmooth && styles.smooth]} />

const styles = StyleSheet.create({
  smooth: {transitionProperty: 'all', transitionDuration: '250ms'} as unknown as ViewStyle,
})
