/*
 * Reports the outcome of clipping or unclipping a coupon to analytics. A successful clip goes to
 * three receivers, while a successful unclip and a failure go to GAManager only. The stored
 * profile is read at the time of the report.
 */
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import type {ClipFailurePayload, ClipSuccessPayload} from '@/slices/couponsClipReducers'
import {eventName} from '@/utils/analyticsNames'
import {NAN} from '@/utils/constants/analytics'
import {CLIP} from '@/utils/constants/coupons'
import {customerTags} from '@/utils/customerTags'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'

export const reportClipSuccess = (clip: ClipSuccessPayload) => {
  // Shared by both kinds of success. The categories use || because joining an empty list gives an
  // empty string, which ?? would let through. The last parameter joins the action type, the cid
  // and the coupon: cid 12 and coupon 7 end in _12_7.
  const params = {
    event_parameter8: clip.isCouponList ? GAManager.couponView : NAN,
    event_parameter4: clip.expiringSoonBadge,
    event_parameter3: GAManager.couponSource,
    event_parameter7: clip.sourceName ?? NAN,
    event_parameter6: clip.couponCategories?.join(',') || NAN,
    event_parameter22: `${clip.actionType}_${readProfile()?.cid}_${clip.clippedCoupon}`,
  }
  if (clip.actionType === CLIP) {
    sendEventToEpsilon(EpsilonEvents.CoupClip, {couponId: clip.clippedCoupon})
    GAManager.couponClipUnclip(eventName.COUPON_CLIP_SUCCESS, {...params, coupon_clipped_success: true})
    tagManager.trackEvent(eventName.COUPON_CLIP_SUCCESS, {
      coupon_id: clip.clippedCoupon,
      ...customerTags(readProfile()),
    })
  } else {
    GAManager.couponClipUnclip(eventName.COUPON_UNCLIP_SUCCESS, {...params, metric2: 1})
  }
}

export const reportClipFailure = (clip: ClipFailurePayload) => {
  // Without an action type the failure would be counted as a failed unclip below.
  if (!clip.actionType) return
  GAManager.couponClipUnclip(
    clip.actionType === CLIP ? eventName.COUPON_CLIP_FAILURE : eventName.COUPON_UNCLIP_ERROR,
    {
      event_parameter4: clip.errorCode,
      event_parameter8: clip.isCouponList ? GAManager.couponView : '',
      event_parameter22: `${clip.actionType}_${readProfile()?.cid}_${clip.couponId}_${clip.errorCode}`,
      error_code: String(clip.errorCode),
    },
  )
}
