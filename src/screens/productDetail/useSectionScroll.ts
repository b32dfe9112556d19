import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView} from 'react-native'
import {indexOfSection} from './sections'

const RETRY_MS = 500

/** The index of the banner above the first section. */
export const LIST_HEADER = -1

/** Scrolls to a section, initially to `destination`. Also returns whether the first section is out of view. */
export const useSectionScroll = (destination?: string) => {
  const listRef = useRef<ScrollView>(null)
  // Heights, not positions, because browsers don't call `onLayout` when a row only moves.
  const heights = useRef(new Map<number, number>())
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isPastSnapshot, setIsPastSnapshot] = useState(false)

  /** NaN until everything above is laid out. */
  const topOf = (index: number) => {
    let top = 0
    for (let row = LIST_HEADER; row < index; row++) top += heights.current.get(row) ?? Number.NaN
    return top
  }

  const scrollToSection = (index: number) => {
    const attempt = () => {
      const y = topOf(index)
      if (Number.isNaN(y) || !heights.current.has(index)) return false
      listRef.current?.scrollTo({y, animated: true})
      return true
    }
    clearInterval(retry.current)
    if (attempt()) return
    retry.current = setInterval(() => attempt() && clearInterval(retry.current), RETRY_MS)
  }
  useEffect(() => () => clearInterval(retry.current), [])

  const goTo = useEffectEvent(scrollToSection)
  useEffect(() => {
    const index = indexOfSection(destination)
    if (index >= 0) goTo(index)
  }, [destination])

  return {
    listRef,
    isPastSnapshot,
    scrollToSection,
    onRowLayout: (index: number, {nativeEvent: {layout}}: LayoutChangeEvent) => {
      // In browsers the rows of a hidden screen have a size of 0.
      if (layout.width > 0) heights.current.set(index, layout.height)
    },
    onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsPastSnapshot(Math.ceil(nativeEvent.contentOffset.y) + 1 >= topOf(1)),
  }
}
