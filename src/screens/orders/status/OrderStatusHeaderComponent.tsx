import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {OrderText} from '../OrderText'
import {getIdAndDate} from '../orderTexts'
import {getOrderStatusText, isCanceled, isReadyForPickup} from '../statusRules'
import {OrderStatusHorizontalBar} from './OrderStatusHorizontalBar'

type OrderStatusHeaderProps = {
  orderNumber?: string
  webOrderDate?: string
  pickupDeliveryDate?: string
  orderStatus?: string
  onPickupButtonClick?: () => void
  testID?: string
}

/** Shows the order's status. Unless the order was canceled, the row with its items completes the box below. */
export function OrderStatusHeaderComponent({
  orderNumber,
  webOrderDate,
  pickupDeliveryDate,
  orderStatus,
  onPickupButtonClick,
  testID = '',
}: OrderStatusHeaderProps) {
  const pickupOrder = getLocalizedString('orderStatus.pickupOrder')
  const sentence = getOrderStatusText(orderStatus)
  return (
    <View style={[styles.box, isCanceled(orderStatus) && styles.closedBox]} testID={testID}>
      <OrderText style={styles.idAndDate} testID="OrderStatusHeader:IdAndDate">
        {getIdAndDate(orderNumber, webOrderDate)}
      </OrderText>
      <OrderText
        accessibilityRole={sentence ? 'header' : undefined}
        style={KXStyle.preset03_bold}
        testID="OrderStatusHeader:Status"
      >
        {sentence}
      </OrderText>
      <OrderText style={KXStyle.preset07} testID="OrderStatusHeader:Estimate">
        {pickupDeliveryDate}
      </OrderText>
      {!isCanceled(orderStatus) && <OrderStatusHorizontalBar orderStatus={orderStatus} />}
      {isReadyForPickup(orderStatus) && (
        <KXButton
          type="emphasisBrand"
          size="small"
          title={pickupOrder}
          accessibilityLabel={pickupOrder}
          onPress={() => onPickupButtonClick?.()}
          style={styles.button}
          testID="OrderStatusHeader:PickupButton"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    gap: HD(4),
    padding: WD(16),
    borderTopLeftRadius: WD(8),
    borderTopRightRadius: WD(8),
    backgroundColor: readColor(Core.white),
  },
  closedBox: {borderBottomLeftRadius: WD(8), borderBottomRightRadius: WD(8)},
  idAndDate: {...KXStyle.preset09, color: readColor(Core.Neutral.n70)},
  button: {marginTop: HD(12)},
})
