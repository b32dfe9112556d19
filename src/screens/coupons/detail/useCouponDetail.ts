/*
 * Loads a coupon on each focus and, once it has arrived, asks for its qualifying products and for
 * related coupons. The answer takes two paths: onCoupon receives the record, and onAnswer the
 * error code. The ref hasCoupon links them and decides whether the lists of an earlier visit may
 * still be shown.
 */
import {useRef, useState} from 'react'
import {useStore} from 'react-redux'
import {analyticsItemOf, badgeNameOf} from '@/components/organisms/couponClip/couponRules'
import {useOnClipResult} from '@/components/organisms/couponClip/useOnClipResult'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useRequest} from '@/hooks/useRequest'
import {reportScreen} from '@/hooks/useScreenView'
import {CouponListType} from '@/localStorage/constants'
import type {CouponResult} from '@/normalize/coupons'
import {GET_COUPON_DETAIL, GET_QUALIFYING_PRODUCTS} from '@/requests/actions'
import {readShopperToken} from '@/requests/shopperToken'
import {resetError} from '@/slices/error'
import type {StoreState} from '@/slices/reducers'
import type {CouponListResponse, CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'

/**
 * An error that another screen has filed counts as 0, and so does one without a code.
 */
const selectOwnErrorCode = ({errorReducer}: StoreState) =>
  errorReducer.screenName === 'couponDetail' ? (errorReducer.errorCode ?? 0) : 0

const reportView = (coupon: CouponRecord) =>
  GAManager.trackEvent(eventName.VIEW_ITEM, {
    items: [
      {
        ...analyticsItemOf(coupon),
        item_category: coupon.categories?.[0] ?? [],
        event_parameter4: badgeNameOf(coupon),
      },
    ],
  })

/** The coupon, reloaded each time the screen gains focus, and then its products and related coupons. */
export const useCouponDetail = (couponId?: string) => {
  const store = useStore<StoreState>()
  const navigation = useNavigation()
  const [couponDetail, setCouponDetail] = useState<CouponRecord>()
  const [errorCode, setErrorCode] = useState<number>()
  const [qualifyingProducts, setQualifyingProducts] = useState<ProductRecord[]>([])
  const related = useCouponList()
  // A ref, because onAnswer has to read what onCoupon found without waiting for a render.
  const hasCoupon = useRef(false)
  const [isRefused, setIsRefused] = useState(false)
  const detail = useRequest(GET_COUPON_DETAIL, {
    select: selectOwnErrorCode,
    onAnswer: code => {
      setErrorCode(code)
      setIsRefused(!hasCoupon.current)
    },
  })
  const products = useRequest(GET_QUALIFYING_PRODUCTS, {
    select: state => state.couponsReducer.qualifyingProducts,
    onAnswer: setQualifyingProducts,
  })

  const showCoupon = (coupon: CouponRecord) => {
    reportScreen(screenName.COUPON_DETAILS)
    reportView(coupon)
    products.send({id: coupon.id, offerGroup: coupon.offerGroup})
  }

  const onCoupon = ({responseData}: CouponResult<CouponListResponse>) => {
    const coupon = responseData.coupons?.[0]
    // An answer with an empty list leaves this false and clears the coupon, so the page counts as
    // unanswered if there is no error code.
    hasCoupon.current = coupon !== undefined
    setCouponDetail(coupon)
    // The requests below would cancel those of the screen that has focus now.
    if (!coupon || !navigation.isFocused()) return
    const category = coupon.categories?.join(',')
    if (category) {
      const request = {
        showRelated: true,
        category,
        size: 5,
        couponListType: CouponListType.RELATED_COUPONS_LIST,
      }
      // Related coupons of an earlier load must not stay beside this one when the request fails.
      related.load(request, {keepOnFailure: false})
    }
    showCoupon(coupon)
  }

  const fetchCoupon = async (id: string) => {
    // Reset for each request, so that a reload ending in a 410 counts as refused even though the
    // last one brought a coupon.
    hasCoupon.current = false
    const shopperToken = (await readShopperToken()) ?? ''
    // Only this screen's own error is cleared. Left in place, an old 503 could pass for the answer
    // to the new request.
    if (selectOwnErrorCode(store.getState())) store.dispatch(resetError())
    detail.send({couponId: id, shopperToken, callback: onCoupon})
  }

  useOnFocus(() => {
    reportScreen(screenName.COUPON_DETAILS)
    if (couponId) fetchCoupon(couponId)
  })

  // Clipping the coupon changes the prices of its products.
  useOnClipResult(clip => {
    // The clip carries its id as a string, hence the conversion. The view is reported again and
    // the products are reloaded, but the related coupons stay.
    if (couponDetail && clip.couponId === String(couponDetail.id) && navigation.isFocused())
      showCoupon(couponDetail)
  })

  // The coupon itself is taken out of the related ones, so five requested may leave four.
  return {
    couponDetail,
    errorCode: errorCode ?? 0,
    /** The request has ended with neither a coupon nor an error status. */
    isUnanswered: errorCode === 0 && !couponDetail && !detail.isBusy,
    retry: () => couponId && fetchCoupon(couponId),
    cdpLoading: detail.isBusy,
    // If the coupon can't be loaded, the products and coupons from an earlier visit are hidden too.
    qualifyingProducts: isRefused ? [] : qualifyingProducts,
    relatedCoupons: isRefused ? [] : related.entries.filter(({id}) => id !== couponDetail?.id),
  }
}
