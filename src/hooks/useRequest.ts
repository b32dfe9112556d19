import type {Action} from '@reduxjs/toolkit'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {getSessionNumber} from '@/localStorage/session'
import {whenRequestEnds} from '@/requests/requestEnds'
import type {StoreState} from '@/slices/reducers'
import {useIsFocused} from './useFocus'
import {useIsLeaving} from './useIsLeaving'

type RequestAction<Payload> = Action & {payload: Payload}

type Options<Payload, Result> = {
  /** Selects the result from the store's state, as it is when the workflow ends. */
  select: (state: StoreState) => Result
  /**
   * For effects that don't depend on the screen: stored values, lists to reload, analytics events. Runs as soon as
   * the workflow ends, before `onAnswer`, even if the caller is hidden or unmounted. Sees the values of the render
   * that sent the request.
   */
  onSettled?: (result: Result, payload: Payload) => void
  /** Called once per request, after success and failure alike, with the latest render's values. */
  onAnswer: (result: Result, payload: Payload) => void
  /** Called instead of `onAnswer` when a request of the same type from elsewhere has cancelled this one. */
  onReplaced?: (payload: Payload) => void
  /** Calls `onAnswer` even while the screen is hidden. By default it waits until the screen has focus again. */
  evenWhenHidden?: boolean
  /**
   * At mount, also follows a running request of the same type that another screen has sent, whether that screen is
   * hidden or unmounted. Only the sender's `onSettled` is called.
   */
  isAdopting?: boolean
}

const runningRequests = new Set<Action>()

/**
 * Sends a request action and passes on the result of exactly that request: never an earlier one, another screen's, or
 * one from a session that has ended. `isBusy` is true from `send` until then, however the workflow ends.
 */
export const useRequest = <Args extends unknown[], Payload, Result>(
  create: {type: string} & ((...args: Args) => RequestAction<Payload>),
  {
    select,
    onSettled,
    onAnswer,
    onReplaced,
    evenWhenHidden = false,
    isAdopting = false,
  }: Options<NoInfer<Payload>, Result>,
) => {
  const store = useStore<StoreState>()
  const isShown = useIsFocused() || evenWhenHidden
  const mayAct = !useIsLeaving() && isShown
  const [openCount, setOpenCount] = useState(0)
  const [endings, setEndings] = useState<{payload: Payload; session: number; state?: StoreState}[]>([])
  const latest = useRef<Action>(undefined)

  const follow = (isAwaited: (request: Action) => boolean, settle?: typeof onSettled) => {
    const firstSession = getSessionNumber()
    setOpenCount(count => count + 1)
    whenRequestEnds(isAwaited, (request, isCancelled) => {
      runningRequests.delete(request)
      setOpenCount(count => count - 1)
      const isReplacedByOwn = isCancelled && latest.current !== undefined && latest.current !== request
      if (isReplacedByOwn) return
      const {payload} = request as RequestAction<Payload>
      // When a session ends, its requests are cancelled, except for the sign-in that starts the next session.
      const session = isCancelled ? firstSession : getSessionNumber()
      // Read before `settle`, which may reset the slice.
      const state = isCancelled ? undefined : store.getState()
      if (state) settle?.(select(state), payload)
      const ending = {payload, session, state}
      setEndings(earlier => [...earlier, ending])
    })
  }

  const adopt = useEffectEvent(() => {
    const isLeftRunning = [...runningRequests].some(({type}) => type === create.type)
    if (isAdopting && isLeftRunning) follow(({type}) => type === create.type)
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
      runningRequests.add(request)
      follow(ended => ended === request, onSettled)
      store.dispatch(request)
    },
  }
}
