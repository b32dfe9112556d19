import {useEffect, useEffectEvent, useRef, useState} from 'react'

type Place = {window: number; content: number; offset: number; isOffsetLost?: boolean}

const firstRows = 8
/** Rows are mounted this many windows before they come into view, so that their content is there in time. */
const windowsAhead = 0.75

/** The positions of the first and the last row of which something shows. */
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

/** How many of the rows with these keys are mounted by now, and which of them show. */
export const useFeedWindow = (keys: string[]) => {
  const [count, setCount] = useState(firstRows)
  const [first, setFirst] = useState(0)
  const [last, setLast] = useState(firstRows)
  const place = useRef<Place>({window: 0, content: 0, offset: 0})
  // Heights, not positions: a browser doesn't tell when a row is only moved.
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
    // A hidden screen is laid out without a size.
    if (window === 0 || content === 0) return
    // A list that was left at its very end can't be scrolled, so no event would correct a lost offset.
    const isNearEnd = isOffsetLost || content - offset < window * (1 + windowsAhead)
    if (count < keys.length && isNearEnd) setCount(count + 1)
    noteShownRows()
  }

  const noteHeight = (key: string, height: number) => {
    heights.current.set(key, height)
    noteShownRows()
  }

  // A row without content changes no size, so no event tells that the next one is due.
  const lookAgain = useEffectEvent(() => look())
  useEffect(() => {
    if (count >= keys.length) return
    const timer = setTimeout(() => lookAgain(), 100)
    return () => clearTimeout(timer)
  }, [count, keys])

  return {count, first, last, look, noteHeight}
}
