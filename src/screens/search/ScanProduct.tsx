/*
 * Draws a divider and a button that opens the scanner through `onScanButtonPress`.
 * `SearchComponent` shows both while its search bar is active.
 */
import {Keyboard, StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {onScanButtonPress} from '@/components/organisms/searchBar/scanButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'

/** The row below the suggestions that leads to the scanner. */
export function ScanProduct() {
  const navigation = useNavigation()
  const openScanner = () => {
    // The search bar may still have the focus, so the keyboard is closed before the scanner opens.
    Keyboard.dismiss()
    onScanButtonPress(navigation)
  }
  // The fragment adds no view, so the divider and the button are laid out directly by the parent,
  // one below the other in a column.
  return (
    <>
      <View
        accessibilityLabel={getLocalizedString('searchProduct.divider')}
        role="separator"
        style={styles.divider}
      />
      <Touchable
        accessibilityLabel={getLocalizedString('searchProduct.scanButton')}
        onPress={openScanner}
        style={styles.row}
        testID="ScanButton:Button"
      >
        <Glyphs.BarcodeIcon size={24} color={readColor(Core.brand)} />
        <Text style={KXStyle.preset07_bold}>{getLocalizedString('searchProduct.ScanTitle')}</Text>
      </Touchable>
    </>
  )
}

/**
 * The divider stays 1 high on every screen, while the row's height and gap are scaled.
 */
const styles = StyleSheet.create({
  divider: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: WD(12), height: HD(56)},
})
