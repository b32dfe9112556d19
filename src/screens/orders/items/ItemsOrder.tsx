import {StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {getListKeys} from '@/components/lists/listKeys'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {OrderItemRecord} from '@/types/order'
import {OrderText} from '../OrderText'
import {type LineFlags, OrderLine} from './OrderLine'

type ItemsOrderProps = LineFlags & {cartData?: OrderItemRecord[]; isOrderReturned?: boolean}

const headingOf = ({isOrderReturned, isOrderCancelled, isOrderChanged}: ItemsOrderProps) => {
  if (isOrderReturned) return 'itemSOrder.itemReturned'
  if (isOrderCancelled) return 'itemSOrder.itemCancelled'
  return isOrderChanged ? 'itemSOrder.itemChanged' : 'itemSOrder.itemOrder'
}

/** One titled group of an order's lines. */
export function ItemsOrder({cartData = [], ...flags}: ItemsOrderProps) {
  const keys = getListKeys(cartData, line => line.productId)
  return (
    <View style={styles.group} testID="ItemsOrder:Container">
      <OrderText accessibilityRole="header" style={styles.heading} testID="ItemsOrder:Heading">
        {getLocalizedString(headingOf(flags))}
      </OrderText>
      <ThinLine />
      {cartData.map((line, index) => (
        <RowBoundary key={keys[index]} item={line}>
          {index > 0 && <ThinLine style={styles.separator} />}
          <OrderLine line={line} {...flags} />
        </RowBoundary>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  group: {backgroundColor: readColor(Core.white)},
  heading: {...KXStyle.preset06_bold, paddingHorizontal: WD(20), paddingVertical: HD(16)},
  separator: {marginHorizontal: WD(20)},
})
