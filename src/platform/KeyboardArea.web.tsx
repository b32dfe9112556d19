import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'

export type KeyboardAreaProps = {
  children?: ReactNode
  /** Height of what is above this area on the screen, such as a header. */
  offset?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Keeps its content above the keyboard. A browser does that itself. */
export const KeyboardArea = ({offset: _offset, ...props}: KeyboardAreaProps) => <View {...props} />
