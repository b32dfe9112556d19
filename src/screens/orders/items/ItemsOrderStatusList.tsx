import {StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import type {OrderItemRecord} from '@/types/order'
import {ItemsOrder} from './ItemsOrder'
import {groupLines} from './orderLines'

/** An order's lines, grouped by what happened to them. */
export function ItemsOrderStatusList({cartData = []}: {cartData?: OrderItemRecord[]}) {
  const {unchanged, changed, cancelled, returned} = groupLines(cartData)
  return (
    <View style={styles.groups} testID="ItemsOrderStatusList:Container">
      {unchanged.length > 0 && <ItemsOrder isOrderDetail cartData={unchanged} />}
      {changed.length > 0 && <ItemsOrder isOrderDetail isOrderChanged cartData={changed} />}
      {cancelled.length > 0 && <ItemsOrder isOrderDetail isOrderCancelled cartData={cancelled} />}
      {returned.length > 0 && <ItemsOrder isOrderDetail isOrderReturned cartData={returned} />}
    </View>
  )
}

const styles = StyleSheet.create({
  groups: {gap: HD(16), backgroundColor: readColor(Core.Neutral.n15)},
})
