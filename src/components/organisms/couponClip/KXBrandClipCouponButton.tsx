/*
 * Draws a story's button from the state of `useKXClipCouponButton` and adds a second reason to
 * wait: the story may still be loading its coupon. A press goes to the hook first and then to the
 * caller.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXLoader} from '@/components/loader/KXLoader'
import {getLocalizedString} from '@/localization/localization'
import {WhiteScissors} from './clipLooks'
import {type ClipCouponButtonProps, useKXClipCouponButton} from './useKXClipCouponButton'

type KXBrandClipCouponButtonProps = ClipCouponButtonProps & {
  multipleCoupons?: boolean
  /** The coupon is still being fetched. */
  loadingCouponDetails?: boolean
  /** Called with the title shown on the button. */
  onPress?: (title: string) => void
  style?: StyleProp<ViewStyle>
}

/** The clip button of a story. */
export function KXBrandClipCouponButton({
  multipleCoupons = false,
  loadingCouponDetails = false,
  onPress,
  style,
  ...coupon
}: KXBrandClipCouponButtonProps) {
  const {text, loading, disabled, isClipped, isSignedIn, handleClipCoupon} = useKXClipCouponButton(coupon)
  const title = multipleCoupons ? getLocalizedString('availableCoupons.viewCoupons') : text
  // Either kind of waiting swaps title and scissors for the loader. `title` itself stays filled,
  // because the accessibility label needs it.
  const isBusy = loading || loadingCouponDetails
  return (
    <KXButton
      type="emphasisBrand"
      size="medium"
      numberOfLines={1}
      title={isBusy ? '' : title}
      accessibilityLabel={title}
      accessibilityHint={getLocalizedString('accessibilityHint.buttonPress')}
      disable={disabled || loadingCouponDetails}
      onPress={() => {
        // `title` belongs to the render that was pressed, so the caller gets the text as it was
        // before the clip changed it.
        handleClipCoupon()
        onPress?.(title)
      }}
      LeftSVG={isSignedIn && !isBusy && !isClipped && !multipleCoupons && WhiteScissors}
      style={style}
    >
      {isBusy && <KXLoader />}
    </KXButton>
  )
}
