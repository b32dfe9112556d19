import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {StoreSearchRequest} from '../../api/stores'
import {showApiErrorAlert} from '../../components/toasts/KXErrorView'
import {useRequest} from '../../hooks/useRequest'
import type {StoreSearchResult} from '../../normalize/stores'
import {GET_STORES} from '../../requests/actions'
import {resetError} from '../../slices/error'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import type {StoreRecord} from '../../types/store'
import {screenName} from '../../utils/analyticsNames'

export const emptySearch = {latitude: '', longitude: '', searchValue: '', searchRadius: ''}

type Options = {
  onFound: (stores: StoreRecord[]) => void
  /** Without a status no answer came. */
  onFailed: (statusCode?: number) => void
}

/** Searches stores. A search that another screen has cancelled is sent again when this one shows. */
export const useStoreSearch = ({onFound, onFailed}: Options) => {
  const dispatch = useAppDispatch()
  const hasOwnError = useAppSelector(state => state.errorReducer.screenName === screenName.STORE_FINDER)
  const outcome = useRef<StoreSearchResult | Error>(undefined)
  const [cancelled, setCancelled] = useState<StoreSearchRequest>()

  const {send, isBusy} = useRequest(GET_STORES, {
    select: state => state.errorReducer,
    onAnswer: ({errorCode}) => {
      const result = outcome.current
      if (result instanceof Error) showApiErrorAlert(result.message)
      if (result && 'responseData' in result) onFound(result.responseData)
      else onFailed(result ? undefined : errorCode)
    },
    onReplaced: setCancelled,
  })

  const search = (request: StoreSearchRequest) => {
    if (hasOwnError) dispatch(resetError())
    outcome.current = undefined
    send({
      ...request,
      callback: result => {
        outcome.current = result
      },
    })
  }

  const searchAgain = useEffectEvent(search)
  useEffect(() => {
    if (cancelled) searchAgain(cancelled)
  }, [cancelled])

  return {search, isSearching: isBusy}
}
