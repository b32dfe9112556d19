/*
 * Fetches the coupons whose ids a content block lists and shows them as a carousel with a link to
 * the coupon list. The block supplies ids, title and link label; the fetch hook turns the ids into
 * records, and the carousel hook adds navigation. A loading place of the carousel's height stands
 * in while the query loads.
 */
import {useQuery} from '@tanstack/react-query'
import {useState} from 'react'
import {getCouponsByIds} from '@/api/coupons'
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {KXCouponCarousel} from '@/components/organisms/couponTiles/KXCouponCarousel'
import {CAROUSEL_HEIGHT} from '@/components/organisms/couponTiles/LoaderBand'
import {suggestedCouponsParams} from '@/components/organisms/couponTiles/useCouponCarousel'
import {useOnRefocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {CouponListType} from '@/localStorage/constants'
import type {OccasionCoupons} from '@/types/content'
import type {CouponRecord} from '@/types/coupon'
import {linkName} from '@/utils/analyticsNames'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {idsOf, recordsOf} from '../feed/blockFields'
import {Divider} from '../feed/Section'

/** Reloaded each time the screen gains focus, because a coupon may have been clipped elsewhere. */
const useFetchRelatedCouponData = (couponIds: string[]) => {
  // The count is part of the query key, so going from 1 to 2 on refocus makes a new key and the
  // answer stored under the old one isn't reused.
  const [focusCount, setFocusCount] = useState(1)
  useOnRefocus(() => setFocusCount(count => count + 1))
  const {data, error, isLoading} = useQuery({
    queryKey: [QueryKeys.RelatedCouponCarousel, ...couponIds, focusCount],
    // A query function must not resolve to undefined, which the library treats as a failure, so a
    // missing answer becomes null.
    queryFn: async () => (await getCouponsByIds({couponIds})) ?? null,
    enabled: couponIds.length > 0,
  })
  useQueryErrorHandler({data, error})
  // Data is undefined before the first answer and may be null after it. The optional chain covers
  // both, and callers rely on getting a list whose length they can read.
  return {couponList: recordsOf<CouponRecord>(data?.data?.coupons), isLoading}
}

/**
 * The block's couponList holds ids, so it is renamed here to leave the name free for the fetched
 * records.
 */
const useRelatedCouponCarousel = ({couponList: ids, carouselTitle, ctaLabel}: OccasionCoupons) => {
  const navigation = useNavigation()
  const {couponList, isLoading} = useFetchRelatedCouponData(idsOf(ids))

  const navigateToCouponList = () => {
    GAManager.trackLinkClick(linkName.ALL_COUPONS, {event_parameter7: 'RELATED_COUPONS_LIST'})
    navigation.navigate(RouteNames.couponCategoryListScreen, suggestedCouponsParams())
  }

  return {isLoading, couponList, title: carouselTitle, linkText: ctaLabel, navigateToCouponList}
}

export function RelatedCouponCarousel({couponData}: {couponData: OccasionCoupons}) {
  const {isLoading, couponList, title, linkText, navigateToCouponList} = useRelatedCouponCarousel(couponData)
  return (
    <LoadingPlace isLoading={isLoading} height={CAROUSEL_HEIGHT} testID="RelatedCouponCarousal:Loader">
      <KXCouponCarousel
        title={title}
        link={linkText}
        data={couponList}
        onPress={navigateToCouponList}
        couponListType={CouponListType.ALL_COUPON_LIST}
        isTavloCoupon
        isCarousal
        isComingFromHome
        testID="RelatedCouponCarousal:CouponCarousal"
      />
      {couponList.length > 0 && <Divider isClose testID="RelatedCouponCarousal:Divider" />}
    </LoadingPlace>
  )
}
