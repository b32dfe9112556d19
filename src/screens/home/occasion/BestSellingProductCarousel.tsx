/*
 * Shows a carousel of the best-selling products that a content entry lists by id, with a link
 * taken from the same entry. There is one source of products per brand, and both hooks run in
 * either brand because hooks can't be called conditionally. Conditions on the brand and on the ids
 * make sure that only the matching source sends a request.
 */
import {keepPreviousData, useQuery} from '@tanstack/react-query'
import {useEffect, useEffectEvent} from 'react'
import {getProductListWithCouponsByIds} from '@/api/products'
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {KXProductCarousel} from '@/components/organisms/productCarousel/KXProductCarousel'
import {isAppZV, isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {useNavigation} from '@/hooks/useNavigation'
import {useAudience} from '@/hooks/useOnNewAudience'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {DayPartEntry} from '@/types/content'
import {linkName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {GAManager} from '@/utils/GAManager'
import {idsOf} from '../feed/blockFields'
import {knownProducts, useProductsByIds} from '../products/useProductsByIds'

const fetchWithCoupons = async (productIds: string[]) => {
  const storeId = LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? ''
  // A query may not resolve to undefined, so a missing response becomes null.
  return (await getProductListWithCouponsByIds({productIds, cid: getCidValue(), storeId})) ?? null
}

/** Kovex loads the products with their coupons, Zolvane from the plain product list. */
const useFetchBestSellingProducts = (productsIds: string[]) => {
  const hasIds = productsIds.length > 0
  // The audience and the ids are part of the key, so a change of either fetches anew. Meanwhile
  // the previous products stay on show as placeholder data, and isLoading stays false.
  const {data, error, isLoading} = useQuery({
    queryKey: [QueryKeys.BestSellingProductCarousal, useAudience(), ...productsIds],
    queryFn: () => fetchWithCoupons(productsIds),
    enabled: hasIds && isKXApp(),
    placeholderData: keepPreviousData,
  })
  useQueryErrorHandler({data, error})

  const plain = useProductsByIds('productList')
  // Called from an effect that runs only on mount, so ids that change later don't reload the plain
  // list.
  const loadPlain = useEffectEvent(() => {
    if (hasIds && isAppZV()) plain.load(productsIds)
  })
  useEffect(() => loadPlain(), [])

  // Without ids nothing is requested, and hasIds keeps the loader from waiting for an answer that
  // won't come. The query needs no such check, since isLoading is false while it is disabled.
  return isAppZV()
    ? {productList: plain.products, isLoading: hasIds && !plain.hasEnded}
    : {productList: knownProducts(data?.data?.products), isLoading}
}

const carouselType = KXProductCarouselType.BEST_SELLING_PRODUCT

const useHomeProductCarousel = (data: DayPartEntry) => {
  const navigation = useNavigation()
  const {productList, isLoading} = useFetchBestSellingProducts(idsOf(data.productList))
  // The entry itself is passed on as the target of the link, after the press has been tracked.
  const onLinkPress = () => {
    GAManager.trackLinkClick(linkName.VIEW_ALL, {event_parameter7: carouselType})
    nativeUrlNavigation(data, navigation)
  }

  return {isLoading, productList, title: data.carouselTitle, linkText: data.ctaLabel, onLinkPress}
}

export function BestSellingProductCarousel({data}: {data: DayPartEntry}) {
  const {isLoading, productList, title, linkText, onLinkPress} = useHomeProductCarousel(data)
  return (
    <LoadingPlace isLoading={isLoading}>
      <KXProductCarousel
        title={title}
        data={productList}
        linkText={linkText}
        onPressLink={onLinkPress}
        analyticsData={{carouselType, carouselName: title}}
      />
    </LoadingPlace>
  )
}
