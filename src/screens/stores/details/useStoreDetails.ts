import {useEffect, useEffectEvent, useState} from 'react'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {isAndroid} from '@/config/device'
import {useOnFocus, useOnRefocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {GET_STORE_DETAILS_API} from '@/requests/actions'
import type {StoreDetailsParams} from '@/types/routes'
import type {StoreRecord} from '@/types/store'
import {isSameStore} from '../storeStatus'

/** The store's record, fetched anew. `hasFailed` once it is clear that none is coming. */
export const useStoreDetails = ({selectedStore, selectedStoreId}: StoreDetailsParams) => {
  const [store, setStore] = useState<StoreRecord>()
  const [hasFailed, setHasFailed] = useState(!selectedStoreId)

  const {send, isBusy} = useRequest(GET_STORE_DETAILS_API, {
    select: state => state.storeDetailsReducer,
    onAnswer: ({success, data, failure}, {storeId}) => {
      if (success && isSameStore(data, {storeId})) {
        // The details answer carries no distance: keep the one from the search.
        setStore({...data, distance: selectedStore?.distance, distanceUom: selectedStore?.distanceUom})
        return
      }
      setHasFailed(true)
      if (failure) showApiErrorAlert(failure)
    },
    // Home reads its own store in the same way, as on a visit to its tab.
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

  return {store, hasFailed, fetchDetails}
}
