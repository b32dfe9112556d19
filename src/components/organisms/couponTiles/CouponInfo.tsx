/*
 * Renders a coupon as a full-width row: a pressable body with badges, picture and texts, then the
 * clip button, and optionally a sponsored footer and a block of similar coupons. The list's props
 * go on to `useCouponInfo` and ClipButton, while the row's own two flags are split off first. The
 * coupon's state decides whether the row can be pressed and has a button.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {EXPIRED, REDEEMED} from '@/utils/constants/coupons'
import {ClipButton} from '../couponClip/ClipButton'
import {isFeatured} from '../couponClip/couponRules'
import type {ListedCoupon} from '../couponClip/useClipButton'
import {ProductImage} from '../productInfo/ProductImage'
import {
  AssociateOfferBadge,
  BrandLine,
  DescriptionLine,
  ExpirationLine,
  ExpiringSoonBadge,
  RedeemedLine,
  SponsoredFooter,
  SponsoredLine,
} from './couponTexts'
import {SimilarCoupons} from './SimilarCoupons'
import {useCouponBadges} from './useCouponBadges'
import {useCouponInfo} from './useCouponInfo'

/**
 * `isSponsoredBanner` is passed to the button and also adds the footer. `showSimilarCoupons` takes
 * effect only if the coupon has at least one category. That block is keyed by the coupon's id, so
 * a row that is reused for another coupon starts it with fresh state.
 */
type CouponInfoProps = ListedCoupon & {showSimilarCoupons?: boolean; isSponsoredBanner?: boolean}

/** A coupon as the row of a list. */
export function CouponInfo({
  showSimilarCoupons = false,
  isSponsoredBanner = false,
  ...listed
}: CouponInfoProps) {
  // In this row `tavloCoupon` affects just the look: the tag, the frame and the narrower side
  // padding. It remains in `listed`, so the hook and the button receive it too.
  const {couponDetail: coupon, tavloCoupon} = listed
  const {onNavigateToCouponDetail} = useCouponInfo(listed)
  // With both flags false the badge row is omitted, so the body's `gap` adds no space above the
  // picture. The grid tile keeps its row instead, to align neighbouring images.
  const {expiringSoonStatus, associateCouponBadgeStatus} = useCouponBadges(coupon)
  // A coupon without a state counts as current, so it can be opened and has a button. Similar
  // coupons don't depend on this and can also appear below a past coupon.
  const isPast = coupon.state === EXPIRED || coupon.state === REDEEMED
  return (
    <View style={[styles.card, tavloCoupon && styles.framed]}>
      <View style={[styles.content, tavloCoupon && styles.framedContent]}>
        {tavloCoupon && <Icons.Tag />}
        <Touchable
          accessible={false}
          disabled={isPast}
          onPress={onNavigateToCouponDetail}
          style={styles.body}
        >
          {isFeatured(coupon) && <SponsoredLine testID="CouponInfo: sponsorCouponTestID" />}
          {(associateCouponBadgeStatus || expiringSoonStatus) && (
            <View testID="CouponInfo: CouponStatusTestID" style={styles.badges}>
              {associateCouponBadgeStatus && <AssociateOfferBadge />}
              {expiringSoonStatus && <ExpiringSoonBadge />}
            </View>
          )}
          <View style={styles.row}>
            <ProductImage
              testID="CouponInfo: ImageTestID"
              imageURL={coupon.imageUrl}
              accessibilityLabel={getLocalizedString('accessibilityHint.image')}
              styles={styles.image}
            />
            <View style={styles.texts}>
              <Text testID="CouponInfo: SavingPriceTestID" style={styles.offer}>
                {coupon.offer}
              </Text>
              {coupon.brand ? <BrandLine testID="CouponInfo: ProductNameTestID" coupon={coupon} /> : null}
              <ExpirationLine testID="CouponInfo: expirationDateTestID" date={coupon.expirationDate} />
              <DescriptionLine testID="CouponInfo: DescriptionTestID" coupon={coupon} />
              <RedeemedLine testID="CouponInfo: redeemedCouponTestID" date={coupon.redeemedDate} />
            </View>
          </View>
        </Touchable>
        {!isPast && <ClipButton {...listed} isSponsoredBanner={isSponsoredBanner} />}
        {isSponsoredBanner && <SponsoredFooter />}
      </View>
      {showSimilarCoupons && coupon.categories?.length ? (
        <SimilarCoupons key={coupon.id} parentCoupon={coupon} />
      ) : null}
    </View>
  )
}

/**
 * `framedContent` follows `content` in the style array, so its side padding of WD(16) replaces
 * WD(20), while the gap and the vertical padding remain. `texts` takes the width left beside the
 * image, which makes long lines wrap.
 */
const styles = StyleSheet.create({
  card: {width: '100%', backgroundColor: readColor(Core.white)},
  framed: {borderWidth: 1, borderRadius: WD(8), borderColor: readColor(Core.Neutral.n30)},
  content: {gap: HD(12), paddingVertical: HD(16), paddingHorizontal: WD(20)},
  framedContent: {paddingHorizontal: WD(16)},
  body: {gap: HD(4)},
  badges: {flexDirection: 'row', justifyContent: 'flex-end', gap: WD(2)},
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(16)},
  image: {width: WD(90), height: HD(90)},
  texts: {flex: 1, gap: HD(2)},
  offer: {...KXStyle.preset04_bold, color: readColor(Core.Support.sale)},
})
