/*
 * Wraps the system's text and text input so that they get the app's regular font and a limit on
 * how far the device's text size can enlarge them. The outermost `Text` sets the font and marks
 * its subtree through `InsideText`. A `Text` nested in it then adds no font, so words inside a
 * bold text stay bold.
 */
import {type ComponentPropsWithRef, createContext, use} from 'react'
import {Text as SystemText, TextInput as SystemTextInput} from 'react-native'
import {isBrowser} from '@/platform/system'
import {fontFamily} from '../tokens/fonts'
import {mostGrowth} from './textGrowth'

export type TextProps = ComponentPropsWithRef<typeof SystemText>
export type TextInputProps = ComponentPropsWithRef<typeof SystemTextInput>

// A nested text inherits the font of the text around it.
const InsideText = createContext(false)

const regularFace = {fontFamily: fontFamily.AgendaRegular}

type KeyEvent = {key: string; preventDefault: () => void}

// In a browser, `onPress` of a text only works with the mouse.
const pressByKey = (onPress: NonNullable<TextProps['onPress']>) => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return
    // Otherwise the space key would also scroll the page.
    event.preventDefault()
    onPress(event as never)
  },
})

export function Text({style, children, onPress, maxFontSizeMultiplier = mostGrowth, ...rest}: TextProps) {
  const isInsideText = use(InsideText)
  // Plain words can't contain a nested `Text`, so they need no provider.
  const holdsOnlyWords = typeof children === 'string' || typeof children === 'number'
  // `rest` follows the defaults, so a caller's `accessibilityRole` or `onKeyDown` replaces the one
  // set here.
  return (
    <SystemText
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      accessibilityRole={onPress ? 'link' : undefined}
      {...(isBrowser && onPress && pressByKey(onPress))}
      onPress={onPress}
      {...rest}
      style={isInsideText ? style : [regularFace, style]}
    >
      {holdsOnlyWords || isInsideText ? children : <InsideText value={true}>{children}</InsideText>}
    </SystemText>
  )
}

export function TextInput({style, ...rest}: TextInputProps) {
  return <SystemTextInput maxFontSizeMultiplier={1.5} {...rest} style={[regularFace, style]} />
}
