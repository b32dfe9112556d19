/*
 * Finds known words in a badge text and shows a coloured, localized pill for each. The table
 * drives it all: its rows are filtered by the text and the app's brand, then drawn in table order.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, KX, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {isAppZV} from '../../config/brand'
import {getLocalizedString, type LocalizationKey} from '../../localization/localization'

/**
 * `word` is matched as a case-sensitive part of the badge text and also serves as the React key,
 * so it must be unique. 'NEW, Sale' gives the Sale pill first and then NEW, while 'New' gives
 * none. Rows with `isKXOnly` are left out when `isAppZV()` is true.
 */
type Pill = [word: string, text: LocalizationKey, background: string, color: string, isKXOnly?: boolean]

// biome-ignore format: one line per pill
const pills: Pill[] = [
  ['Clearance',    'productListTilesText.clearance', Core.Support.warning,         Core.Support.sale],
  ['Sale',         'productDetail.sale',             Core.Support.sale,            Core.white],
  ['TAVLO COUPON', 'productDetail.tavloCoupon',      Core.Support.brandEmphasis,   Core.white, true],
  ['NEW',          'productDetail.new',              Core.Support.newBadge,        Core.white, true],
  ['BESTSELLER',   'productDetail.bestSeller',       Core.Support.bestSellerBadge, Core.white, true],
  ['TRENDING',     'productDetail.trending',         Core.Support.TrendingBadge,   Core.white, true],
]

/** A pill for each known word in the text. Remove when the product tiles' badge row can be used here. */
export const KXProductBadge = ({badge}: {badge: string}) => (
  <View style={styles.row}>
    {pills
      .filter(([word, , , , isKXOnly]) => badge.includes(word) && !(isKXOnly && isAppZV()))
      .map(([word, text, backgroundColor, color]) => (
        <Text
          key={word}
          style={[styles.pill, {color: readColor(color), backgroundColor: readColor(backgroundColor)}]}
        >
          {getLocalizedString(text).toUpperCase()}
        </Text>
      ))}
  </View>
)

/**
 * The minimum height equals a pill's line height, so a row without a match takes the same space.
 * `overflow` clips the background to the round corners.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(4), minHeight: HD(20)},
  pill: {
    ...KXStyle.preset09_bold,
    fontSize: KX(12),
    lineHeight: HD(20),
    paddingHorizontal: WD(8),
    borderRadius: WD(100),
    overflow: 'hidden',
  },
})
