/*
 * Requests the product data of the stored favourites and returns the usable products with flags
 * for loading and failure. The order is set by the ids sent; nothing is sorted afterwards.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {GET_PRODUCT_LIST} from '@/requests/actions'
import type {StoreState} from '@/slices/reducers'
import type {ProductRecord} from '@/types/product'

/** The favourites with their current product data, reloaded each time the screen gains focus. */
export const useFavoriteProducts = (favorites: ProductRecord[], isNewestFirst: boolean) => {
  const isFocused = useIsFocused()
  const [answer, setAnswer] = useState<StoreState['productListReducer']>()
  const {send, isBusy} = useRequest(GET_PRODUCT_LIST, {
    select: state => state.productListReducer,
    onAnswer: setAnswer,
  })

  // Calls the latest send without making it a dependency, so a new send function doesn't repeat
  // the request.
  const load = useEffectEvent((ids: string[]) => send({ids}))
  useEffect(() => {
    const ids = favorites.map(({id}) => id)
    // map has made a new array, so reversing in place leaves the stored list alone. An empty list
    // sends nothing.
    if (isFocused && ids.length > 0) load(isNewestFirst ? ids.reverse() : ids)
  }, [isFocused, favorites, isNewestFirst])

  // Before the first answer the state counts as loading, even if no request has started. Products
  // without an id or with a message are left out.
  return {
    products: answer?.productsData?.products?.filter(product => product?.id && !product.message) ?? [],
    isLoading: isBusy || !answer,
    hasFailed: answer?.success === false,
  }
}
