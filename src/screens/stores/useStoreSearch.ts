/*
 * Sends store searches and passes the outcome to the caller's callbacks. `search` empties the
 * `outcome` ref and sends the request with a callback that fills it; `onAnswer` then reads the ref
 * and picks `onFound` or `onFailed`. A replaced request goes into `cancelled`, from which the
 * effect sends it again.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {StoreSearchRequest} from '@/api/stores'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {useRequest} from '@/hooks/useRequest'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {StoreSearchResult} from '@/normalize/stores'
import {GET_STORES} from '@/requests/actions'
import {resetError} from '@/slices/error'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {StoreRecord} from '@/types/store'
import {screenName} from '@/utils/analyticsNames'

export const emptySearch = {latitude: '', longitude: '', searchValue: '', searchRadius: ''}

type Options = {
  onFound: (stores: StoreRecord[]) => void
  /** `statusCode` is undefined without a response. `isAlerted`: an alert has already shown the failure. */
  onFailed: (failure: {statusCode?: number; isAlerted: boolean}) => void
}

/** Searches stores. A search cancelled by another screen is sent again when this one gains focus. */
export const useStoreSearch = ({onFound, onFailed}: Options) => {
  const dispatch = useAppDispatch()
  // The error slice is shared between screens, so `search` resets it only if the error carries the
  // store finder's name.
  const hasOwnError = useAppSelector(state => state.errorReducer.screenName === screenName.STORE_FINDER)
  const outcome = useRef<StoreSearchResult | Error>(undefined)
  const [cancelled, setCancelled] = useState<StoreSearchRequest>()

  const {send, isBusy} = useRequest(GET_STORES, {
    select: state => state.errorReducer,
    onAnswer: ({errorCode}) => {
      const result = outcome.current
      if (result instanceof Error) {
        showApiErrorAlert(result.message)
        onFailed({isAlerted: true})
      } else if (result) onFound(result.responseData)
      else {
        const isOffline = Boolean(LocalStorage.getItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED))
        onFailed({statusCode: errorCode, isAlerted: isOffline})
      }
    },
    onReplaced: setCancelled,
  })

  const search = (request: StoreSearchRequest) => {
    if (hasOwnError) dispatch(resetError())
    // A result left from the last search would be reported as this one's if the callback never
    // ran.
    outcome.current = undefined
    send({
      ...request,
      callback: result => {
        outcome.current = result
      },
    })
  }

  // Lets the effect call the latest `search` while depending on `cancelled` alone.
  const searchAgain = useEffectEvent(search)
  useEffect(() => {
    if (cancelled) searchAgain(cancelled)
  }, [cancelled])

  return {search, isSearching: isBusy}
}
