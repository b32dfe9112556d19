import {useEffect, useEffectEvent, useRef, useState} from 'react'

type Place = {window: number; content: number; offset: number; isOffsetLost?: boolean}

const firstRows = 8
/** Rows mount this many screen heights before they become visible, so that their content has time to load. */
const windowsAhead = 0.75

/** The indexes of the first and the last visible row. */
const findShownRows = (heights: number[], {offset, window}: Place) => {
  let top = 0
  let first = 0
  let last = 0
  heights.forEach((height, index) => {
    if (top <= offset) first = index
    if (top < offset + window) last = index
    top += height
  })
  return {first, last}
}

/** How many of the rows with these keys are mounted so far, and which of them are visible. */
export const useFeedWindow = (keys: string[]) => {
  const [count, setCount] = useState(firstRows)
  const [first, setFirst] = useState(0)
  const [last, setLast] = useState(firstRows)
  const place = useRef<Place>({window: 0, content: 0, offset: 0})
  // Heights, not positions, because browsers don't call `onLayout` when a row only moves.
  const heights = useRef(new Map<string, number>())

  const noteShownRows = () => {
    const shown = findShownRows(
      keys.map(key => heights.current.get(key) ?? 0),
      place.current,
    )
    setFirst(shown.first)
    setLast(shown.last)
  }

  const look = (change?: Partial<Place>) => {
    const {window, content, offset, isOffsetLost} = Object.assign(place.current, change)
    // On a hidden screen every layout has a size of 0.
    if (window === 0 || content === 0) return
    // At the very end of the list the shopper can't scroll on, so no event would correct a lost offset.
    const isNearEnd = isOffsetLost || content - offset < window * (1 + windowsAhead)
    if (count < keys.length && isNearEnd) setCount(count + 1)
    noteShownRows()
  }

  const noteHeight = (key: string, height: number) => {
    heights.current.set(key, height)
    noteShownRows()
  }

  // A row without content doesn't change the content size, so no event makes the next one mount.
  const lookAgain = useEffectEvent(() => look())
  useEffect(() => {
    if (count >= keys.length) return
    const timer = setTimeout(() => lookAgain(), 100)
    return () => clearTimeout(timer)
  }, [count, keys])

  return {count, first, last, look, noteHeight}
}
