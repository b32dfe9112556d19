import {useEffect, useRef, useState} from 'react'
import {useWindowDimensions, type View} from 'react-native'
import type {Rectangle} from './placement'

/** Returns the anchor's position in the window once it has stopped moving, because screens slide in. */
export const useAnchor = (isWatched: boolean) => {
  const ref = useRef<View>(null)
  const [place, setPlace] = useState<Rectangle>()
  const {width, height} = useWindowDimensions()

  // biome-ignore lint/correctness/useExhaustiveDependencies: in a window of another size the anchor stands elsewhere.
  useEffect(() => {
    if (!isWatched) return
    let last = ''
    let frame = 0
    const measure = () =>
      ref.current?.measureInWindow((x, y, anchorWidth, anchorHeight) => {
        const found = [x, y, anchorWidth, anchorHeight].join()
        if (found === last) {
          setPlace({x, y, width: anchorWidth, height: anchorHeight})
          return
        }
        last = found
        frame = requestAnimationFrame(measure)
      })
    measure()
    return () => cancelAnimationFrame(frame)
  }, [isWatched, width, height])

  return {ref, place: isWatched ? place : undefined}
}
