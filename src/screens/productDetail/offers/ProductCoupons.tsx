/*
 * Shows a product's coupons in a carousel, followed by the band that parts it from the next
 * section.
 */
import {ViewDivider} from '@/components/layout/ViewDivider'
import {KXCouponCarousel} from '@/components/organisms/couponTiles/KXCouponCarousel'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import {pageStyles} from '../pageStyles'

export function ProductCoupons({coupons}: {coupons: CouponRecord[]}) {
  // Leaves out the band as well, so a product without coupons doesn't get a divider with nothing
  // above it.
  if (coupons.length === 0) return null
  // Goes in as both `title` and `guestTitle`, so the two can't differ.
  const title = getLocalizedString('productDetail.AvailableCoupons')
  return (
    <>
      <KXCouponCarousel
        data={coupons}
        title={title}
        guestTitle={title}
        isHandleGuest
        isTavloCoupon
        isCarousal
        isComingFromHome
        showRelated={false}
        couponListType={CouponListType.COUPONS_LIST}
      />
      <ViewDivider style={pageStyles.band} />
    </>
  )
}
