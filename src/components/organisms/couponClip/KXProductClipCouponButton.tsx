/*
 * Draws the button under a product in one of two roles: it clips a single coupon, or it opens the
 * list when there are several. `useKXClipCouponButton` supplies the state for both, but in the
 * second role its text and press handler are not used. Being a guest affects the height and the
 * number of lines.
 */
import {StyleSheet} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {fontLimit, HD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {ClipLoader, clipLooks, WhiteScissors} from './clipLooks'
import {type ClipCouponButtonProps, useKXClipCouponButton} from './useKXClipCouponButton'

type KXProductClipCouponButtonProps = ClipCouponButtonProps & {
  /** The button opens the product's coupons instead of clipping one. */
  multipleCoupons?: boolean
  /**
   * Needed with `multipleCoupons`; if it is left out, a press then does nothing.
   */
  onPressViewCoupons?: () => void
  size?: 'small' | 'medium'
}

/** The clip button under a product. */
export function KXProductClipCouponButton({
  multipleCoupons = false,
  onPressViewCoupons,
  size = 'small',
  ...coupon
}: KXProductClipCouponButtonProps) {
  const {text, loading, disabled, isClipped, isSignedIn, handleClipCoupon} = useKXClipCouponButton(coupon)
  const title = multipleCoupons ? getLocalizedString('availableCoupons.viewCoupons') : text
  // A button that opens several coupons stays filled even if the coupon it was given is clipped,
  // since it can still be used.
  const isOutlined = isClipped && !multipleCoupons
  return (
    <KXButton
      type="emphasisSubtle"
      size={size}
      // A guest's title is wider than a product tile, so it gets two lines and a higher button.
      numberOfLines={isSignedIn ? 1 : 2}
      maxFontSizeMultiplier={isSignedIn ? fontLimit(1.15) : 1.1}
      title={loading ? '' : title}
      accessibilityLabel={title}
      accessibilityHint={getLocalizedString('accessibilityHint.buttonPress')}
      disable={disabled}
      onPress={multipleCoupons ? () => onPressViewCoupons?.() : handleClipCoupon}
      LeftSVG={isSignedIn && !loading && !isClipped && !multipleCoupons && WhiteScissors}
      style={[
        isOutlined ? clipLooks.outlined : clipLooks.filled,
        frames[isSignedIn || multipleCoupons ? size : 'medium'],
      ]}
      textStyle={[titles[size], isOutlined ? clipLooks.outlinedTitle : clipLooks.filledTitle]}
    >
      {loading && <ClipLoader />}
    </KXButton>
  )
}

/**
 * The height comes from `size`, except that a guest's single coupon takes `medium`. Two lines of a
 * small title need 28 and two of a medium one 32, before scaling, so both fit into 36.
 */
const frames = StyleSheet.create({
  small: {height: HD(28), alignItems: 'stretch'},
  medium: {height: HD(36), alignItems: 'stretch'},
})
const titles = StyleSheet.create({
  small: {...KXStyle.preset09_bold, lineHeight: HD(14)},
  medium: {...KXStyle.preset08_bold, lineHeight: HD(16)},
})
