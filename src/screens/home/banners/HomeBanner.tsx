/*
 * Draws one promotional banner: a picture across the whole area, up to three lines of text over
 * its left half, and an optional button shape. Texts, sizes and colours come from the content
 * document, and each has a fallback here. Sizes pass through lettering, which also caps them on
 * narrow screens. The press is handed to the caller, which decides where it leads.
 */
import type {StyleProp, TextStyle} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontFamily} from '@/components/tokens/fonts'
import {HD, isNarrowScreen, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {RemoteImage} from '@/platform/RemoteImage'
import type {ContentBannerItem} from '@/types/content'
import {sizeOf} from '@/utils/contentDocument'
import {contentPicture} from '../feed/blockFields'

/**
 * Exported because the carousel sizes its frame and pages by it; a banner is twice as wide as it
 * is high.
 */
export const BANNER_HEIGHT = PAGE_WIDTH / 2
// The banner shrinks with the screen, so a narrow one has no room for large text.
const largestFont = isNarrowScreen ? 21 : Number.POSITIVE_INFINITY
/**
 * A limit of 1 keeps the system's font setting from enlarging the text at all; 1.1 allows a tenth.
 */
const maxFontScale = isNarrowScreen ? 1 : 1.1

type HomeBannerProps = {itemData: ContentBannerItem; onBannerPress: () => void}

/**
 * Turns a size of unknown type into font size, line height and colour. If sizeOf gives 28, a wide
 * screen gets 28 with a line height of 34 (33.6 rounded), a narrow one 21 with 25 (25.2 rounded).
 */
const lettering = (size: unknown, baseSize: number, color: string) => {
  const fontSize = Math.min(sizeOf(size, baseSize), largestFont)
  return {fontSize, lineHeight: Math.round(fontSize * 1.2), color}
}

/** The whole banner is one button. The button drawn on it is only decoration. */
export function HomeBanner({itemData: banner, onBannerPress}: HomeBannerProps) {
  const color = banner.textColor || readColor(Core.white)
  const buttonColor = banner.buttonBackgroundColor
  // Black text goes with a button colour from the document, white with the brandEmphasis colour
  // used when there is none. The || also replaces an empty string, which ?? would let through.
  const buttonTextColor = banner.buttonTextColor || readColor(buttonColor ? Core.black : Core.white)
  // Missing or empty text gives null rather than an empty Text, which would still take up a line
  // and a gap.
  const line = (text: string | undefined, style: StyleProp<TextStyle>) =>
    text ? (
      <Text maxFontSizeMultiplier={maxFontScale} style={style} testID="HomeBanner:bannerTextTestID:">
        {text}
      </Text>
    ) : null

  // The label joins the texts that are filled in: title "Sale" and button "Shop" read as "Sale,
  // Shop". appAltText is used just when title, subtitle and button text are all empty.
  return (
    <Touchable
      accessibilityLabel={
        [banner.title, banner.subTitle, banner.ctaLabel].filter(Boolean).join(', ') || banner.appAltText
      }
      activeOpacity={0.85}
      onPress={onBannerPress}
      style={styles.banner}
      testID="HomeBanner:OnBannerPressTestID"
    >
      <RemoteImage
        accessibilityLabel="imageName"
        source={contentPicture(banner.appImage)}
        contentFit="contain"
        draggable={false}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.texts}>
        {line(banner.title, lettering(banner.titleFontSize, 18, color))}
        {line(banner.subTitle, [styles.bold, lettering(banner.subtitleFontSize, 22, color)])}
        {banner.showDescription
          ? line(banner.description, lettering(banner.descriptionFontSize, 12, color))
          : null}
      </View>
      {!banner.hideButton && banner.ctaLabel ? (
        <View
          style={[styles.button, {backgroundColor: buttonColor || readColor(Core.Support.brandEmphasis)}]}
          testID="HomeBanner:bannerPressTestID"
        >
          <Text
            maxFontSizeMultiplier={maxFontScale}
            style={[styles.bold, lettering(banner.buttonFontSize, 16, buttonTextColor)]}
            testID="HomeBanner:buttonTextTestID:"
          >
            {banner.ctaLabel}
          </Text>
        </View>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'flex-start',
    gap: HD(isNarrowScreen ? 8 : 12),
    width: PAGE_WIDTH,
    height: BANNER_HEIGHT,
    paddingTop: BANNER_HEIGHT / (isNarrowScreen ? 16 : 8),
    paddingHorizontal: WD(20),
    overflow: 'hidden',
    backgroundColor: readColor(Core.Neutral.n15),
  },
  // The other half shows the subject of the picture.
  texts: {gap: HD(4), maxWidth: PAGE_WIDTH / 2 - WD(12)},
  bold: {fontFamily: fontFamily.AgendaBold},
  button: {paddingVertical: HD(8), paddingHorizontal: WD(16), borderRadius: WD(4)},
})
