/*
 * Requests coupons and recommendations for a scanned product and returns both lists. On focus it
 * asks for whichever list is still empty, and when the audience changes it asks for both again.
 * Coupons are requested only in the KX app and recommendations only for products with `fromOcc`,
 * so a list can rightly stay empty.
 */
import {useState} from 'react'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {getNewProducts} from '@/components/organisms/productList/listItems'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useRequest} from '@/hooks/useRequest'
import {CouponListType, StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {GET_PRODUCT_RECOMMENDATIONS_ACTION} from '@/requests/actions'
import type {CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {isBannerAd} from '@/utils/couponStorage'
import type {ScannedProductRecord} from '../productRecord'

/** The coupons and recommendations for one scanned product. Ignores responses for other products. */
export const useProductOffers = ({id, upc, fromOcc}: ScannedProductRecord) => {
  const {entries, load} = useCouponList()
  const [recommended, setRecommended] = useState<ProductRecord[]>([])

  // An answer without products becomes an empty list, which also makes the next focus ask again.
  const {send} = useRequest(GET_PRODUCT_RECOMMENDATIONS_ACTION, {
    select: state => state.productRecommendationsReducer.productRecommendationData?.products,
    onAnswer: products => setRecommended(getNewProducts(products ?? [])),
  })

  const askForCoupons = () => {
    if (isKXApp()) load({upcs: upc, couponListType: CouponListType.COUPONS_BY_UPC_LIST})
  }
  const askForRecommended = () => {
    if (!fromOcc) return
    send({
      productId: id,
      recommendationToken: LocalStorage.getItem<string>(StorageKeys.RECOMMENDATION_TOKEN) ?? undefined,
      params: {cid: getCidValue(), ...(isKXApp() && {includeCoupons: true})},
    })
  }

  // A page opened before the responses may cancel both requests, so missing data is requested again on return.
  useOnFocus(() => {
    // This checks the raw entries, banner ads included. If only a banner arrived, the returned
    // `coupons` is empty but no new request is made.
    if (entries.length === 0) askForCoupons()
    if (recommended.length === 0) askForRecommended()
  })
  // There is no emptiness check here, because lists loaded for the previous audience have to be
  // replaced too.
  useOnNewAudience(() => {
    askForCoupons()
    askForRecommended()
  })

  return {coupons: entries.filter((entry): entry is CouponRecord => !isBannerAd(entry)), recommended}
}
