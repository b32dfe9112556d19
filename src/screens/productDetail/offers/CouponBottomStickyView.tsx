/*
 * Draws the coupon bar of the product page: a rule, then a row with the offer text and a clip
 * button. `useCouponForPDP` picks the first coupon and the text from the list, and the button gets
 * both that coupon and whether there are several. The bar's height is fixed and exported, so other
 * code can reckon with it without measuring.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {KXProductClipCouponButton} from '@/components/organisms/couponClip/KXProductClipCouponButton'
import {Text} from '@/components/text/Text'
import {HD, isNarrowScreen, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {CouponRecord} from '@/types/coupon'
import {pageStyles} from '../pageStyles'

export const couponBarTestId = 'CouponBottomStickyView:Container'

/**
 * Shared by the row's style and the exported height, so the two can't drift apart.
 */
const rowHeight = HD(66)
/**
 * The HD(1) stands for `pageStyles.rule` above the row. If that rule gets thicker, this sum must
 * change too.
 */
export const bottomCouponStickyViewHeight = HD(1) + rowHeight

/**
 * Two or more coupons give a general text, since no single offer describes them. One coupon gives
 * its own offer, and an empty list gives no text.
 */
const useCouponForPDP = (couponData: CouponRecord[]) => {
  // Undefined for an empty list, hence the optional chaining below.
  const selectedCoupon = couponData.at(0)
  return {
    selectedCoupon,
    fromIBotta: selectedCoupon?.offerGroup === 'IBOTTA',
    offerText:
      couponData.length > 1
        ? getLocalizedString('availableCoupons.tavloCouponsAvailable')
        : selectedCoupon?.offer,
  }
}

/**
 * `shouldShowCouponText` hides the icon and the text together; the button stays.
 */
type CouponBottomStickyViewProps = {
  visible: boolean
  couponData: CouponRecord[]
  shouldShowCouponText?: boolean
  couponListType?: string
  onPressViewCoupons: () => void
}

/** Clips the product's coupon, or scrolls to its coupons if there are several. */
export function CouponBottomStickyView({
  visible,
  couponData,
  shouldShowCouponText = true,
  couponListType = '',
  onPressViewCoupons,
}: CouponBottomStickyViewProps) {
  const {selectedCoupon, fromIBotta, offerText} = useCouponForPDP(couponData)
  // Being hidden is the only reason to draw nothing. An empty list still draws the row and its
  // button, with no coupon passed to it.
  if (!visible) return null
  return (
    <View>
      <View style={pageStyles.rule} />
      <View style={styles.row} testID={couponBarTestId}>
        {offerText && shouldShowCouponText ? (
          <>
            <Icons.BigTavloCouponIcon />
            <Text numberOfLines={2} style={styles.offer}>
              {offerText}
            </Text>
          </>
        ) : null}
        <View style={styles.button}>
          <KXProductClipCouponButton
            size="medium"
            couponDetail={selectedCoupon}
            couponIndex={0}
            fromIBotta={fromIBotta}
            couponListType={couponListType}
            multipleCoupons={couponData.length > 1}
            onPressViewCoupons={onPressViewCoupons}
            sourceInfo={{source: 'carousel', sourceName: 'PDP'}}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * `flex-end` keeps the button on the right when the offer text is left out. With the text there,
 * `flex: 1` makes it fill the space beside the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: WD(8),
    height: rowHeight,
    paddingHorizontal: WD(20),
  },
  offer: {...KXStyle.preset08_bold, flex: 1, minWidth: WD(84)},
  button: {flexShrink: 1, minWidth: WD(isNarrowScreen ? 128 : 160)},
})
