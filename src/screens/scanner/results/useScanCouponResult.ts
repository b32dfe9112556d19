/*
 * Supplies the data and link handlers for the result of a scanned coupon. Qualifying products are
 * requested through the store on each focus and copied into local state when answered, while
 * related coupons come from a React Query query. Both are requested again when needed: products on
 * return to the screen, related coupons on a new audience.
 */
import {useQuery} from '@tanstack/react-query'
import {useState} from 'react'
import {getCoupons} from '@/api/coupons'
import {isKXApp} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useRequest} from '@/hooks/useRequest'
import {CouponListType} from '@/localStorage/constants'
import {normalizeCouponsResponse} from '@/normalize/coupons'
import {GET_QUALIFYING_PRODUCTS} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {eventValues, linkName} from '@/utils/analyticsNames'
import {RELATED_COUPONS} from '@/utils/constants/coupons'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/**
 * Limits the two lists differently: related coupons by the requested size, products by cutting the
 * answer. If 12 products arrive, the first 5 are shown.
 */
const MOST_SHOWN = 5

const getRelatedCoupons = async (category?: string) =>
  normalizeCouponsResponse(await getCoupons({category, size: MOST_SHOWN})).responseData.coupons ?? []

/** The products that a scanned coupon covers, and the coupons of its categories. */
export const useScanCouponResult = ({couponDetail}: {couponDetail: CouponRecord}) => {
  const {id, offerGroup} = couponDetail
  // `['a', 'b']` becomes `'a,b'`. An empty list joins to an empty string, which `||` turns into
  // undefined, the same as having no categories.
  const category = couponDetail.categories?.join(',') || undefined
  const navigation = useNavigation()
  const [qualifyingProducts, setQualifyingProducts] = useState<ProductRecord[]>([])
  // This flag belongs to the whole coupons slice, so it is combined with this request's own
  // `isBusy`, and the loader stays until both are false.
  const isAnyLoading = useAppSelector(state => state.couponsReducer.loading)
  const {send, isBusy} = useRequest(GET_QUALIFYING_PRODUCTS, {
    select: state => state.couponsReducer.qualifyingProducts,
    onAnswer: setQualifyingProducts,
  })

  // A page opened before the response may cancel the request, so it is sent again on return.
  useOnFocus(() => send({cid: getCidValue(), id, offerGroup, ...(isKXApp() && {includeCoupons: true})}))

  // `category` is derived from `couponDetail`, so having the coupon in the key also covers the
  // category that `queryFn` captures.
  const related = useQuery({
    queryKey: [QueryKeys.RelatedCoupons, couponDetail],
    queryFn: () => getRelatedCoupons(category),
  })
  // The audience isn't part of the query key, so a change has to refetch explicitly. `isLoading`
  // covers only a first load without data, so the old coupons stay visible meanwhile.
  useOnNewAudience(() => void related.refetch())

  return {
    qualifyingProducts: qualifyingProducts.slice(0, MOST_SHOWN),
    qualifyingProductsLoading: isAnyLoading || isBusy,
    // Passes the coupon's `id` and `offerGroup` rather than the products, so the list screen isn't
    // bound to the few shown here.
    onShowAllQualifyingProducts: () => {
      GAManager.trackLinkClick(linkName.SHOW_ALL, {event_parameter2: eventValues.QUALIFYING_PRODUCTS})
      navigation.navigate(RouteNames.productList, {showQualifyingProducts: true, coupon: {id, offerGroup}})
    },
    relatedCoupons: related.data,
    relatedCouponsLoading: related.isLoading,
    // Hands over the same joined category string that the related coupons were requested with, so
    // both refer to the same categories.
    onClickCouponListLink: () => {
      GAManager.trackLinkClick(linkName.SHOW_ALL, {event_parameter2: RELATED_COUPONS})
      navigation.push(RouteNames.couponCategoryListScreen, {
        category: {id: RELATED_COUPONS},
        couponCategories: category,
        parentCouponId: id,
        couponListType: CouponListType.RELATED_COUPONS_LIST,
      })
    },
  }
}
