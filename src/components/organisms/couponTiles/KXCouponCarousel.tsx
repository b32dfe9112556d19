import {FlatList, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {getListKeys} from '@/components/lists/listKeys'
import {HD, WD} from '@/components/tokens/scaling'
import {useUserLoginStatus} from '@/hooks/useStored'
import type {BannerAdRecord} from '@/types/bannerAd'
import type {CouponRecord} from '@/types/coupon'
import {IN_VIEW_TEST_ID, InViewPort} from '../InViewPort'
import {AvailableCoupons} from './AvailableCoupons'
import {SponsoredFooter} from './couponTexts'
import {HeaderComponent} from './HeaderComponent'
import {type ImpressionHandler, useSponsoredImpressions} from './useSponsoredImpressions'

type Entry = CouponRecord & Partial<BannerAdRecord>

export type KXCouponCarouselProps = {
  /** Coupons or, with `isSponseredCarousal`, banner ads, of which the first coupon is shown. */
  data?: readonly Entry[] | null
  isSponseredCarousal?: boolean
  handleBannerAdImpression?: ImpressionHandler
  title?: string
  /** Replaces the title for guests if `isHandleGuest` is set. */
  guestTitle?: string
  isHandleGuest?: boolean
  link?: string
  onPress?: () => void
  isExpiringSoonTab?: boolean
  /** The carousel's analytics name if it has no title. */
  analyticsName?: string
  couponListType?: string
  isTavloCoupon?: boolean
  /** White clip buttons for guests too. */
  isComingFromHome?: boolean
  isCarousal?: boolean
  showRelated?: boolean
  /** The style of the container around a single coupon. */
  viewStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** One coupon as a wide tile, several as a row of compact ones. */
export function KXCouponCarousel(props: KXCouponCarouselProps) {
  const {data, title, isSponseredCarousal} = props
  const isSignedIn = useUserLoginStatus()
  const {checkVisible} = useSponsoredImpressions(props.handleBannerAdImpression)
  if (!data?.length) return null

  const isSponsored = data[0].inHouseAd?.trim().toLowerCase() === 'no'
  const keys = getListKeys(data)

  const renderKXCouponCarouselTile = (entry: Entry, index: number) => {
    const coupon = isSponseredCarousal ? entry.coupons?.[0] : entry
    if (!coupon) return null
    // A single coupon must not grow, or it would fill the whole page.
    const fillsRow = data.length > 1 && styles.column
    return (
      <View style={fillsRow}>
        <InViewPort
          testID={IN_VIEW_TEST_ID}
          disabled={!isSponsored}
          onChange={isVisible => checkVisible(isVisible, entry)}
          style={fillsRow}
        >
          <KXCouponCarouselTile {...props} item={coupon} couponIndex={index} />
        </InViewPort>
        {isSponsored && <SponsoredFooter />}
      </View>
    )
  }

  return (
    <View testID={props.testID}>
      <HeaderComponent
        title={props.isHandleGuest && !isSignedIn ? props.guestTitle : title}
        link={props.link}
        onPress={props.onPress}
        isExpiringSoon={props.isExpiringSoonTab}
      />
      {data.length === 1 ? (
        <View style={[styles.single, props.viewStyle]}>{renderKXCouponCarouselTile(data[0], 0)}</View>
      ) : (
        <FlatList
          testID="TavloCoupons:TrendingCouponList"
          horizontal
          showsHorizontalScrollIndicator={false}
          data={data}
          keyExtractor={(_, index) => keys[index]}
          renderItem={({item, index}) => renderKXCouponCarouselTile(item, index)}
          initialNumToRender={5}
          contentContainerStyle={styles.tiles}
        />
      )}
    </View>
  )
}

/** One coupon in the style of its carousel. */
function KXCouponCarouselTile(props: KXCouponCarouselProps & {item: CouponRecord; couponIndex: number}) {
  return (
    <AvailableCoupons
      couponDetail={props.item}
      couponIndex={props.couponIndex}
      couponListType={props.couponListType}
      carouselName={props.title || props.analyticsName}
      isSingleCoupon={props.data?.length === 1}
      isTavloCoupon={props.isTavloCoupon}
      isCarousal={props.isCarousal}
      showRelated={props.showRelated}
      whiteButton={props.isComingFromHome}
    />
  )
}

const styles = StyleSheet.create({
  single: {alignSelf: 'center', paddingVertical: HD(20)},
  tiles: {gap: WD(10), paddingVertical: HD(20), paddingLeft: WD(16), paddingRight: WD(40)},
  column: {flexGrow: 1},
})
