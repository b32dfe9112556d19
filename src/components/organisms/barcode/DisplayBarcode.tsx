/*
 * Shows a sheet with the digital ID header, the number of clipped coupons, the barcode and the
 * phone number. All its data comes from useDisplayBarcode, and the parent owns the open state: the
 * header's close button calls setIsRedeemCoupons with false, and the parent then has to unmount
 * the sheet.
 */
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import {ModalWindow} from '@/components/sheet/ModalWindow'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useIsFocused} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {BarcodeGenerateComponent} from './BarcodeGenerateComponent'
import {MyBarCode} from './MyBarCode'
import {useDisplayBarcode} from './useDisplayBarcode'

/** The sheet with the barcode for the cashier. Open while it is mounted; only its close button closes it. */
export function DisplayBarcode({setIsRedeemCoupons}: {setIsRedeemCoupons: (isOpen: boolean) => void}) {
  // scanData is undefined without a usable phone number. The barcode is then left out, while the
  // header, the count and the instruction remain.
  const {scanData, phoneLine, countText} = useDisplayBarcode()
  // Hides the sheet while another screen is in front, without unmounting it, so it reappears when
  // the shopper returns.
  const isFocused = useIsFocused()
  return (
    <ModalWindow
      animationType="slide"
      visible={isFocused}
      accessibilityLabel={getLocalizedString('myBarcode.barcodeTitle')}
    >
      <View style={styles.sheet}>
        <View testID="DisplayBarcode:HeaderView">
          <MyBarCode isModel closeVisible onClose={() => setIsRedeemCoupons(false)} />
        </View>
        <View style={styles.column}>
          <View style={styles.pill}>
            <Icons.DollarRedIcon width={18} height={18} />
            <Text testID="DisplayBarcode:ClippedCoupons" style={KXStyle.preset08_bold}>
              {countText}
            </Text>
          </View>
          {scanData && (
            <View testID="DisplayBarcode:BarcodeImage" style={styles.barcode}>
              <BarcodeGenerateComponent code={scanData} />
            </View>
          )}
          <Text testID="DisplayBarcode:InstructionText" style={styles.phone}>
            {phoneLine}
          </Text>
          <Text testID="DisplayBarcode:InstructionText" style={styles.instruction}>
            {getLocalizedString('myBarcode.instruction')}
          </Text>
        </View>
      </View>
    </ModalWindow>
  )
}

/**
 * The automatic top margin pushes the sheet to the bottom edge. Its white background is needed,
 * because the barcode draws only the black bars and leaves the spaces between them empty. The
 * rounded corners have the same radius as the band in MyBarCode, which lies on top of them; change
 * both together. The column's bottom padding moves the centred content up a little.
 */
const styles = StyleSheet.create({
  sheet: {
    height: '90%',
    marginTop: 'auto',
    borderTopLeftRadius: WD(10),
    borderTopRightRadius: WD(10),
    backgroundColor: readColor(Core.white),
  },
  column: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: HD(80)},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    marginBottom: HD(25),
    paddingVertical: HD(8),
    paddingHorizontal: WD(16),
    borderWidth: 1,
    borderRadius: WD(30),
    borderColor: readColor(Core.Neutral.n30),
  },
  // Moves the phone number up into the barcode's empty bottom margin.
  barcode: {marginBottom: HD(-16)},
  phone: {...KXStyle.preset06_bold, textAlign: 'center'},
  instruction: {...KXStyle.preset08, marginTop: HD(25), marginHorizontal: WD(40), textAlign: 'center'},
})
