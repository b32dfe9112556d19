/*
 * Reports that a coupon is being shared, then opens the share sheet with the offer and a link to
 * the coupon; a failure is only logged.
 */
import {getUniversalLinkUrl} from '@/config/configuration'
import {getLocalizedString} from '@/localization/localization'
import {log} from '@/platform/log'
import {share} from '@/platform/share'
import type {CouponRecord} from '@/types/coupon'
import {eventName} from '@/utils/analyticsNames'
import {UNIVERSAL_LINK} from '@/utils/constants/links'
import {GAManager} from '@/utils/GAManager'

/**
 * The event goes out before the sheet, so abandoned shares count too. The empty default keeps
 * "undefined" out of the message.
 */
export const shareCoupon = ({id, brand, offer = ''}: CouponRecord) => {
  GAManager.trackEvent(eventName.COUPON_SHARE, {event_parameter1: String(id), product_name: brand})
  share({
    message: `${getLocalizedString('couponDetail.couponShareMessage')}${offer}`,
    url: `${getUniversalLinkUrl()}${UNIVERSAL_LINK.COUPON}${encodeURIComponent(id)}`,
  }).catch((error: Error) => log('Error sharing:', error.message))
}
