/*
 * Draws a one-row header: a back button, then a bordered frame that holds a search field and a
 * barcode button. Nothing can be typed here, because the field is a pressable with placeholder
 * text, and a press on it calls onClicked(true). The component keeps no state and does no
 * navigation itself; the presses go straight to the callbacks in the props, so the caller decides
 * what opens. Brand ZV gets rounder corners on the frame.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '../../assets/icons/Glyphs'
import {Touchable} from '../../components/buttons/Touchable'
import {Text} from '../../components/text/Text'
import {Core, readColor} from '../../components/tokens/colors'
import {HD, WD} from '../../components/tokens/scaling'
import {KXStyle} from '../../components/tokens/textPresets'
import {isAppZV} from '../../config/brand'
import {getLocalizedString} from '../../localization/localization'

type KXPlpSearchHeaderProps = {
  testID: string
  onBackPress: () => void
  onScanClick: () => void
  /**
   * Gets true on a press of the search field; this component does not pass false.
   */
  onClicked: (isClicked: boolean) => void
}

/** Leads to the search. Remove when the search screens' own bar of this name can be used here. */
export const KXPlpSearchHeader = ({testID, onBackPress, onScanClick, onClicked}: KXPlpSearchHeaderProps) => (
  <View style={styles.row} testID={testID}>
    <Touchable
      accessibilityLabel={getLocalizedString('accessibilityLabel.backButton')}
      onPress={onBackPress}
      style={styles.back}
      testID="KXPlpSearchHeader:backIcon"
    >
      <Glyphs.LeftCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
    </Touchable>
    <View style={[styles.frame, isAppZV() && styles.frameZV]}>
      <Touchable
        accessibilityRole="search"
        onPress={() => onClicked(true)}
        style={styles.field}
        testID="KXPlpSearchHeader:searchInput"
      >
        <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n90)} />
        <Text numberOfLines={1} style={styles.placeholder}>
          {getLocalizedString('kxPlpSearchHeader.placeholderText')}
        </Text>
      </Touchable>
      <Touchable
        accessibilityLabel={getLocalizedString('searchCoupons.scan')}
        onPress={onScanClick}
        style={styles.scan}
        testID="KXPlpSearchHeader:scan"
      >
        <Glyphs.BarcodeIcon size={20} color={readColor(Core.brand)} />
      </Touchable>
    </View>
  </View>
)

/**
 * The frame takes the width that the back button (48) and the right padding (20) leave. Inside it
 * the field takes what the scan button (44) leaves, and its text shrinks to one line instead of
 * pushing that button out. Colours in these styles are read once, when the module loads.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: HD(60), paddingRight: WD(20)},
  back: {width: WD(48), height: HD(48), alignItems: 'center', justifyContent: 'center'},
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: HD(44),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n40),
  },
  frameZV: {borderRadius: WD(8)},
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: '100%',
    paddingLeft: WD(12),
  },
  placeholder: {...KXStyle.preset08, flexShrink: 1, color: readColor(Core.Neutral.n70)},
  scan: {width: WD(44), height: '100%', alignItems: 'center', justifyContent: 'center'},
})
