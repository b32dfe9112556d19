import type {ApiCallResult} from '@/network/AppRepository'
import type {StoreRecord} from '@/types/store'
import {
  failed,
  firstErrorMessageOf,
  isSuccess,
  type NormalizedResult,
  normalizeRecordResponse,
  refusalMessageOf,
  succeeded,
} from './result'

export type StoreList = {stores?: StoreRecord[]}

export type StoreSearchResult = {
  isSuccess: boolean
  responseData: StoreRecord[]
  errorMessage?: string
  statusCode?: number
  screenName: string
}

/** The entries of a list that have a store id or number. */
export const storesOf = (list: unknown): StoreRecord[] =>
  Array.isArray(list) ? list.filter(entry => entry?.storeId || entry?.storeNumber) : []

export const normalizePreferredStoreResponse = (
  answer: ApiCallResult<{message?: string}>,
): NormalizedResult<string | undefined> =>
  isSuccess(answer) ? succeeded(answer.data.message) : failed(refusalMessageOf(answer))

export const normalizeStoreDetailsResponse = (answer: ApiCallResult<StoreRecord>) =>
  normalizeRecordResponse(answer)

export const normalizeEcommStoreListResponse = (answer: ApiCallResult<StoreList>) =>
  normalizeRecordResponse(answer)

/** No alert: the store finder shows its own error view. A response without a list is a failure, not "no stores". */
export const normalizeStoreSearchResponse = (answer: ApiCallResult<StoreList>): StoreSearchResult => {
  const stores = isSuccess(answer) ? answer.data.stores : undefined
  const hasList = Array.isArray(stores)
  return {
    isSuccess: hasList,
    responseData: storesOf(stores),
    errorMessage: hasList ? '' : firstErrorMessageOf(answer),
    statusCode: answer?.status,
    screenName: 'storeFinder',
  }
}
