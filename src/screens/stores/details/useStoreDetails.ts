import {useEffect, useEffectEvent, useState} from 'react'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {isAndroid} from '@/config/device'
import {useOnFocus, useOnRefocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {GET_STORE_DETAILS_API} from '@/requests/actions'
import type {StoreDetailsParams} from '@/types/routes'
import type {StoreRecord} from '@/types/store'
import {isSameStore} from '../storeStatus'

/** Loads the store's record. `hasFailed` is true from a failure until the next try. */
export const useStoreDetails = ({selectedStore, selectedStoreId}: StoreDetailsParams) => {
  const [store, setStore] = useState<StoreRecord>()
  const [hasFailed, setHasFailed] = useState(!selectedStoreId)

  const {send, isBusy} = useRequest(GET_STORE_DETAILS_API, {
    select: state => state.storeDetailsReducer,
    onAnswer: ({success, data, failure}, {storeId}) => {
      if (success && isSameStore(data, {storeId})) {
        // The details response has no distance, so the one from the search is kept.
        setStore({...data, distance: selectedStore?.distance, distanceUom: selectedStore?.distanceUom})
        return
      }
      setHasFailed(true)
      if (failure) showApiErrorAlert(failure)
    },
    // The home screen loads its own store with the same action, which may cancel this request.
    onReplaced: () => fetchDetails(),
  })

  const fetchDetails = () => {
    if (selectedStoreId) send({storeId: String(selectedStoreId)})
  }

  const fetchAtFirst = useEffectEvent(fetchDetails)
  useEffect(() => fetchAtFirst(), [])

  useOnFocus(() => {
    if (!isAndroid()) return
    const frame = requestAnimationFrame(fetchDetails)
    return () => cancelAnimationFrame(frame)
  })
  useOnRefocus(() => {
    if (!store && !isBusy && !isAndroid()) fetchDetails()
  })

  return {store, hasFailed: hasFailed && !isBusy, fetchDetails}
}
