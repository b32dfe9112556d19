import {createContext} from 'react'
import {isBrowser, system} from '@/platform/system'
import {sheetTiming} from './sheetTiming'

/** The open modals over the same parent, which is the app or another modal. Only the first is shown. */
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
    /** Calls `show` when the modal's turn comes. Returns the function that leaves the queue. */
    join: (show: () => void) => {
      waiting = [...waiting, show]
      if (waiting.length === 1) show()
      return (isDismissed: boolean) => {
        if (isDismissed || !tellsOfDismissal()) remove(show)
        else setTimeout(() => remove(show), sheetTiming.handOver)
      }
    },
    /** Whether another modal waits for its turn. */
    isAwaited: () => waiting.length > 1,
    /** Calls `run` as soon as the queue is empty. Returns the function that stops waiting. */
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

/** Only iOS can't present a modal while it dismisses another, and only there `onDismiss` is called. */
export const tellsOfDismissal = () => system === 'ios' && !isBrowser && sheetTiming.dismissal > 0

const appQueue = createModalQueue()

/** For each open modal inside another modal, the function that closes it without an animation. */
const upperModals = new Set<() => void>()
let stepsBelow: (() => void)[] = []

/** Registers an open modal for `closeUpperModals`. Returns the function to call once it is dismissed. */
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
 * For a step that unmounts the current screen, such as a logout. On iOS a modal must not be unmounted in the same
 * commit as the modal that contains it, so the inner ones are closed first. Several steps keep their order.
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
  /** The open modals of the `SheetSlot` around them, if any. */
  slot?: ModalQueue
  /** Whether the parent modal or the `SheetSlot` is closing. */
  isClosing: boolean
  /** Whether the parent modal is waiting for the modals inside it to close. */
  isAwaited: boolean
}

/** The parent of a modal: the app, or the modal that contains it. */
export const ModalGround = createContext<Ground>({
  queue: appQueue,
  isClosing: false,
  isAwaited: false,
})
