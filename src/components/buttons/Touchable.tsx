import {TouchableOpacity, type TouchableOpacityProps, type ViewStyle} from 'react-native'

type KeyEvent = {key: string; repeat: boolean; preventDefault: () => void}

/** What is pressed in this app: dims while pressed, and is a button unless it says otherwise. */
export function Touchable({accessibilityRole = 'button', ...rest}: TouchableOpacityProps) {
  // A browser presses only buttons with the space key; boxes are ticked with it too.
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

/** Lets a small drawing be pressed beside its edges too, without moving its neighbours. */
export const reachBeyond = (sides: number, ends = sides): ViewStyle => ({
  paddingHorizontal: sides,
  marginHorizontal: -sides,
  paddingVertical: ends,
  marginVertical: -ends,
})
