import {useRef} from 'react'
import type {LayoutChangeEvent, ScrollView, ScrollViewProps, TextInput, View} from 'react-native'
import {HD} from '@/components/tokens/scaling'

const margin = HD(12)

/** Scrolls a form that is higher than the screen, so that the focused field or an error is visible. */
export const useFormFocus = <Part extends string>() => {
  const scrollView = useRef<ScrollView>(null)
  const column = useRef<View>(null)
  const parts = useRef(new Map<Part, View | null>())
  const inputs = useRef(new Map<Part, TextInput | null>())
  const focused = useRef<Part>(undefined)
  const visible = useRef({top: 0, height: 0})

  const scrollTo = (y: number) => scrollView.current?.scrollTo({y: Math.max(0, y), animated: true})

  /** Scrolls no further than needed. If the part is too high, its top is visible. */
  const show = (part: Part) => {
    if (!column.current) return
    parts.current.get(part)?.measureLayout(column.current, (_left, y, _width, height) => {
      const {top, height: visibleHeight} = visible.current
      const highest = y - margin
      const lowest = Math.min(highest, y + height + margin - visibleHeight)
      if (highest < top) scrollTo(highest)
      else if (lowest > top) scrollTo(lowest)
    })
  }

  return {
    /** Props for the scroll view. */
    scrolling: {
      ref: scrollView,
      // The view shrinks when the keyboard opens.
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        visible.current.height = nativeEvent.layout.height
        if (focused.current) show(focused.current)
      },
      onScroll: ({nativeEvent}) => {
        visible.current.top = nativeEvent.contentOffset.y
      },
      scrollEventThrottle: 16,
    } satisfies ScrollViewProps & {ref: unknown},
    /** The ref for the scroll view's only child. */
    column,
    /** Props for the view around a part. */
    partOf: (part: Part) => ({
      ref: (view: View | null) => {
        parts.current.set(part, view)
      },
    }),
    /** Props for a part's input. */
    inputOf: (part: Part) => ({
      currentRef: (input: TextInput | null) => {
        inputs.current.set(part, input)
      },
      setIsFocused: (isFocused: boolean) => {
        if (isFocused) {
          focused.current = part
          show(part)
        } else if (focused.current === part) {
          focused.current = undefined
        }
      },
    }),
    goTo: (part: Part) => {
      inputs.current.get(part)?.focus()
      // Waits a frame, because new error messages move the fields below them.
      requestAnimationFrame(() => show(part))
    },
  }
}
