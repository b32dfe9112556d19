/*
 * Draws a coupon tile's button on a plain `Touchable`, with text, state and press handler from
 * `useKXClipCouponButton`. Two facts choose the colours: whether the coupon is clipped, and
 * whether the button has a white background with blue text. The frame and the title test both in
 * the same order, so they have to be changed together.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {ClipLoader} from './clipLooks'
import {type ClipCouponButtonProps, useKXClipCouponButton} from './useKXClipCouponButton'

type KXClipCouponButtonProps = ClipCouponButtonProps & {
  /** Shows the white button to guests too, instead of an underlined text. */
  whiteBackground?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Both colours are read once, when the module loads, and are shared by the icon and the styles.
 */
const white = readColor(Core.white)
const blue = readColor(Core.Support.brandEmphasis)

/**
 * Clipped is tested first, so a clipped coupon gets the white outline whatever `isBlueText` says.
 * `styles` is declared further down, which works because this runs only during rendering.
 */
const getButtonStyle = ({isClipped, isBlueText}: {isClipped: boolean; isBlueText: boolean}) => {
  if (isClipped) return styles.clipped
  return isBlueText ? styles.onWhite : styles.onBlue
}

/** The clip button of the dark coupon tiles. */
export function KXClipCouponButton({whiteBackground = false, style, ...coupon}: KXClipCouponButtonProps) {
  const {text, loading, disabled, isClipped, isSignedIn, handleClipCoupon} = useKXClipCouponButton(coupon)
  // A guest without `whiteBackground` gets false here, and so a blue button with a white,
  // underlined title. A signed-in shopper gets blue on white either way.
  const isBlueText = isSignedIn || whiteBackground
  return (
    <Touchable
      testID="AvailableCoupon:CouponButton"
      accessibilityLabel={text}
      disabled={disabled}
      onPress={handleClipCoupon}
      hitSlop={4}
      style={[styles.button, getButtonStyle({isClipped, isBlueText}), style]}
    >
      {isSignedIn && !isClipped && !loading && <Glyphs.ScissorsIcon size={18} color={blue} />}
      {loading ? (
        <ClipLoader />
      ) : (
        <Text
          testID={isClipped ? 'AvailableCoupon:UnclipButtonTestID' : 'AvailableCoupon:ButtonText'}
          style={[styles.title, !isClipped && (isBlueText ? styles.blueTitle : styles.guestTitle)]}
        >
          {text}
        </Text>
      )}
    </Touchable>
  )
}

/**
 * `title` is white by default, which suits the clipped and the guest look; only `blueTitle`
 * overrides the colour. `flexShrink` lets a long text wrap beside the scissors.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(4),
    minHeight: HD(36),
    paddingVertical: HD(4),
    paddingHorizontal: WD(4),
    borderRadius: WD(4),
  },
  clipped: {borderWidth: WD(2), borderColor: white},
  onWhite: {backgroundColor: white},
  onBlue: {backgroundColor: blue},
  title: {...KXStyle.preset08_bold, lineHeight: HD(16), flexShrink: 1, textAlign: 'center', color: white},
  blueTitle: {color: blue},
  guestTitle: {textDecorationLine: 'underline'},
})
