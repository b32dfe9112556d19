/*
 * Searches for stores, loads one store's details or the online shop's store list, and saves the
 * shopper's preferred store. The plain request-and-store cases are described by a record of
 * functions; the two that also serve a callback are written out as generators. Callbacks come from
 * the action's payload and are optional.
 */
import {call, put} from 'redux-saga/effects'
import {makeMyStore} from '@/api/profile'
import {getEcommStoreList, getStoreDetails, searchStores} from '@/api/stores'
import {
  normalizeEcommStoreListResponse,
  normalizePreferredStoreResponse,
  normalizeStoreDetailsResponse,
  normalizeStoreSearchResponse,
} from '@/normalize/stores'
import {
  ecommStoreListAPICall,
  ecommStoreListAPIFailure,
  ecommStoreListAPISuccess,
} from '@/slices/ecommStoreList'
import {setError} from '@/slices/error'
import {getStoresAPICall, getStoresAPIFailure} from '@/slices/getStores'
import {preferredStoreAPIFailure, preferredStoreAPISuccess} from '@/slices/preferredStore'
import {storeDetailsAPIFailure, storeDetailsAPISuccess} from '@/slices/storeDetails'
import type {GET_STORE_DETAILS_API, GET_STORES} from './actions'
import {recordWorkflow, workflow} from './workflow'

export const setPreferredStore = recordWorkflow({
  api: makeMyStore,
  normalize: normalizePreferredStoreResponse,
  success: preferredStoreAPISuccess,
  failure: preferredStoreAPIFailure,
})

/** The stores go to the callback. A failure goes to the error slice, which the store finder reads. */
export const getStores = workflow(
  (error, {payload}) => {
    // The callback receives either a normalized result or the error itself, so it has to tell the
    // two apart.
    payload.callback?.(error)
    return getStoresAPIFailure({errorMessage: error.message})
  },
  function* ({payload}: ReturnType<typeof GET_STORES>) {
    yield put(getStoresAPICall())
    const result = normalizeStoreSearchResponse(yield call(searchStores, payload))
    if (!payload.callback) return
    if (result.isSuccess) yield call(payload.callback, result)
    else yield put(setError(result))
  },
)

export const fetchStoreDetails = workflow(
  () => storeDetailsAPIFailure({}),
  function* ({payload}: ReturnType<typeof GET_STORE_DETAILS_API>) {
    const result = normalizeStoreDetailsResponse(yield call(getStoreDetails, payload.storeId))
    // The slice is updated before the callback runs, so a callback that reads the store finds the
    // new details there. After a refusal the callback isn't called, and the slice alone holds the
    // reason.
    yield put(result.isSuccess ? storeDetailsAPISuccess(result) : storeDetailsAPIFailure(result))
    if (result.isSuccess && payload.callback) yield call(payload.callback, result.apiResponse)
  },
)

export const getEcommStoreListData = recordWorkflow({
  start: ecommStoreListAPICall,
  api: getEcommStoreList,
  normalize: normalizeEcommStoreListResponse,
  success: ecommStoreListAPISuccess,
  // Drops whatever it is given, so this failure carries no details.
  failure: () => ecommStoreListAPIFailure(),
})
