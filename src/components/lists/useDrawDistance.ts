import {useEffect, useState} from 'react'
import {afterPaint, whenIdle} from '@/platform/idle'
import {isBrowser} from '@/platform/system'

const libraryDistance = 500
const step = 250
const longestWait = 300

/**
 * How far a list renders its rows beyond the visible area. A browser would paint nothing until all of them are
 * rendered, so there the visible rows come first and the others follow in steps.
 */
export const useDrawDistance = (hasRows: boolean, wanted?: number) => {
  const [reached, setReached] = useState(0)
  const isGrowing = isBrowser && hasRows && reached < (wanted ?? libraryDistance)

  useEffect(() => {
    if (!isGrowing) return
    afterPaint()
      .then(() => whenIdle(longestWait))
      .then(() => setReached(reached + step))
  }, [isGrowing, reached])

  return isBrowser ? reached : wanted
}
