/*
 * Finds the stores for the chooser and searches again whenever the filters change or the screen
 * regains focus. Typed text is searched at once; without it the device position is used, or a zip
 * code taken from the current store if there is no position. The payload then goes to one of two
 * requests, for the cart or for a product, and both write their result to the same state.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {isEcommerceEnabled} from '@/config/switches'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {storesOf} from '@/normalize/stores'
import type {Position} from '@/platform/location'
import {GET_ECOMM_STORE_LIST_ACTION} from '@/requests/actions'
import type {ChooseAStoreParams} from '@/types/routes'
import type {StoreRecord} from '@/types/store'
import {getStorePayload} from '@/utils/stores'
import {emptySearch, useStoreSearch} from '../useStoreSearch'
import {fetchUsersCurrentLocation, fetchZipCode} from '../whereToSearch'

export type StoreFilters = {
  filterOnStoreBopis: boolean
  filterOnInStock: boolean
  /** A value of `distanceDataList`, or empty. */
  distance: string
  searchText: string
}

const noFilters: StoreFilters = {
  filterOnStoreBopis: false,
  filterOnInStock: false,
  distance: '',
  searchText: '',
}

const getEcommStorePayload = (
  {isCartScreen, productId, currentStore}: ChooseAStoreParams,
  {filterOnStoreBopis, filterOnInStock, distance}: StoreFilters,
) => {
  // '10Miles' becomes '10', and an empty distance stays empty.
  const search = {...emptySearch, searchRadius: distance.replace('Miles', '')}
  if (isCartScreen) return {...search, filterOnStoreBopis}
  // With e-commerce off the spread of `false` adds nothing, so the pickup filter isn't passed on
  // from here.
  return {
    storeId: currentStore?.storeId ?? '',
    ...search,
    ...(isEcommerceEnabled() && {filterOnStoreBopis}),
    filterOnInStock,
    productId,
  }
}

/** The stores to choose from, for the cart or with a product's stock. `stores` is undefined if there are none. */
export const useStoresToChoose = (params: ChooseAStoreParams) => {
  const isFocused = useIsFocused()
  const [filters, setFilters] = useState(noFilters)
  const [stores, setStores] = useState<StoreRecord[]>()
  // Starts as true so that the list counts as searching before the first request is sent.
  const [isLocating, setIsLocating] = useState(true)
  // Also the sign that a position was missing before. If it stays empty, the next search without
  // text waits for the position again.
  const fallbackZipCode = useRef('')
  /** Set by "Use my location" and by clearing the text, until the search has started. */
  const isLocationAsked = useRef(false)

  const forCart = useStoreSearch({
    onFound: found => setStores(found.length > 0 ? found : undefined),
    onFailed: () => setStores(undefined),
  })
  const forProduct = useRequest(GET_ECOMM_STORE_LIST_ACTION, {
    select: state => state.ecommStoreListReducer.ecommStoreListData?.stores,
    onAnswer: found => setStores(found && storesOf(found)),
  })

  const getEcommStoreData = (position?: Position) => {
    const request = getStorePayload(
      getEcommStorePayload(params, filters),
      Boolean(position),
      position,
      filters.searchText,
      fallbackZipCode.current,
    )
    setIsLocating(false)
    if (params.isCartScreen) forCart.search(request)
    else forProduct.send(request)
  }

  // Suppose the first search finds no position and falls back to a zip code. The next filter
  // change searches with that zip code at once and asks for the position in the background; if one
  // arrives, a second search follows with it.
  const findStores = useEffectEvent(({searchText}: StoreFilters) => {
    // If the position wasn't available before, the search doesn't wait for it again.
    if (searchText || fallbackZipCode.current) getEcommStoreData()
    else setIsLocating(true)
    if (searchText) return

    let isWanted = true
    // Read and cleared together, so one request by the shopper counts for one search.
    const isAsked = isLocationAsked.current
    isLocationAsked.current = false
    fetchUsersCurrentLocation({isAsked}).then(({position}) => {
      // A late position must not start a search for filters that have since changed or a screen
      // that has lost focus.
      if (!isWanted || (!position && fallbackZipCode.current)) return
      if (!position) fallbackZipCode.current = fetchZipCode(params.currentStore)
      getEcommStoreData(position)
    })
    return () => {
      isWanted = false
    }
  })
  useEffect(() => (isFocused ? findStores(filters) : undefined), [isFocused, filters])

  return {
    stores,
    filters,
    isSearching: isLocating || forCart.isSearching || forProduct.isBusy,
    /** Each call starts a new search, even if nothing changes. */
    changeFilters: (change: Partial<StoreFilters>) => {
      // Must be set before the filters, whose change starts the search that reads it. A change
      // without `searchText` compares undefined with '' and gives false.
      isLocationAsked.current = change.searchText === ''
      setFilters(current => ({...current, ...change}))
    },
  }
}
