/*
 * Shows the offer of a product's selected coupon above a button that clips it or, with several
 * coupons, opens them. `useCouponSection` picks the coupon and prepares the text and the state,
 * which are passed on to `KXProductClipCouponButton`. The two display flags affect the offer line
 * only, so the button is there even when the text is hidden.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {KXProductClipCouponButton} from './KXProductClipCouponButton'
import {type ProductCoupons, useCouponSection} from './useCouponSection'

type CouponSectionProps = ProductCoupons & {
  shouldShowCouponText?: boolean
  isComingFromWeeklyAdsDetail?: boolean
}

/** The strip under a product that has coupons. */
export function CouponSection({
  shouldShowCouponText = true,
  isComingFromWeeklyAdsDetail = false,
  ...productCoupons
}: CouponSectionProps) {
  const {selectedCoupon, multipleCoupons, couponState, fromIBotta, offerText, onPressViewCouponsInternal} =
    useCouponSection(productCoupons)
  // Without a selected coupon nothing is drawn, not even an empty strip. The check must stay below
  // the hook, which has to run in every render.
  if (!selectedCoupon) return null

  // The programme's name is added only for a single coupon in a weekly ad; with several, the offer
  // text stands alone.
  const namesProgramme = isComingFromWeeklyAdsDetail && !multipleCoupons
  return (
    <View style={styles.strip}>
      {shouldShowCouponText && offerText ? (
        <View style={styles.offerLine}>
          <Icons.TavloCouponIcon />
          <Text testID="AddsCoupon:offer" style={isComingFromWeeklyAdsDetail ? styles.adOffer : styles.offer}>
            {namesProgramme ? `${offerText} ${getLocalizedString('WeeklyAd.withTavloCoupons')}` : offerText}
          </Text>
        </View>
      ) : null}
      <KXProductClipCouponButton
        couponDetail={selectedCoupon}
        couponState={couponState}
        fromIBotta={fromIBotta}
        couponListType=""
        multipleCoupons={multipleCoupons}
        onPressViewCoupons={onPressViewCouponsInternal}
        sourceInfo={productCoupons.sourceInfo}
      />
    </View>
  )
}

/**
 * `flex: 1` lets a long offer wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  strip: {alignSelf: 'stretch', gap: HD(2)},
  // Higher than the icon, which is as dark as the button and would merge with it.
  offerLine: {flexDirection: 'row', alignItems: 'center', gap: WD(4), minHeight: HD(26)},
  offer: {...KXStyle.preset09_bold, flex: 1, color: readColor(Core.Support.brandEmphasis)},
  adOffer: {...KXStyle.preset08_bold, flex: 1, color: readColor(Core.Support.sale)},
})
