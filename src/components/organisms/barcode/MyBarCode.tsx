/*
 * Draws a gradient band with logo and title, and at its right end either a close button or a link
 * for redeeming coupons. The same header serves the barcode sheet and a card, and the caller
 * chooses the variant through props. The link can carry a tooltip, which depends on a stored flag
 * and on whether the screen has focus.
 */
import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, isNarrowScreen, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {TooltipComponent} from '@/components/tooltip/TooltipComponent'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

/**
 * closeVisible decides which callback is used: onClose belongs to the close button and
 * onRedeemCoupons to the link, so the other one is never called. isModel changes only the width of
 * the slanted panel.
 */
type MyBarCodeProps = {
  /** True in the barcode sheet, false in the card above the coupon tabs. */
  isModel?: boolean
  /** A close button in place of the redeem link. */
  closeVisible?: boolean
  onClose?: () => void
  onRedeemCoupons?: () => void
}

const white = readColor(Core.white)
/**
 * The const assertion keeps the two colours a fixed pair instead of an array of unknown length.
 */
const band = [readColor(Core.Support.brandEmphasis), readColor(Core.Common.brandEmphasisLight)] as const

/** The coloured header "Your Digital ID". */
export function MyBarCode({isModel = false, closeVisible = false, onClose, onRedeemCoupons}: MyBarCodeProps) {
  // Sizes the slanted panel. In a window 390 wide it measures 390 in the sheet and 390 / 3 + 60 =
  // 190 in the card, of which 30 lie beyond the right edge and are clipped by the band.
  const {width} = useWindowDimensions()
  const title = getLocalizedString('myBarcode.barcodeTitle')
  // The same brand check also decides whether the logo gets its white ground; otherwise that style
  // is false, which React Native ignores.
  const Logo = isAppZV() ? Icons.HeaderIconZV : Icons.HeaderIcon
  return (
    <LinearGradient
      testID="MyBarCode:digitalID"
      colors={band}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 0}}
      style={styles.band}
    >
      <View style={[styles.panel, {width: isModel ? width : width / 3 + 60}]} />
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={getLocalizedString('myBarcode.kovexIcon')}
        style={isAppZV() && styles.logoGround}
      >
        <Logo testID="MyBarCode:HeaderIcon" width={24} height={24} />
      </View>
      <Text
        testID="MyBarCode:BarcodeTitle"
        accessibilityLabel={title}
        numberOfLines={2}
        maxFontSizeMultiplier={1.15}
        style={styles.title}
      >
        {title}
      </Text>
      {closeVisible ? (
        <Touchable
          testID="MyBarCode:CrossButton"
          accessibilityLabel={getLocalizedString('myBarcode.crossButton')}
          onPress={onClose}
          style={styles.close}
        >
          <Glyphs.CloseIcon size={16} color={white} />
        </Touchable>
      ) : (
        <RedeemLink onPress={onRedeemCoupons} />
      )}
    </LinearGradient>
  )
}

/**
 * The flag is stored as text, so a missing entry or any value other than 'true' means no hint.
 */
const isHintWanted = () => LocalStorage.getItem(StorageKeys.IS_REDEEM_COUPONS_TOOLTIP_VISIBLE) === 'true'

function RedeemLink({onPress}: {onPress?: () => void}) {
  const showsHint = useStored(isHintWanted)
  const isFocused = useIsFocused()
  const title = getLocalizedString('myBarcode.redeemCouponsText')
  // Built once for both results below, so the link looks and acts the same with and without the
  // tooltip.
  const link = (
    <KXButton
      testID="MyBarCode:RedeemCoupons"
      type="emphasisLink"
      size="small"
      maxFontSizeMultiplier={1.15}
      title={title}
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.link}
      textStyle={styles.linkTitle}
    />
  )
  // Without focus the tooltip goes and the bare link stays. As the link's parent changes, React
  // mounts it anew at each switch, so it can't keep state of its own across one.
  if (!showsHint || !isFocused) return link
  return (
    <TooltipComponent showTooltip onTabs={false} tooltipText={getLocalizedString('tooltip.redeemLinkButton')}>
      {link}
    </TooltipComponent>
  )
}

/**
 * The band's height is fixed and it clips its content, which is why title and link limit the font
 * scaling to 1.15. The panel is positioned absolutely and rendered first, so it lies beneath the
 * logo and the texts. The title takes the free width and thereby pushes the button or link to the
 * right end, where the close button's negative margin takes back most of the band's side padding.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: HD(58),
    paddingHorizontal: WD(12),
    borderTopLeftRadius: WD(10),
    borderTopRightRadius: WD(10),
    overflow: 'hidden',
  },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: -30,
    opacity: 0.16,
    backgroundColor: readColor(Core.Support.brandEmphasisInverse),
    transform: [{skewX: '-30deg'}],
  },
  // Zolvane's logo is as dark as the band, so it needs a white background.
  logoGround: {padding: WD(2), borderRadius: WD(14), backgroundColor: white},
  title: {...(isNarrowScreen ? KXStyle.preset07_bold : KXStyle.preset05_bold), flex: 1, color: white},
  close: {...reachBeyond(WD(14)), marginRight: WD(-10)},
  link: {paddingHorizontal: 0, maxWidth: WD(140)},
  linkTitle: {
    ...(isNarrowScreen ? KXStyle.preset09_bold : KXStyle.preset08_bold),
    color: white,
    textAlign: 'right',
  },
})
