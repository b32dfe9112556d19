/*
 * Answers yes-or-no questions about a coupon from its badges and categories, and derives the names
 * and fields used in analytics. A coupon without these lists counts as having none.
 */
import {isAssociateOffersEnabled} from '@/config/switches'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import type {CouponRecord} from '@/types/coupon'
import {SPONSORED_COUPON_FLAG} from '@/utils/constants/coupons'

/**
 * The badge is compared with a localized text, so changing that text changes which coupons match.
 */
export const isExpiringSoon = ({badges}: CouponRecord) =>
  Boolean(badges?.includes(getLocalizedString('commonCouponTexts.expiringSoonBadge')))

/**
 * The switch and the stored profile are read at each call, so a change shows at the next one.
 */
export const seesAssociateOffers = () => Boolean(isAssociateOffersEnabled() && readProfile()?.associate)

export const showsAssociateBadge = ({badges}: CouponRecord) =>
  Boolean(badges?.includes(getLocalizedString('commonCouponTexts.associateOfferBadge'))) &&
  seesAssociateOffers()

export const isFeatured = ({categories}: CouponRecord) => Boolean(categories?.includes(SPONSORED_COUPON_FLAG))

/** The analytics name of a coupon with or without the "expiring soon" badge. */
export const badgeNameOf = (coupon: CouponRecord) =>
  isExpiringSoon(coupon) ? 'expiring_soon_badge' : 'available_coupons'

/** The coupon's fields in all commerce events. */
export const analyticsItemOf = ({id, offer, brand}: CouponRecord) => ({
  item_name: brand ? `${offer} - ${brand}` : offer,
  item_id: id,
  item_category2: 'coupons',
})
