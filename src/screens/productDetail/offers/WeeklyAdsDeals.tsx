/*
 * Lists a product's weekly deals under a heading, with a dashed line between one deal and the next
 * and a band after the block. `getWeeklyAdOfferText` supplies both the visible text of a deal and
 * the input for its list key.
 */
import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {getListKeys} from '@/components/lists/listKeys'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {WeeklyDealRecord} from '@/types/product'
import {getWeeklyAdOfferText} from '@/utils/formats'
import {pageStyles} from '../pageStyles'

export const weeklyDealsHeaderTitleTestId = 'weeklyDealsHeader:titleTestID'

/**
 * The separator is drawn before each deal but the first, so three deals get two lines, and one
 * deal gets none.
 */
export function WeeklyAdsDeals({weeklyDeals}: {weeklyDeals?: WeeklyDealRecord[]}) {
  // Covers both a missing and an empty list, so neither the heading nor the band shows without
  // deals.
  if (!weeklyDeals?.length) return null
  const title = getLocalizedString('weeklyDeals.weeklyDeals')
  // Made once for the whole list, and read by index in the loop below. The keys must therefore
  // come from the same array, in the same order, as the deals that are drawn.
  const keys = getListKeys(weeklyDeals, getWeeklyAdOfferText)
  return (
    <>
      <View style={styles.block}>
        <View style={styles.heading}>
          <Icons.WeeklyDealsIcon />
          <Text
            accessibilityRole="header"
            accessibilityLabel={title}
            numberOfLines={1}
            style={KXStyle.preset07_bold}
            testID={weeklyDealsHeaderTitleTestId}
          >
            {title}
          </Text>
        </View>
        {weeklyDeals.map((deal, index) => (
          <Fragment key={keys[index]}>
            {index > 0 && <SeparatorDashedLine />}
            <Text style={KXStyle.preset08}>{getWeeklyAdOfferText(deal)}</Text>
          </Fragment>
        ))}
      </View>
      <ViewDivider style={pageStyles.band} />
    </>
  )
}

// iOS can only dash a border on all four sides, so this shows just the top edge of a dashed box.
const SeparatorDashedLine = () => (
  <View style={styles.separator}>
    <View style={styles.dashes} />
  </View>
)

/**
 * `dashes` is HD(4) high inside a `separator` of HD(1) that hides its overflow, so the bottom edge
 * is cut off. Making the two equally high would bring that edge into view.
 */
const styles = StyleSheet.create({
  block: {paddingVertical: HD(16), paddingHorizontal: WD(20)},
  heading: {flexDirection: 'row', alignItems: 'center', gap: WD(8), marginBottom: HD(8)},
  separator: {height: HD(1), marginVertical: HD(8), overflow: 'hidden'},
  dashes: {
    height: HD(4),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: readColor(Core.Common.ruleLine),
  },
})
