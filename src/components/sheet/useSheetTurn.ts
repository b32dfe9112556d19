import {createContext, use, useEffect, useState} from 'react'
import {sheetTiming} from './sheetTiming'

/** Who wants to be shown over the same ground; the first one is. */
export const createSheetQueue = () => {
  let waiting: (() => void)[] = []
  let handOver: ReturnType<typeof setTimeout> | undefined
  return {
    /** Returns the function that leaves the queue. */
    join: (show: () => void) => {
      waiting = [...waiting, show]
      if (waiting.length === 1) show()
      return () => {
        const wasShown = waiting[0] === show
        waiting = waiting.filter(other => other !== show)
        if (!wasShown) return
        clearTimeout(handOver)
        if (waiting.length > 0) handOver = setTimeout(() => waiting[0]?.(), sheetTiming.handOver)
      }
    },
  }
}

export const SheetQueue = createContext(createSheetQueue())

/** iOS presents one modal per parent, so sheets that stand side by side take turns on every system. */
export const useSheetTurn = () => {
  const queue = use(SheetQueue)
  const [hasTurn, setHasTurn] = useState(false)
  useEffect(() => queue.join(() => setHasTurn(true)), [queue])
  return hasTurn
}
