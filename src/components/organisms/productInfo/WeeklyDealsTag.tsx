/*
 * Shows an icon and one line of text for a product's weekly deals, with the wording picked by
 * `getWeeklyDealsText` and only the layout left to the tag.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {WeeklyDealRecord} from '@/types/product'
import {getWeeklyAdOfferText} from '@/utils/formats'

export const WeeklyDealsTagContainer = 'WeeklyDealsTagContainer'

/** The offer of a single deal, a general text for several deals, or an empty string without any. */
export const getWeeklyDealsText = (deals?: WeeklyDealRecord[]) =>
  deals && deals.length > 1
    ? getLocalizedString('weeklyDeals.weeklyDealsAvailable')
    : getWeeklyAdOfferText(deals?.[0])

type WeeklyDealsTagProps = {
  weeklyDealsData?: WeeklyDealRecord[]
  containerStyles?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function WeeklyDealsTag({weeklyDealsData, containerStyles, textStyle}: WeeklyDealsTagProps) {
  // A list that isn't empty can still end up without text: a single deal with no price texts gives
  // an empty string, and then the icon has to go as well.
  const text = getWeeklyDealsText(weeklyDealsData)
  if (!text) return null
  return (
    <View testID={WeeklyDealsTagContainer} style={[styles.row, containerStyles]}>
      <Icons.WeeklyDealsRedIcon />
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </View>
  )
}

/**
 * `maxWidth` together with `flexShrink` on the text cuts a long offer short inside its container,
 * while the icon keeps its size.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: WD(6), maxWidth: '100%'},
  text: {...KXStyle.preset09_bold, flexShrink: 1, color: readColor(Core.Support.sale)},
})
