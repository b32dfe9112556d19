/*
 * Draws a row with a barcode icon, a heading with a subtitle, and a caret, and makes the whole row
 * one button. It keeps no state and hands the press event straight to the caller.
 */
import {type GestureResponderEvent, Pressable, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {getLocalizedString} from '@/localization/localization'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {fontFamily} from '../tokens/fonts'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

export const listHeaderButtonTestId = 'listHeaderButton:Component'
export const listHeaderTextTestId = 'listHeaderButtonHeaderText:Component'
export const listSubTitleHeaderTextTestId = 'listSubTitleHeaderTextTestId:Component'

/**
 * Missing texts become empty strings, so both text elements are rendered either way.
 */
type ListHeaderButtonProps = {
  headerText?: string
  subtitleText?: string
  onPressProp?: (event: GestureResponderEvent) => void
}

/**
 * Builds on `Pressable` instead of `Touchable`, so it has to set the role itself and doesn't dim
 * while pressed. The label is a fixed localized text that screen readers announce in place of the
 * heading and subtitle, so a change to those isn't heard.
 */
export function ListHeaderButton({headerText = '', subtitleText = '', onPressProp}: ListHeaderButtonProps) {
  return (
    <Pressable
      testID={listHeaderButtonTestId}
      accessibilityRole="button"
      accessibilityLabel={getLocalizedString('accessibilityLabel.couponDetailScanProductClick')}
      onPress={onPressProp}
    >
      <View style={styles.row}>
        <View style={styles.barcode}>
          <Glyphs.BarcodeIcon size={32} color={readColor(Core.Primary.p60)} />
        </View>
        <View style={styles.texts}>
          <Text testID={listHeaderTextTestId} style={styles.heading}>
            {headerText}
          </Text>
          <Text testID={listSubTitleHeaderTextTestId} style={styles.subtitle}>
            {subtitleText}
          </Text>
        </View>
        <Glyphs.RightCaratIcon size={16} color={readColor(Core.Neutral.n90)} />
      </View>
    </Pressable>
  )
}

/**
 * `texts` takes the free width and so pushes the caret to the end of the row. The gap of 8 and the
 * barcode's margin of 16 put 24 between the barcode box and the texts, before scaling, while the
 * caret has only the gap. The row has padding below but none above.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(8),
    paddingHorizontal: WD(20),
    paddingBottom: HD(16),
    backgroundColor: readColor(Core.white),
  },
  barcode: {
    width: WD(36),
    height: HD(36),
    marginRight: WD(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: {flex: 1},
  heading: {...KXStyle.preset06_bold, color: readColor(Core.Neutral.n90)},
  subtitle: {
    fontFamily: fontFamily.AgendaRegular,
    fontSize: KX(16),
    lineHeight: KX(24),
    color: readColor(Core.Neutral.n80),
  },
})
