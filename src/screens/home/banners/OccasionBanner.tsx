/*
 * Draws one occasion card in one of two layouts, chosen by its templateType. The full layout lays
 * the picture behind the whole card with larger text and a price; the other puts the picture on
 * top and the text in a panel below. One colour, picked by colorOf, is shared by the texts and the
 * arrow. The card's width and the press action come from the caller.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, isNarrowScreen, KX, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {RemoteImage} from '@/platform/RemoteImage'
import type {OccasionDriverItem} from '@/types/content'
import {OccasionDriverTemplateFull} from '@/utils/constants/display'
import {contentPicture} from '../feed/blockFields'

type OccasionBannerProps = {itemData: OccasionDriverItem; itemWidth: number; onBannerPress: () => void}

/**
 * The flags are tried in order, so blue wins over dark and dark over white if several are set.
 * With none set there is no colour, and the texts keep that of their preset.
 */
const colorOf = ({blueText, darkText, whiteText}: OccasionDriverItem) => {
  if (blueText) return readColor(Core.Support.brandEmphasis)
  if (darkText) return readColor(Core.black)
  return whiteText ? readColor(Core.white) : undefined
}

export function OccasionBanner({itemData: card, itemWidth, onBannerPress}: OccasionBannerProps) {
  // Any other template, or none, falls back to the layout with the picture on top.
  const isFull = card.templateType === OccasionDriverTemplateFull
  const color = colorOf(card)
  // Stays undefined without a colour, because a style with color: undefined placed last could
  // override the colour of the preset.
  const ink = color ? {color} : undefined
  // Larger text would cover the subject of a picture behind it.
  const maxFontScale = isFull ? 1 : 1.3
  // The price appears in the full layout only. The arrow needs an explicit colour, so a card with
  // no colour flag shows none even if hideArrow isn't set.
  return (
    <Touchable
      activeOpacity={0.85}
      onPress={() => onBannerPress()}
      style={[styles.card, {width: itemWidth, backgroundColor: card.backgroundColor}]}
      testID="OccasionBanner:OccasionBannerTestID"
    >
      <RemoteImage
        alt=""
        source={contentPicture(card.imageUrl)}
        contentFit="cover"
        style={isFull ? StyleSheet.absoluteFill : styles.halfPicture}
      />
      <View style={styles.panel}>
        {card.title ? (
          <Text
            maxFontSizeMultiplier={maxFontScale}
            style={[isFull ? styles.largeTitle : KXStyle.preset05_bold, ink]}
          >
            {card.title}
          </Text>
        ) : null}
        {isFull && card.price ? (
          <Text maxFontSizeMultiplier={maxFontScale} style={[styles.price, ink]}>
            {card.price}
          </Text>
        ) : null}
        {card.description ? (
          <Text
            maxFontSizeMultiplier={maxFontScale}
            numberOfLines={2}
            style={[isFull ? KXStyle.preset07 : KXStyle.preset09, ink]}
          >
            {card.description}
          </Text>
        ) : null}
        <View style={[styles.action, !isFull && styles.lowAction]} testID="OccasionBanner:bannerPressTestID">
          <Text maxFontSizeMultiplier={maxFontScale} style={[styles.actionTitle, ink]}>
            {card.ctaTitle}
          </Text>
          {color && !card.hideArrow ? <ArrowRight aria-hidden size={20} color={color} /> : null}
        </View>
      </View>
    </Touchable>
  )
}

/**
 * The minimum height lets a card grow with its text. In the layout with the picture on top, the
 * panel fills what remains, HD(320) less HD(158) at the least, and the automatic margin pushes the
 * action to its bottom edge. Cards of equal height thus have their actions on one line.
 */
const styles = StyleSheet.create({
  card: {minHeight: HD(320), borderRadius: WD(8), overflow: 'hidden'},
  halfPicture: {height: HD(158)},
  panel: {flexGrow: 1, gap: HD(4), padding: WD(20)},
  largeTitle: isNarrowScreen ? KXStyle.preset02 : KXStyle.preset01,
  price: {...KXStyle.preset01_bold, fontSize: KX(48), lineHeight: HD(52)},
  action: {flexDirection: 'row', alignItems: 'center', gap: WD(4)},
  lowAction: {marginTop: 'auto'},
  actionTitle: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
})
