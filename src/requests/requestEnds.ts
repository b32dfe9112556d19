import type {Action} from '@reduxjs/toolkit'

type Waiter = {
  isAwaited: (request: Action) => boolean
  onEnd: (request: Action, isCancelled: boolean) => void
}

const waiters = new Set<Waiter>()

/** Calls `onEnd` once, when the workflow of a matching request has finished, was cancelled or lost its session. */
export const whenRequestEnds = (isAwaited: Waiter['isAwaited'], onEnd: Waiter['onEnd']) => {
  const waiter = {isAwaited, onEnd}
  waiters.add(waiter)
  return () => {
    waiters.delete(waiter)
  }
}

export const reportRequestEnd = (request: Action, isCancelled: boolean) => {
  for (const waiter of [...waiters].filter(({isAwaited}) => isAwaited(request))) {
    waiters.delete(waiter)
    waiter.onEnd(request, isCancelled)
  }
}
