import {StyleSheet, View, type ViewStyle} from 'react-native'
import type {PageDotProps} from './PageDot'

/** The browser itself makes the change smooth: the first screen comes without the animation library. */
export const PageDot = ({look, isSmooth}: PageDotProps) => <View style={[look, isSmooth && styles.smooth]} />

const styles = StyleSheet.create({
  smooth: {transitionProperty: 'all', transitionDuration: '250ms'} as unknown as ViewStyle,
})
