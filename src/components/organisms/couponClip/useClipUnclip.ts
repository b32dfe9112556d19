/*
 * Takes a press on a clip button through a chain of checks to the CLIP_COUPON request. A guest
 * goes to the login page and a user without a phone number gets the profile prompt. Otherwise the
 * attempt is reported, an unclip has to be confirmed in an alert, and `send` dispatches the
 * request. Coupon state is read from the store at call time, so the hook doesn't subscribe its
 * caller to it.
 */
import {useStore} from 'react-redux'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {STATUS_CODE} from '@/network/statusCodes'
import {CLIP_COUPON} from '@/requests/actions'
import type {StoreState} from '@/slices/reducers'
import type {CouponRecord} from '@/types/coupon'
import {showTwoHorizontalButtonAlert} from '@/utils/alerts'
import {eventName} from '@/utils/analyticsNames'
import {NAN} from '@/utils/constants/analytics'
import {CLIP, UNCLIP} from '@/utils/constants/coupons'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {useUIElements} from '../uiElements'
import {badgeNameOf} from './couponRules'
import {showIncompleteProfilePrompt} from './showIncompleteProfilePrompt'

type ClipPress = {
  coupon?: CouponRecord
  couponIndex?: number
  /** The cached list in which the coupon's state is updated too. An empty string for none. */
  couponListType?: string
  /** True if the press unclips the coupon. */
  isClipped?: boolean
  /**
   * Decides whether the attempt event carries `GAManager.couponView` or NAN.
   */
  isCouponList?: boolean
  sourceName?: string
}

const reportAttempt = (coupon: CouponRecord, {isClipped, isCouponList, sourceName}: ClipPress) => {
  GAManager.productName = coupon.brand ?? ''
  GAManager.couponId = String(coupon.id)
  // An empty category list joins to an empty string, which `??` would keep, so `||` is used to get
  // NAN. For cid 7 and coupon 42, parameter 22 is the action followed by _7_42.
  GAManager.couponClipUnclip(isClipped ? eventName.COUPON_UNCLIP_ATTEMPT : eventName.COUPON_CLIP_ATTEMPT, {
    ...(isClipped ? {metric1: 1} : {coupon_clipped: true}),
    event_parameter4: badgeNameOf(coupon),
    event_parameter6: coupon.categories?.join(',') || NAN,
    event_parameter7: sourceName ?? NAN,
    event_parameter8: isCouponList ? GAManager.couponView : NAN,
    event_parameter22: `${isClipped ? UNCLIP : CLIP}_${readProfile()?.cid}_${coupon.id}`,
  })
}

/**
 * Nothing is dispatched here: `onUnclip` is handed to the alert as a callback.
 */
const confirmUnclip = (onUnclip: () => void) =>
  showTwoHorizontalButtonAlert(
    getLocalizedString('couponInfo.unclip'),
    getLocalizedString('couponInfo.unclipMessage'),
    getLocalizedString('deleteAccount.cancel'),
    getLocalizedString('couponInfo.unclipCoupon'),
    onUnclip,
    () => GAManager.couponClipUnclip(eventName.COUPON_UNCLIP_CANCEL),
    false,
  )

/** Handles every clip and unclip in the app. */
export const useClipUnclip = () => {
  const store = useStore<StoreState>()
  const navigation = useNavigation()
  const {showCustomError} = useUIElements()

  const isPending = ({id}: CouponRecord) =>
    store.getState().couponsReducer.pendingClipIds.includes(String(id))

  const send = (coupon: CouponRecord, press: ClipPress) => {
    // Checked again, because an unclip arrives from the alert's callback, and the coupon may have
    // become pending since the press.
    if (isPending(coupon)) return
    // The service rejects a clip without the token, so the error is shown at once.
    if (!coupon.selectionToken) return showCustomError(true, STATUS_CODE.GONE)
    // Otherwise the error toast of the previous attempt would stay open above the clipped coupon.
    showCustomError(false)
    // The request's `coupon` field carries this whole list. If the list is empty, it carries the
    // pressed coupon instead, never an empty array.
    const {coupons} = store.getState().couponsReducer
    store.dispatch(
      CLIP_COUPON({
        id: String(coupon.id),
        offerValue: coupon.offerValue ?? 0,
        selectionToken: coupon.selectionToken,
        actionType: press.isClipped ? UNCLIP : CLIP,
        couponIndex: press.couponIndex ?? 0,
        couponListType: press.couponListType,
        isCouponList: press.isCouponList,
        expiringSoonBadge: badgeNameOf(coupon),
        sourceName: press.sourceName,
        couponCategories: coupon.categories,
        coupon: coupons.length > 0 ? coupons : coupon,
      }),
    )
  }

  // The order of the branches matters: a guest is sent to login before the profile is looked at. A
  // press without a coupon id, or on a pending coupon, ends silently.
  const handleClipUnclipAction = (press: ClipPress) => {
    const {coupon} = press
    if (!isUserAlreadyLoggedIn()) {
      const label = getLocalizedString('availableCoupons.logInToClipCouponButton')
      GAManager.trackButtonClick(label, {event_parameter7: press.sourceName})
      navigation.navigate(RouteNames.login)
    } else if (!readProfile()?.phoneNumber) {
      showIncompleteProfilePrompt(navigation)
    } else if (coupon?.id && !isPending(coupon)) {
      // Reported before the confirmation, so an unclip that is cancelled afterwards still counts
      // as an attempt.
      reportAttempt(coupon, press)
      if (press.isClipped) confirmUnclip(() => send(coupon, press))
      else send(coupon, press)
    }
  }

  return {handleClipUnclipAction}
}
