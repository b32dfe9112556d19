/*
 * Draws one page dot, which glides into each new look or, if `isSmooth` is false, takes it on at
 * once.
 */
import type {ViewStyle} from 'react-native'
import Animated, {type CSSTransitionProperties} from 'react-native-reanimated'

export type PageDotProps = {look: ViewStyle; isSmooth: boolean}

/** Animates changes of its style. */
export const PageDot = ({look, isSmooth}: PageDotProps) => (
  <Animated.View style={[look, isSmooth && smoothly]} />
)

/**
 * Properties that aren't listed, such as `borderWidth`, change without a transition.
 */
const smoothly: CSSTransitionProperties = {
  transitionProperty: ['width', 'height', 'marginHorizontal', 'opacity', 'backgroundColor', 'borderColor'],
  transitionDuration: 250,
}
