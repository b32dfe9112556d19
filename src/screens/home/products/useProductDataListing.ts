/*
 * Loads a product block in one of two ways, chosen by the screen name: by id through
 * useProductsByIds, or by UPC through an action with a callback. Both end in the same card list,
 * and loading lasts until the first answer of the chosen way.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import type {CardProduct} from '@/components/organisms/productCarousel/cardTiles'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {toCarouselTile} from '@/normalize/products'
import {GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {ProductCarouselBlock} from '@/types/content'
import {HomeBlockType} from '@/types/homeBlocks'
import {idsOf} from '../feed/blockFields'
import {useProductsByIds} from './useProductsByIds'

const screensByIds: unknown[] = [HomeBlockType.BROWSE_PAGE_BANNER, HomeBlockType.HOMEPAGE_FIRST_CAROUSAL]

/** A block's products, by id or by UPC. Reloaded on focus and for each new document; the old ones stay until then. */
export const useProductDataListing = ({
  data,
  screenName,
}: {
  data: ProductCarouselBlock
  screenName?: string
}) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isByIds = screensByIds.includes(screenName)
  const byIds = useProductsByIds(isAppZV() ? 'productList' : 'promoted')
  // Undefined means no answer yet, while an empty list means an answer without products.
  const [byUpc, setByUpc] = useState<CardProduct[]>()

  const load = useEffectEvent((productList: unknown) => {
    const codes = idsOf(productList)
    if (codes.length === 0) return
    if (isByIds) return byIds.load(codes)
    dispatch(
      GET_BARCODE_SEARCH_PRODUCT_CAROUSEL_API({
        upcs: codes,
        // An empty answer keeps the shown cards. If there were none, it stores an empty list,
        // which ends the loading state.
        callback: ({responseData}) =>
          setByUpc(shown => (responseData.length > 0 ? responseData : (shown ?? []))),
      }),
    )
  })
  useEffect(() => {
    if (isFocused) load(data.productList)
  }, [isFocused, data.productList])

  const productsData: CardProduct[] = isByIds ? byIds.products.map(toCarouselTile) : (byUpc ?? [])
  // A block without codes sends no request, so it must not count as loading or its placeholder
  // would stay.
  const hasAnswer = isByIds ? byIds.hasEnded : byUpc !== undefined
  return {productsData, isLoading: !hasAnswer && idsOf(data.productList).length > 0}
}
