/*
 * Draws the header of an occasion page: a picture with an optional shade and title over it. Only
 * the first entry of the data is used, and an empty list draws nothing. The layers depend on the
 * order of the elements, since later ones are painted over earlier ones.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {RemoteImage} from '@/platform/RemoteImage'
import type {OccasionHeaderItem} from '@/types/content'
import {contentPicture} from '../feed/blockFields'

/** Not a carousel, because a block has at most one header. */
export function KXOccasionContentCarousel({carouselData: [header]}: {carouselData: OccasionHeaderItem[]}) {
  if (!header) return null
  return (
    <View style={styles.area} testID="occasionHeader">
      <OccasionHeader itemData={header} />
    </View>
  )
}

/**
 * The first flag that is exactly true wins, in the order white, dark, blue: with both darkText and
 * blueText set, the title is black. A string such as "true" doesn't count and leads to the neutral
 * color.
 */
const colorOf = ({whiteText, darkText, blueText}: OccasionHeaderItem) => {
  if (whiteText === true) return Core.white
  if (darkText === true) return Core.black
  return blueText === true ? Core.Support.brandEmphasis : Core.Neutral.n90
}

function OccasionHeader({itemData: header}: {itemData: OccasionHeaderItem}) {
  return (
    <View
      style={[styles.header, header.bannerImage === true && styles.inset]}
      testID="OccasionHeader:OnBannerPressTestID"
    >
      <RemoteImage
        alt=""
        source={contentPicture(header.appImage)}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      {header.primaryGradient ? <View style={[StyleSheet.absoluteFill, styles.shade]} /> : null}
      {header.title ? (
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          style={[styles.title, {color: readColor(colorOf(header))}]}
        >
          {header.title}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * The picture is fitted whole into the fixed height, so the neutral background shows wherever it
 * doesn't reach. Hiding the overflow clips it to the rounded corners of the inset variant.
 */
const styles = StyleSheet.create({
  area: {paddingBottom: HD(10)},
  header: {height: HD(240), overflow: 'hidden', backgroundColor: readColor(Core.Neutral.n15)},
  inset: {margin: WD(20), borderRadius: WD(8)},
  shade: {backgroundColor: readColor(Core.Common.headerTransparentBlack)},
  title: {...KXStyle.preset05_bold, width: '80%', marginTop: HD(28), marginLeft: WD(20)},
})
