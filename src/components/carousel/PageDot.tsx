import type {ViewStyle} from 'react-native'
import Animated, {type CSSTransitionProperties} from 'react-native-reanimated'

export type PageDotProps = {look: ViewStyle; isSmooth: boolean}

/** A change of its look happens smoothly. */
export const PageDot = ({look, isSmooth}: PageDotProps) => (
  <Animated.View style={[look, isSmooth && smoothly]} />
)

const smoothly: CSSTransitionProperties = {
  transitionProperty: ['width', 'height', 'marginHorizontal', 'opacity', 'backgroundColor', 'borderColor'],
  transitionDuration: 250,
}
