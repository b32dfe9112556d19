/*
 * Finds the coupon's id in the route and shows that coupon's details. The id comes from the coupon
 * passed along, or from the deep link that opened the screen.
 */
import type {ScreenProps} from '@/types/routes'
import {AirshipURL} from '@/utils/appLinks'
import {UNIVERSAL_LINK} from '@/utils/constants/links'
import {CouponDetailComponent} from './detail/CouponDetailComponent'
import {idFromLink} from './idFromLink'

type DetailProps = ScreenProps<'CouponDetailComponent'>

const couponLinks = [AirshipURL.COUPON_DETAIL, UNIVERSAL_LINK.COUPON, UNIVERSAL_LINK.COUPON_DETAILS]

const couponIdOf = ({couponDetail, params: link}: DetailProps['route']['params'] = {}) => {
  if (!link?.isComingFromDeepLink) return couponDetail?.id
  // A link that contains none of the coupon markers gives no id.
  return couponLinks.some(marker => link.deepLinkData?.includes(marker)) ? idFromLink(link.dataID) : undefined
}

export function CouponDetailScreen({route}: DetailProps) {
  const couponId = couponIdOf(route.params)
  return <CouponDetailComponent couponId={couponId} couponListType={route.params?.couponListType} />
}
