/*
 * Connects the coupons loaded by `useCouponCarousel` to the generic KXCouponCarousel. The flags
 * from the calling screen decide which coupons are requested, and which title, link and cached
 * list go with them.
 */
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import {KXCouponCarousel, type KXCouponCarouselProps} from './KXCouponCarousel'
import {CAROUSEL_HEIGHT, LoaderBand} from './LoaderBand'
import {useCouponCarousel} from './useCouponCarousel'

type CouponCarouselProps = Pick<
  KXCouponCarouselProps,
  'title' | 'link' | 'isTavloCoupon' | 'isComingFromHome' | 'testID'
> & {
  /** Shows the coupons that expire soon instead of the trending ones. */
  isExpiringSoonHome?: boolean
  /**
   * Picks a different title for trending coupons, but the expiring-soon title takes precedence.
   */
  isFromExplore?: boolean
  /**
   * Matters only without an own `link`; false then leaves the carousel without one.
   */
  showLink?: boolean
  /** Reloads the coupons when it turns true. */
  refreshing?: boolean
}

const titleKeyOf = (isExpiring?: boolean, isFromExplore?: boolean) => {
  if (isExpiring) return 'couponsForYou.expiringSoonTitle'
  return isFromExplore ? 'couponsForYou.yourTrendingCoupons' : 'couponsForYou.trendingTavloCoupons'
}

/** A carousel of five coupons, which are reloaded whenever its screen gains focus. */
export function CouponCarousel({
  isExpiringSoonHome,
  isFromExplore,
  showLink = true,
  refreshing,
  title: ownTitle,
  link: ownLink,
  isTavloCoupon,
  isComingFromHome,
  testID,
}: CouponCarouselProps) {
  const {couponsData, loading, navigateToCouponList} = useCouponCarousel({isExpiringSoonHome, refreshing})
  // Coupons that are already there stay visible during a reload, so the loader doesn't replace
  // them whenever the screen regains focus.
  if (loading && couponsData.length === 0) return <LoaderBand height={CAROUSEL_HEIGHT} />

  // The hook gets `isExpiringSoonHome` alone, but the title and the list type switch only if the
  // carousel is also on the home screen.
  const isExpiring = isComingFromHome && isExpiringSoonHome
  const title = getLocalizedString(titleKeyOf(isExpiring, isFromExplore))
  return (
    <KXCouponCarousel
      data={couponsData}
      title={ownTitle ?? title}
      guestTitle={title}
      isHandleGuest
      link={ownLink ?? (showLink ? getLocalizedString('tavloCoupon.allCouponsLink') : undefined)}
      onPress={navigateToCouponList}
      couponListType={isExpiring ? CouponListType.EXPIRING_SOON_COUPONS_LIST : CouponListType.COUPONS_LIST}
      isCarousal
      isTavloCoupon={isTavloCoupon}
      isComingFromHome={isComingFromHome}
      testID={testID}
    />
  )
}
