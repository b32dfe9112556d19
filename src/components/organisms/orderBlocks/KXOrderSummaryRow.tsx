/*
 * Draws one line of a summary, with a label on the left and a value on the right. Both texts
 * arrive ready to show, and the row neither formats nor checks them.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'

type KXOrderSummaryRowProps = {
  titleText: string
  titleValueText: string
  titleTextStyle?: StyleProp<TextStyle>
  titleValueTextStyle?: StyleProp<TextStyle>
  titleTextTestID?: string
  titleValueTextTestID?: string
  /**
   * Adds the small information icon after the label and changes nothing else. The icon has no
   * press handler.
   */
  isBagFees?: boolean
}

export function KXOrderSummaryRow({
  titleText,
  titleValueText,
  titleTextStyle,
  titleValueTextStyle,
  titleTextTestID,
  titleValueTextTestID,
  isBagFees = false,
}: KXOrderSummaryRowProps) {
  // Marked accessible so that a screen reader takes label and value as one element. The caller's
  // styles come second in each array and therefore win over the preset.
  return (
    <View accessible style={styles.row}>
      <View style={styles.label}>
        <Text style={[KXStyle.preset09, titleTextStyle]} testID={titleTextTestID}>
          {titleText}
        </Text>
        {isBagFees && <Glyphs.InformationIcon size={12} color={readColor(Core.Neutral.n90)} />}
      </View>
      <Text style={[KXStyle.preset09, titleValueTextStyle]} testID={titleValueTextTestID}>
        {titleValueText}
      </Text>
    </View>
  )
}

/**
 * The label's flex takes the width that the value leaves, which pushes the values of all rows to
 * the right edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: WD(12)},
  label: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: WD(4)},
})
