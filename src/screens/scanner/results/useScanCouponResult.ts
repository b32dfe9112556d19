import {useQuery} from '@tanstack/react-query'
import {getCoupons} from '../../../api/coupons'
import {isKXApp} from '../../../config/brand'
import {getCidValue} from '../../../config/configuration'
import {useOnFocus} from '../../../hooks/useFocus'
import {useNavigation} from '../../../hooks/useNavigation'
import {CouponListType} from '../../../localStorage/constants'
import {normalizeCouponsResponse} from '../../../normalize/coupons'
import {GET_QUALIFYING_PRODUCTS} from '../../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../../slices/hooks'
import type {CouponRecord} from '../../../types/coupon'
import {eventValues, linkName} from '../../../utils/analyticsNames'
import {RELATED_COUPONS} from '../../../utils/constants/coupons'
import {QueryKeys} from '../../../utils/constants/queryKeys'
import {GAManager} from '../../../utils/GAManager'
import RouteNames from '../../../utils/routeNames'

const MOST_SHOWN = 5

const getRelatedCoupons = async (category?: string) =>
  normalizeCouponsResponse(await getCoupons({category, size: MOST_SHOWN})).responseData.coupons ?? []

/** The products that a scanned coupon covers, and the coupons of its categories. */
export const useScanCouponResult = ({couponDetail}: {couponDetail: CouponRecord}) => {
  const {id, offerGroup} = couponDetail
  const category = couponDetail.categories?.join(',') || undefined
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const qualifyingProducts = useAppSelector(state => state.couponsReducer.qualifyingProducts)
  const qualifyingProductsLoading = useAppSelector(state => state.couponsReducer.loading)

  // The page of a related coupon puts its own products into the same slice.
  useOnFocus(() => {
    dispatch(
      GET_QUALIFYING_PRODUCTS({cid: getCidValue(), id, offerGroup, ...(isKXApp() && {includeCoupons: true})}),
    )
  })

  const related = useQuery({
    queryKey: [QueryKeys.RelatedCoupons, couponDetail],
    queryFn: () => getRelatedCoupons(category),
  })

  return {
    qualifyingProducts: qualifyingProducts.slice(0, MOST_SHOWN),
    qualifyingProductsLoading,
    onShowAllQualifyingProducts: () => {
      GAManager.trackLinkClick(linkName.SHOW_ALL, {event_parameter2: eventValues.QUALIFYING_PRODUCTS})
      navigation.navigate(RouteNames.productList, {showQualifyingProducts: true})
    },
    relatedCoupons: related.data,
    relatedCouponsLoading: related.isLoading,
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
