/*
 * Searches for stores and reads the details of one store. Both searches post the whole search
 * object as the body and return a record with a `stores` list, which may be missing. The details
 * have a repository with a stricter check.
 */
import {GET_ECOMM_STORE_LIST, STORE_DETAILS_API, STORE_SEARCH_API} from '@/config/urls'
import {AppRepository} from '@/network/AppRepository'
import {isRecordWith} from '@/network/bodies'
import type {StoreRecord} from '@/types/store'
import {reportStorePassedOn} from './storePassedOn'

const repository = new AppRepository()
// The details replace the stored store, so a response with only an id must not be accepted.
const details = new AppRepository(isRecordWith('name', 'storeNumber'))

export type StoreSearchRequest = {
  latitude?: number | string
  longitude?: number | string
  searchValue?: string
  searchRadius?: number | string
  storeId?: string
  filterOnStoreBopis?: boolean
  filterOnInStock?: boolean
  productId?: string
}

type StoresResponse = {stores?: StoreRecord[]}

export const searchStores = async (search: StoreSearchRequest) =>
  repository.postRequest<StoresResponse>(STORE_SEARCH_API, search)

export const getStoreDetails = async (storeId?: string) => {
  // A missing id is reported as an empty string.
  reportStorePassedOn('getStoreDetails', storeId)
  return details.getResponse<StoreRecord>(STORE_DETAILS_API(storeId))
}

/**
 * Unlike in `searchStores`, the URL also depends on the search, so the criteria are used twice.
 */
export const getEcommStoreList = async (search: StoreSearchRequest) =>
  repository.postRequest<StoresResponse>(GET_ECOMM_STORE_LIST(search), search)
