import {createContext} from 'react'
import {isBrowser, system} from '@/platform/system'
import {sheetTiming} from './sheetTiming'

/** Who wants to be shown over the same ground; the first one is. */
export const createModalQueue = () => {
  let waiting: (() => void)[] = []
  let tellEmpty: (() => void) | undefined
  const remove = (show: () => void) => {
    const wasShown = waiting[0] === show
    waiting = waiting.filter(other => other !== show)
    if (waiting.length === 0) tellEmpty?.()
    else if (wasShown) waiting[0]()
  }
  return {
    /** Returns the function that leaves the queue. */
    join: (show: () => void) => {
      waiting = [...waiting, show]
      if (waiting.length === 1) show()
      return (isDismissed: boolean) => {
        if (isDismissed || !tellsOfDismissal()) remove(show)
        else setTimeout(() => remove(show), sheetTiming.handOver)
      }
    },
    /** Whether another one waits for its turn. */
    isAwaited: () => waiting.length > 1,
    /** Runs as soon as no modal is left. Returns the function that stops waiting. */
    whenEmpty: (run: () => void) => {
      if (waiting.length === 0) run()
      else tellEmpty = run
      return () => {
        tellEmpty = undefined
      }
    },
  }
}

export type ModalQueue = ReturnType<typeof createModalQueue>

/** Only iOS presents and dismisses one modal at a time, and tells when it has. */
export const tellsOfDismissal = () => system === 'ios' && !isBrowser && sheetTiming.dismissal > 0

const appQueue = createModalQueue()

/** Of each modal that stands above another: what closes it at once. */
const upperModals = new Set<() => void>()
let stepsBelow: (() => void)[] = []

/** Returns the function that takes the modal out again, once it has gone. */
export const enterUpperModal = (queue: ModalQueue, close: () => void) => {
  if (queue === appQueue) return
  upperModals.add(close)
  return () => {
    upperModals.delete(close)
    if (upperModals.size > 0) return
    const steps = stepsBelow
    stepsBelow = []
    for (const step of steps) step()
  }
}

/**
 * For a step that unmounts the shown screen from outside, such as a logout's. On iOS a modal may not go in one commit
 * with the one beneath it, so the upper ones are closed first. Several steps keep their order.
 */
export const closeUpperModals = (step: () => void) => {
  if (!tellsOfDismissal() || upperModals.size === 0) {
    step()
    return
  }
  stepsBelow.push(step)
  for (const close of upperModals) close()
}

type Ground = {
  queue: ModalQueue
  /** Counts the modals of the slot around them. */
  slot?: ModalQueue
  /** What holds the modals has been closed. */
  isClosing: boolean
  /** The modal beneath waits until those above it have gone. */
  isAwaited: boolean
}

/** What a modal is presented over: the app, or the modal that holds it. */
export const ModalGround = createContext<Ground>({
  queue: appQueue,
  isClosing: false,
  isAwaited: false,
})
