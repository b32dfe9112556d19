import {TouchableOpacity, type TouchableOpacityProps, type ViewStyle} from 'react-native'

type KeyEvent = {key: string; repeat: boolean; preventDefault: () => void}

/** The base of everything that can be pressed: dims while pressed, and has the role "button" by default. */
export function Touchable({accessibilityRole = 'button', ...rest}: TouchableOpacityProps) {
  // In a browser the space key presses only elements with the role "button", but checkboxes need it too.
  const pressBySpace =
    accessibilityRole === 'button'
      ? undefined
      : {
          onKeyDownCapture: (event: KeyEvent) => {
            if (event.key !== ' ') return
            event.preventDefault()
            if (!event.repeat && !rest.disabled) rest.onPress?.(undefined as never)
          },
        }
  return <TouchableOpacity accessibilityRole={accessibilityRole} {...pressBySpace} {...rest} />
}

/** Enlarges the touch area of a small icon without moving its neighbours. */
export const reachBeyond = (sides: number, ends = sides): ViewStyle => ({
  paddingHorizontal: sides,
  marginHorizontal: -sides,
  paddingVertical: ends,
  marginVertical: -ends,
})
