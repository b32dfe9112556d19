import {StyleSheet, View} from 'react-native'
import type {Icon} from '@/assets/icons/drawing'
import {Home, OrderPlacedIcon, OrderReadyForPickup, orderPickedUp, shipping} from '@/assets/icons/orders'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getOrderStepByStatus, hasDeliveryIcons} from '../statusRules'

const stateOf = (isDone: boolean) => (isDone ? 'done' : 'toDo')

/** The timeline: placed, ready or on its way, received. */
export function OrderStatusHorizontalBar({orderStatus}: {orderStatus?: string}) {
  const step = getOrderStepByStatus(orderStatus)
  const [second, third] = hasDeliveryIcons(orderStatus)
    ? [shipping, Home]
    : [OrderReadyForPickup, orderPickedUp]
  return (
    <View style={styles.bar} testID="OrderStatusHorizontalBar:Container">
      <View style={[styles.holder, styles.done]}>
        <OrderPlacedIcon />
      </View>
      <Stage Mark={second} isDone={step > 0} />
      <Stage Mark={third} isDone={step > 1} />
    </View>
  )
}

/** Half of the bar, and the icon at its end. */
function Stage({Mark, isDone}: {Mark: Icon; isDone: boolean}) {
  const state = stateOf(isDone)
  return (
    <>
      <View style={[styles.half, styles[state]]} />
      <View style={[styles.holder, styles[state]]} testID={`OrderStatusHorizontalBar:${state}`}>
        <Mark color={readColor(isDone ? Core.white : Core.Neutral.n80)} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', marginTop: HD(12)},
  // Extends below the round icons, so that there is no gap at their edges.
  half: {flex: 1, height: HD(6), marginHorizontal: -2},
  holder: {
    zIndex: 1,
    width: WD(36),
    height: HD(36),
    borderRadius: WD(18),
    alignItems: 'center',
    justifyContent: 'center',
  },
  done: {backgroundColor: readColor(Core.Primary.p60)},
  toDo: {backgroundColor: readColor(Core.Primary.p20)},
})
