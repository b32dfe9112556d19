import {useRef} from 'react'
import type {LayoutChangeEvent, ScrollView} from 'react-native'

/**
 * Scrolls a part of a form above the keyboard, such as a field with the button below it. If the part is too high, its
 * top is shown. It must be a direct child of the scroll view.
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
    /** For the field that opens the keyboard. */
    setIsFocused: (hasFocus: boolean) => {
      isFocused.current = hasFocus
      showPart()
    },
    // The view shrinks when the keyboard opens.
    onViewLayout: ({nativeEvent}: LayoutChangeEvent) => {
      viewHeight.current = nativeEvent.layout.height
      showPart()
    },
    onPartLayout: ({nativeEvent}: LayoutChangeEvent) => {
      part.current = nativeEvent.layout
    },
  }
}
