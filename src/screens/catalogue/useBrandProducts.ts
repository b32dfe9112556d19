/*
 * Turns a banner's ads into the products they name and ties what happens to a product back to its
 * ad. Product codes go out in a request when the page has focus, and the answer fills local state.
 * The seen and open handlers then look up the ad by product id and post an impression or a click
 * for it.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {
  type BannerEventType,
  getBannerAdPayload,
  noteAdForAnalytics,
} from '@/components/organisms/bannerAds/adExchange'
import {getNewProducts} from '@/components/organisms/productList/listItems'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useRequest} from '@/hooks/useRequest'
import {GET_BRANDED_BANNER_PRODUCT_LIST, POST_BANNER_ADS_IMPRESSION} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {ProductRecord} from '@/types/product'
import {BANNER_EVENT_TYPE, BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import RouteNames from '@/utils/routeNames'

export type ProductAds = BannerAdRecord['productAds']

/** The products of a banner's ads, reloaded each time the page gains focus. Reports each ad's impression once. */
export const useBrandProducts = (productAds: ProductAds) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [products, setProducts] = useState<ProductRecord[]>([])
  // A ref keeps the reported ids across reloads and focus changes until unmount, without causing a
  // render.
  const seenAds = useRef(new Set<string>())

  const {send, isBusy} = useRequest(GET_BRANDED_BANNER_PRODUCT_LIST, {
    select: state => state.brandedProductListReducer.brandedProductListData,
    // An empty answer leaves the products already shown in place.
    onAnswer: answered => answered && setProducts(getNewProducts(answered)),
  })
  // As an effect event it calls the latest send without being a dependency, so only focus or new
  // ads trigger a reload.
  const load = useEffectEvent((productIds: string[]) => send(productIds))
  useEffect(() => {
    // Ads without a code drop out: codes 'A', undefined and 'B' are sent as ['A', 'B'].
    if (isFocused && productAds) load(productAds.flatMap(ad => ad.productCode ?? []))
  }, [isFocused, productAds])

  // If two ads name the same product, the first one's id is used.
  const adIdOf = (product: ProductRecord) => productAds?.find(ad => ad.productCode === product.id)?.id

  const post = (id: string, eventType: BannerEventType) => {
    noteAdForAnalytics(id, BANNER_PLACEMENT.BRAND_PAGE)
    dispatch(POST_BANNER_ADS_IMPRESSION(getBannerAdPayload({id}, eventType)))
  }

  return {
    products,
    isLoading: isBusy && products.length === 0,
    onProductSeen: (product: ProductRecord) => {
      const adId = adIdOf(product)
      // An ad met while the page is out of focus isn't marked as seen, so it can still be reported
      // later.
      if (!adId || !isFocused || seenAds.current.has(adId)) return
      seenAds.current.add(adId)
      post(adId, BANNER_EVENT_TYPE.IMPRESSION)
    },
    // Clicks are posted on every press, and a product without an ad still opens.
    openProduct: (product: ProductRecord) => {
      const adId = adIdOf(product)
      if (adId) post(adId, BANNER_EVENT_TYPE.CLICK)
      navigation.navigate(RouteNames.productDetail, {productId: product.id})
    },
  }
}
