import type {Action} from '@reduxjs/toolkit'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {getSessionNumber} from '../localStorage/session'
import {whenRequestEnds} from '../requests/requestEnds'
import type {StoreState} from '../slices/reducers'
import {useIsFocused} from './useFocus'
import {useIsLeaving} from './useIsLeaving'

type RequestAction<Payload> = Action & {payload: Payload}

type Options<Payload, Result> = {
  /** Picks the result out of the state, at the moment when the workflow has ended. */
  select: (state: StoreState) => Result
  /**
   * What follows from the answer whoever is looking: stored values, lists read anew, events. Runs at once, before
   * `onAnswer`, also when the caller is hidden or has closed. Sees the values of the render that sent the request.
   */
  onSettled?: (result: Result, payload: Payload) => void
  /** Gets success and failure alike, once per request, and sees the latest render's values. */
  onAnswer: (result: Result, payload: Payload) => void
  /** A request of the same type from elsewhere has cancelled this one, so no answer comes. */
  onReplaced?: (payload: Payload) => void
  /** Otherwise the answer waits until the screen shows again. */
  evenWhenHidden?: boolean
  /** Asked at mount: whether a request that a closed screen has left running counts as this one's. */
  adopts?: (state: StoreState) => boolean
}

/**
 * Sends a request action and hands over the answer to that very request: never an old result, another screen's, or
 * one of an ended session. `isBusy` holds from `send` until then, however the workflow ends.
 */
export const useRequest = <Args extends unknown[], Payload, Result>(
  create: {type: string} & ((...args: Args) => RequestAction<Payload>),
  {
    select,
    onSettled,
    onAnswer,
    onReplaced,
    evenWhenHidden = false,
    adopts,
  }: Options<NoInfer<Payload>, Result>,
) => {
  const store = useStore<StoreState>()
  const isShown = useIsFocused() || evenWhenHidden
  const mayAct = !useIsLeaving() && isShown
  const [openCount, setOpenCount] = useState(0)
  const [endings, setEndings] = useState<{payload: Payload; session: number; state?: StoreState}[]>([])
  const latest = useRef<Action>(undefined)

  const follow = (isAwaited: (request: Action) => boolean) => {
    const firstSession = getSessionNumber()
    setOpenCount(count => count + 1)
    whenRequestEnds(isAwaited, (request, isCancelled) => {
      setOpenCount(count => count - 1)
      const isReplacedByOwn = isCancelled && latest.current !== undefined && latest.current !== request
      if (isReplacedByOwn) return
      const {payload} = request as RequestAction<Payload>
      // The end of a session cancels the requests, all but the sign-in that begins the next one.
      const session = isCancelled ? firstSession : getSessionNumber()
      // Taken first: `onSettled` may empty the slice.
      const state = isCancelled ? undefined : store.getState()
      if (state) onSettled?.(select(state), payload)
      const ending = {payload, session, state}
      setEndings(earlier => [...earlier, ending])
    })
  }

  const adopt = useEffectEvent(() => {
    if (adopts?.(store.getState())) follow(({type}) => type === create.type)
  })
  useEffect(() => adopt(), [])

  const handOver = useEffectEvent((due: typeof endings) => {
    setEndings(all => all.filter(ending => !due.includes(ending)))
    for (const {payload, session, state} of due) {
      if (session !== getSessionNumber()) continue
      if (state) onAnswer(select(state), payload)
      else onReplaced?.(payload)
    }
  })
  useEffect(() => {
    if (mayAct && endings.length > 0) handOver(endings)
  }, [mayAct, endings])

  return {
    isBusy: openCount > 0 || endings.length > 0,
    send: (...args: Args) => {
      const request = create(...args)
      latest.current = request
      follow(ended => ended === request)
      store.dispatch(request)
    },
  }
}
