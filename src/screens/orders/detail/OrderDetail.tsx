/*
 * Shows a heading and three rows with the order's date, number and total. The total row joins the
 * currency sign, the amount and the item count into one text.
 */
import {StyleSheet, View} from 'react-native'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {currencyType} from '@/utils/formats'
import {OrderText} from '../OrderText'

type OrderDetailProps = {
  orderDate?: string
  orderId?: string
  total?: number
  /**
   * Supplied by the caller, which decides what counts as an item.
   */
  quantity: number
  currency: string
}

/** An order's date, number and total. */
export function OrderDetail({orderDate, orderId, total, quantity, currency}: OrderDetailProps) {
  // A total of 12.5 USD with 3 items gives "$12.5 (3 items)"; the amount is not padded to two
  // decimals. Without a total the sign stands alone, as in "$ (1 item)", while a total of 0 is
  // printed because ?? replaces just null and undefined.
  const sum = `${currencyType(currency)}${total ?? ''} (${quantity} ${quantity > 1 ? 'items' : 'item'})`
  return (
    <View style={styles.block} testID="OrderDetail:Container">
      <OrderText accessibilityRole="header" style={KXStyle.preset06_bold} testID="OrderDetail:Title">
        {getLocalizedString('orderDetails.title')}
      </OrderText>
      <ThinLine />
      <Row label={getLocalizedString('orderDetails.orderDate')} value={orderDate} testID="OrderDetail:Date" />
      <Row label={getLocalizedString('orderDetails.order')} value={orderId} testID="OrderDetail:OrderId" />
      <Row label={getLocalizedString('orderDetails.orderTotal')} value={sum} testID="OrderDetail:Total" />
    </View>
  )
}

/**
 * A missing value becomes an empty text through the default in OrderText, so the row keeps its
 * label and its place.
 */
function Row({label, value, testID}: {label: string; value?: string; testID: string}) {
  return (
    <View style={styles.row}>
      <OrderText style={KXStyle.preset08}>{label}</OrderText>
      <OrderText style={styles.value} testID={testID}>
        {value}
      </OrderText>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {gap: HD(12), paddingHorizontal: WD(20), paddingVertical: HD(16)},
  row: {flexDirection: 'row', gap: WD(16)},
  value: {...KXStyle.preset08_bold, flex: 1, textAlign: 'right'},
})
