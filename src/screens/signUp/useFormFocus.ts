import {useRef} from 'react'
import type {LayoutChangeEvent, ScrollView, ScrollViewProps, TextInput, View} from 'react-native'
import {HD} from '@/components/tokens/scaling'

const margin = HD(12)

/** Leads through a form that is higher than the screen: what has the keyboard, or an error, is in view. */
export const useFormFocus = <Part extends string>() => {
  const scrollView = useRef<ScrollView>(null)
  const column = useRef<View>(null)
  const parts = useRef(new Map<Part, View | null>())
  const inputs = useRef(new Map<Part, TextInput | null>())
  const focused = useRef<Part>(undefined)
  const visible = useRef({top: 0, height: 0})

  const scrollTo = (y: number) => scrollView.current?.scrollTo({y: Math.max(0, y), animated: true})

  /** Scrolls no further than needed; of a part that is too high the top shows. */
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
    /** For the scroll view. */
    scrolling: {
      ref: scrollView,
      // The view shrinks when the keyboard has come up.
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        visible.current.height = nativeEvent.layout.height
        if (focused.current) show(focused.current)
      },
      onScroll: ({nativeEvent}) => {
        visible.current.top = nativeEvent.contentOffset.y
      },
      scrollEventThrottle: 16,
    } satisfies ScrollViewProps & {ref: unknown},
    /** For the one child of the scroll view. */
    column,
    /** For the view around a part. */
    partOf: (part: Part) => ({
      ref: (view: View | null) => {
        parts.current.set(part, view)
      },
    }),
    /** For a part's input. */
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
      // The messages that show first move what stands below them.
      requestAnimationFrame(() => show(part))
    },
  }
}
