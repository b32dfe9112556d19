/*
 * Draws one entry of the order history as a pressable card: status, estimate, order number with
 * date, and a strip of product pictures. The whole card is a single press target, which opens the
 * status screen with parameters derived from the entry. The strip is limited in length, and a
 * badge counts the lines it leaves out.
 */
import {StyleSheet, View} from 'react-native'
import {OrderTileIcon} from '@/assets/icons/orders'
import {Touchable} from '@/components/buttons/Touchable'
import {getListKeys} from '@/components/lists/listKeys'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import type {OrderStatusEntry} from '@/normalize/orders'
import type {OrderItemRecord} from '@/types/order'
import {OrderItemStatus} from '@/utils/constants/orders'
import {getOrderStatusLabel, getOrderStatusParams} from '@/utils/orderStatus'
import RouteNames from '@/utils/routeNames'
import {OrderText} from '../OrderText'
import {getIdAndDate} from '../orderTexts'

/**
 * Serves both as the cut for the pictures and as the start of the badge's count, so the two cannot
 * drift apart.
 */
const shownPictures = 4

/** One row of the order history. Pressing it opens the status of its items. */
export function OrderTile({orderData}: {orderData: OrderStatusEntry}) {
  const navigation = useNavigation()
  // Items must be an array, since its length is read without a check; an empty one leaves out the
  // separator and the strip. The comparison with 0 matters there: a bare length of 0 would be
  // rendered as text outside a Text element, which React Native rejects.
  const {itemStatus, estimatedStatus, orderId, orderDate, items} = orderData
  // The ready colour is added for the pickup status alone. For other statuses the style array
  // holds false, which React Native skips.
  return (
    <Touchable
      onPress={() => navigation.navigate(RouteNames.orderStatusScreen, getOrderStatusParams(orderData))}
      style={styles.card}
      testID="OrderTile:Container"
    >
      <OrderText
        style={[KXStyle.preset07_bold, itemStatus === OrderItemStatus.ReadyForPickup && styles.ready]}
        testID="OrderTile:Status"
      >
        {getOrderStatusLabel(itemStatus)}
      </OrderText>
      <View style={styles.estimateRow}>
        <OrderText style={styles.estimate} testID="OrderTile:Estimate">
          {estimatedStatus}
        </OrderText>
        <OrderTileIcon />
      </View>
      <OrderText style={KXStyle.preset10} testID="OrderTile:IdAndDate">
        {getIdAndDate(orderId, orderDate)}
      </OrderText>
      {items.length > 0 && <Pictures lines={items} />}
    </Touchable>
  )
}

/**
 * Six lines give four pictures and a "+2" badge, five give "+1", and with four or fewer there is
 * no badge. The count is of order lines, so a line with quantity 3 adds one picture.
 */
function Pictures({lines}: {lines: OrderItemRecord[]}) {
  // Keys are made for the full list and looked up by index. This fits the shortened list because
  // the slice starts at 0, which leaves the positions unchanged.
  const keys = getListKeys(lines, line => line.productId)
  return (
    <>
      <ThinLine style={styles.separator} />
      <View style={styles.pictures}>
        {lines.slice(0, shownPictures).map((line, index) => (
          <View key={keys[index]} style={styles.box} testID="OrderTile:Image">
            <ProductImage imageURL={line.image?.imageURL} accessibilityLabel="" styles={styles.picture} />
          </View>
        ))}
        {lines.length > shownPictures && (
          <View style={styles.badge}>
            <Text
              accessibilityLabel="Image Count"
              style={KXStyle.preset09_bold}
              testID="OrderTile:ImageCount"
            >
              {`+${lines.length - shownPictures}`}
            </Text>
          </View>
        )}
      </View>
    </>
  )
}

/**
 * Shared by the picture box and the badge. The const assertion keeps the literal types, since a
 * plain string type would not be accepted as an alignment once spread into the styles.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const

/**
 * The badge's radius is half its width, which rounds it fully; change the two together.
 */
const styles = StyleSheet.create({
  card: {
    gap: HD(4),
    marginTop: HD(12),
    marginHorizontal: WD(20),
    padding: WD(16),
    borderRadius: WD(8),
    backgroundColor: readColor(Core.white),
  },
  ready: {color: readColor(Core.Primary.p60)},
  estimateRow: {flexDirection: 'row', alignItems: 'center', gap: WD(8)},
  estimate: {...KXStyle.preset07, flex: 1},
  separator: {marginVertical: HD(8)},
  pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: WD(8)},
  box: {
    ...centred,
    width: WD(51),
    height: HD(51),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n20),
  },
  picture: {width: WD(40), height: HD(40)},
  badge: {
    ...centred,
    width: WD(50),
    height: HD(50),
    borderRadius: WD(25),
    backgroundColor: readColor(Core.Neutral.n20),
  },
})
