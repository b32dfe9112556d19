/*
 * Requests a product's recommendations through a Redux action and returns the list from the store.
 * The two are linked only by the slice, so the hook returns whatever the slice holds at the time.
 */
import {useEffect, useEffectEvent} from 'react'
import {isKXApp} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {GET_PRODUCT_RECOMMENDATIONS_ACTION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {getProductRecommendationSelector} from '@/slices/selectors'

/** Reloaded on focus, and when a pull to refresh starts and ends. */
export const useRecommendations = (productId: string, refreshing: boolean) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const products = useAppSelector(
    state => getProductRecommendationSelector(state).productRecommendationData?.products,
  )

  // The flag isn't part of the request; it only makes the effect run again. Product id, store id
  // and token are read when the request is sent.
  const getProductRecommendations = useEffectEvent((_refreshing: boolean) => {
    if (!productId) return
    dispatch(
      GET_PRODUCT_RECOMMENDATIONS_ACTION({
        productId,
        params: {
          ...(isKXApp() && {includeCoupons: true}),
          storeId: LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? '',
        },
        recommendationToken: LocalStorage.getItem<string>(StorageKeys.RECOMMENDATION_TOKEN) ?? undefined,
      }),
    )
  })
  useEffect(() => {
    if (isFocused) getProductRecommendations(refreshing)
  }, [isFocused, refreshing])

  // Entries without an id are dropped, and anything but an array gives an empty list. The result
  // is a new array on each render, so it doesn't suit a dependency list.
  return Array.isArray(products) ? products.filter(product => product?.id) : []
}
