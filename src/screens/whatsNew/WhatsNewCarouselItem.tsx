/*
 * Shows one story: a picture over the full page, with a title, a text and at most one button at
 * the bottom. The item's colour flags set the text colour, which in turn picks the gradient behind
 * the texts. The hook gets the item and whether it is selected, and returns the coupon data and
 * the link handler for the button.
 */
import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton from '@/components/buttons/KXButton'
import {KXBrandClipCouponButton} from '@/components/organisms/couponClip/KXBrandClipCouponButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getCMSImageURl} from '@/config/urls'
import {inertWhen} from '@/platform/inert'
import {RemoteImage} from '@/platform/RemoteImage'
import type {WhatsNewItem} from '@/types/content'
import {eventValues} from '@/utils/analyticsNames'
import {useWhatsNewCarouselItem} from './useWhatsNewCarouselItem'

type WhatsNewCarouselItemProps = {
  item: WhatsNewItem
  isSelected: boolean
  /** Gets the label of the pressed button. */
  onPress: (label: string) => void
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const sourceInfo = {source: eventValues.CAROUSEL, sourceName: 'Hotspots carousel'}

/**
 * The first flag that is set wins: dark, then white, then blue. Without any the result is
 * undefined, and no colour is added to the text styles.
 */
const getTextColor = ({darkText, whiteText, blueText}: WhatsNewItem) => {
  if (darkText) return Core.black
  if (whiteText) return Core.white
  return blueText ? Core.Support.brandEmphasis : undefined
}

export function WhatsNewCarouselItem({item, isSelected, onPress}: WhatsNewCarouselItemProps) {
  const insets = useSafeAreaInsets()
  const {isCouponAvailable, couponDetails, onPressDeepLink} = useWhatsNewCarouselItem({
    item,
    isSelected,
    onPress,
  })
  // This is a colour token, which the choice of the gradient compares with `Core.white`.
  // `readColor` resolves it for the texts.
  const color = getTextColor(item)
  const textColor = color && {color: readColor(color)}
  // A coupon goes before the link button, and its button counts as loading until the details
  // arrive. The link button needs both a title and an address, so an item with only one of them
  // gets no button.
  return (
    <View style={styles.page} {...inertWhen(!isSelected)}>
      <RemoteImage
        source={{uri: `${getCMSImageURl()}${item.image}`}}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={color === Core.white ? darkGround : lightGround}
        style={[styles.texts, {paddingBottom: insets.bottom + HD(16)}]}
      >
        <Text numberOfLines={2} style={[KXStyle.preset03_bold, styles.text, textColor]}>
          {item.productTitle}
        </Text>
        <Text numberOfLines={1} style={[KXStyle.preset05, styles.text, textColor]}>
          {item.productBody}
        </Text>
        {isCouponAvailable ? (
          <KXBrandClipCouponButton
            couponDetail={couponDetails}
            couponListType=""
            loadingCouponDetails={!couponDetails}
            onPress={onPress}
            sourceInfo={sourceInfo}
            style={styles.button}
          />
        ) : (
          item.ctaTitle &&
          item.ctaURL && (
            <KXButton
              type="emphasisBrand"
              size="medium"
              title={item.ctaTitle}
              accessibilityLabel={item.ctaTitle}
              onPress={onPressDeepLink}
              textStyle={[KXStyle.preset06_bold, textColor]}
              RightSVG={Chevron}
              style={styles.button}
            />
          )
        )}
      </LinearGradient>
    </View>
  )
}

const Chevron = () => <Glyphs.RightCaratIcon size={14} color={readColor(Core.white)} />

// Keeps the texts readable on any picture.
const clear = readColor(Core.Common.transparent)
/**
 * Used for white texts only. Black, blue and unset colours get the light ground.
 */
const darkGround = [clear, readColor(Core.Common.semiTransparentBlack)] as const
const lightGround = [clear, readColor(Core.Common.semiTransparentWhite)] as const

/**
 * The picture fills the page outside the layout flow, so `flex-end` moves only the texts to the
 * bottom. Their large top padding gives the gradient room to fade in above the title.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'flex-end'},
  texts: {alignItems: 'center', gap: HD(8), paddingTop: HD(64), paddingHorizontal: WD(20)},
  text: {textAlign: 'center'},
  button: {minWidth: WD(200), marginTop: HD(8), paddingHorizontal: WD(16)},
})
