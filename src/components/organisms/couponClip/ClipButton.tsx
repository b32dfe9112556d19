/*
 * Draws one coupon's button from the state that `useClipButton` reports, and hands presses back to
 * that hook. Being signed in, clipped or pending decides the title, the look, the icon and whether
 * a press is possible. The same rules serve rows and grid tiles; the grid only tightens lines and
 * font size.
 */
import KXButton from '@/components/buttons/KXButton'
import {fontLimit} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {ClipLoader, clipLooks, WhiteScissors} from './clipLooks'
import {type ListedCoupon, useClipButton} from './useClipButton'

type ClipButtonProps = ListedCoupon & {isGridVisible?: boolean; isSponsoredBanner?: boolean}

/**
 * Only a clipped coupon with `fromIBotta` offers to be unclipped. For the others the title merely
 * states that they are clipped, in step with `disable` below.
 */
const memberTitleKey = (isClipped: boolean, fromIBotta?: boolean) => {
  if (!isClipped) return 'couponInfo.clipCoupon'
  return fromIBotta ? 'couponInfo.unclipCoupon' : 'couponInfo.couponClipped'
}

/** The clip button of coupon rows and grid tiles. Stays enabled while other coupons are being clipped. */
export function ClipButton({isGridVisible = false, isSponsoredBanner = false, ...coupon}: ClipButtonProps) {
  const {isSignedIn, isClipped, isPending, onPressClipCoupon} = useClipButton(coupon)
  const {fromIBotta} = coupon.couponDetail
  const title = getLocalizedString(
    isSignedIn ? memberTitleKey(isClipped, fromIBotta) : 'availableCoupons.logInToClipCouponButton',
  )
  // In the grid a guest's long title only fits in a small font and without the scissors.
  const isCramped = isGridVisible && !isSignedIn
  // While a request is pending the loader takes the place of the title, but `accessibilityLabel`
  // keeps it, so the button still has a name.
  return (
    <KXButton
      testID="CouponInfo: KXButtonTestID"
      type="emphasisSubtle"
      size="small"
      numberOfLines={isGridVisible && !isCramped ? 1 : undefined}
      maxFontSizeMultiplier={isGridVisible ? fontLimit(1.1) : undefined}
      title={isPending ? '' : title}
      accessibilityLabel={title}
      accessibilityHint={getLocalizedString('accessibilityHint.buttonPress')}
      disable={isPending || (isClipped && !fromIBotta && !isSponsoredBanner)}
      onPress={onPressClipCoupon}
      LeftSVG={!isClipped && !isPending && !isCramped && WhiteScissors}
      style={isClipped ? clipLooks.outlined : clipLooks.filled}
      textStyle={[
        isCramped && KXStyle.preset09_bold,
        isClipped ? clipLooks.outlinedTitle : clipLooks.filledTitle,
      ]}
    >
      {isPending && <ClipLoader />}
    </KXButton>
  )
}
