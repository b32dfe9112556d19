/*
 * Connects a listed coupon to the shared clip state and the clip action, and notes for analytics
 * which kind of list the press came from.
 */
import {NavigationRouteContext} from '@react-navigation/native'
import {use} from 'react'
import type {CouponRecord} from '@/types/coupon'
import {eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {useClipUnclip} from './useClipUnclip'
import {useCouponState} from './useCouponState'

export type ListedCoupon = {
  couponDetail: CouponRecord
  couponIndex?: number
  couponListType?: string
  /** The row has the style of the coupon programme. */
  tavloCoupon?: boolean
}

export const useClipButton = ({couponDetail, couponIndex, couponListType, tavloCoupon}: ListedCoupon) => {
  // Reading the context directly gives undefined outside a screen, where `useRoute` would throw.
  const params: {isGlobalSearch?: boolean} | undefined = use(NavigationRouteContext)?.params
  const {handleClipUnclipAction} = useClipUnclip()
  const {isSignedIn, isClipped, isPending} = useCouponState(couponDetail.id, couponDetail.state)

  const onPressClipCoupon = () => {
    const listSource = tavloCoupon ? eventValues.PROMO_TAVLO_COUPON : eventValues.CLP
    // Set before the action starts, so that its events can use it. A global search wins over the
    // style of the row.
    GAManager.couponSource = params?.isGlobalSearch ? eventValues.SEARCH_RESULT : listSource
    handleClipUnclipAction({coupon: couponDetail, couponIndex, couponListType, isClipped, isCouponList: true})
  }

  return {isSignedIn, isClipped, isPending, onPressClipCoupon}
}
