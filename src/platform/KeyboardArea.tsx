import type {ReactNode} from 'react'
import {KeyboardAvoidingView, type StyleProp, type ViewStyle} from 'react-native'
import {system} from './system'

export type KeyboardAreaProps = {
  children?: ReactNode
  /** Height of what is above this area on the screen, such as a header. */
  offset?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Keeps its content above the keyboard. */
export const KeyboardArea = ({offset = 0, ...props}: KeyboardAreaProps) => (
  <KeyboardAvoidingView
    behavior={system === 'ios' ? 'padding' : 'height'}
    keyboardVerticalOffset={offset}
    {...props}
  />
)
