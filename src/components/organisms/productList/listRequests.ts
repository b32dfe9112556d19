import type {Action, Store} from '@reduxjs/toolkit'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore} from '@/localStorage/profile'
import {getSessionNumber} from '@/localStorage/session'
import {uuid} from '@/platform/crypto'
import {GET_BANNER_ADS, GET_SEARCH_PLP_DATA_API, GET_SPONSORED_PRODUCT_ACTION} from '@/requests/actions'
import {whenRequestEnds} from '@/requests/requestEnds'
import type {StoreState} from '@/slices/reducers'
import {getSponsoredSelector} from '@/slices/selectors'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {SearchPlpPayload} from '@/types/product'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {SEARCH_PLP_PAGE_SIZE} from '@/utils/constants/catalogue'
import {getSortOption} from '@/utils/sortOptions'
import {getBannerAdRequest, hasBannerAds} from '../bannerAds/adExchange'
import {readFilterUrl} from './filterRules'
import {getNewProducts} from './listItems'

/** What a list holds: a category, a search or a brand. */
export type ListQuery = Pick<SearchPlpPayload, 'dimension' | 'keyword' | 'brand'>

/** What the shopper has chosen on a list. */
export type ListChoice = {sortLabel: string; filterUrl: string}

/** The search term or category whose sponsored products a list shows. */
export type Sponsorship = {keyword?: string; title?: string}

const MOST_BANNERS = 7

export const toPayload = (
  query: ListQuery,
  {sortLabel, filterUrl}: ListChoice,
  page = 1,
  pageSize = SEARCH_PLP_PAGE_SIZE,
): SearchPlpPayload => {
  const filter = readFilterUrl(filterUrl)
  return {
    page,
    pageSize,
    sortBy: getSortOption(sortLabel),
    // An option's URL doesn't contain the brand, so a brand's list adds its own.
    ...(filter ? {...filter, ...(query.brand && {brand: query.brand})} : query),
    storeId: readPreferredStore()?.storeId ?? '',
  }
}

/** Resolves with the state at the end of this request. Undefined if it was cancelled or the session has ended. */
const ask = (store: Store<StoreState>, request: Action) =>
  new Promise<StoreState | undefined>(resolve => {
    const session = getSessionNumber()
    whenRequestEnds(
      ended => ended === request,
      (_, isCancelled) =>
        resolve(isCancelled || session !== getSessionNumber() ? undefined : store.getState()),
    )
    store.dispatch(request)
  })

export const askProducts = async (store: Store<StoreState>, payload: SearchPlpPayload) =>
  (await ask(store, GET_SEARCH_PLP_DATA_API(payload)))?.searchPlpReducer

/** Resolves with an empty list on failure. */
export const askSponsored = async (
  store: Store<StoreState>,
  {keyword = '', title = ''}: Sponsorship = {},
) => {
  if (!isKXApp() || !(keyword || title)) return []
  const request = GET_SPONSORED_PRODUCT_ACTION({
    sessionId: uuid(),
    placement: keyword ? BANNER_PLACEMENT.SEARCH : BANNER_PLACEMENT.CATEGORY,
    searchTerm: keyword.replaceAll('&', 'and'),
    categoryName: title.replaceAll('&', 'and'),
    storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? '',
    cid: getCidValue(),
  })
  const state = await ask(store, request)
  const products = state && getSponsoredSelector(state).sponsoredData
  return Array.isArray(products) ? getNewProducts(products) : []
}

/** The banners for one page of products. */
export const askBanners = async (store: Store<StoreState>) => {
  if (!hasBannerAds()) return []
  let banners: BannerAdRecord[] = []
  await ask(
    store,
    GET_BANNER_ADS({
      ...getBannerAdRequest({
        placement: BANNER_PLACEMENT.PRODUCT_PAGE,
        bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: MOST_BANNERS}],
      }),
      callback: ({responseData}) => {
        banners = responseData?.[0]?.banners?.filter(banner => banner?.id) ?? []
      },
    }),
  )
  return banners
}
