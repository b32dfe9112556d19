import {useRef} from 'react'
import type {LayoutChangeEvent, ScrollView} from 'react-native'

/**
 * Keeps a part of a form in view above the keyboard, such as a field with the button that follows it. Where the
 * part is too high, its top shows. The part is a direct child of the scroll view.
 */
export const useRoomForKeyboard = () => {
  const scrollView = useRef<ScrollView>(null)
  const part = useRef({y: 0, height: 0})
  const viewHeight = useRef(0)
  const isFocused = useRef(false)

  const showPart = () => {
    const {y, height} = part.current
    const lowest = y + height - viewHeight.current
    if (isFocused.current) scrollView.current?.scrollTo({y: Math.max(0, Math.min(y, lowest)), animated: true})
  }

  return {
    scrollView,
    /** For the field whose keyboard takes the room. */
    setIsFocused: (hasFocus: boolean) => {
      isFocused.current = hasFocus
      showPart()
    },
    // The view shrinks when the keyboard has come up.
    onViewLayout: ({nativeEvent}: LayoutChangeEvent) => {
      viewHeight.current = nativeEvent.layout.height
      showPart()
    },
    onPartLayout: ({nativeEvent}: LayoutChangeEvent) => {
      part.current = nativeEvent.layout
    },
  }
}
