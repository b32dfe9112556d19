import {StyleSheet, useWindowDimensions} from 'react-native'
import {BarcodeGenerateComponent} from '@/components/organisms/barcode/BarcodeGenerateComponent'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {PICKUP_ORDER_BARCODE_WIDTH} from '@/utils/constants/orders'
import {OrderText} from '../OrderText'

type BarcodeBottomSheetProps = {
  isModalOpen: boolean
  toggleModal: () => void
  orderNumber?: string
  receiptNumber?: string
}

/** The barcode and order number that the shopper shows in the store. */
export function BarcodeBottomSheet({
  isModalOpen,
  toggleModal,
  orderNumber,
  receiptNumber,
}: BarcodeBottomSheetProps) {
  const {height} = useWindowDimensions()
  const numberLine = `${getLocalizedString('orderStatus.orderNumber')}${orderNumber ?? ''}`
  return (
    <BottomSheet
      visible={isModalOpen}
      onClose={toggleModal}
      closeOnSwipe={false}
      title={getLocalizedString('orderStatus.orderPickup')}
      showCloseButton
      height={height - HD(61)}
      style={styles.sheet}
      contentStyle={styles.content}
      closeTestID="BarcodeBottomSheet:Close"
      testID="BarcodeBottomSheet:Sheet"
    >
      <OrderText accessibilityRole="header" style={styles.heading} testID="BarcodeBottomSheet:Heading">
        {getLocalizedString('orderStatus.scanBarcode')}
      </OrderText>
      <BarcodeGenerateComponent code={String(receiptNumber ?? '')} width={PICKUP_ORDER_BARCODE_WIDTH} />
      <OrderText style={styles.receipt} testID="BarcodeBottomSheet:ReceiptNumber">
        {receiptNumber}
      </OrderText>
      <OrderText style={styles.orderNumber} testID="BarcodeBottomSheet:OrderNumber">
        {numberLine}
      </OrderText>
      <OrderText style={styles.advice} testID="BarcodeBottomSheet:PickupInfo">
        {getLocalizedString('orderStatus.scanBarcodePickupInfo')}
      </OrderText>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  sheet: {borderTopLeftRadius: WD(10), borderTopRightRadius: WD(10)},
  content: {alignItems: 'center', paddingHorizontal: WD(20), paddingVertical: HD(40)},
  heading: {...KXStyle.preset03_bold, marginBottom: HD(24), textAlign: 'center'},
  receipt: {...KXStyle.preset07_bold, marginTop: HD(8)},
  orderNumber: {...KXStyle.preset07_bold, marginTop: HD(24), textAlign: 'center'},
  advice: {...KXStyle.preset08, marginTop: HD(8), textAlign: 'center'},
})
