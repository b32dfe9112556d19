/*
 * Draws the tiles of the recent orders carousel. An order tile shows the status, the estimate and
 * the first pictures with their quantities, and a press opens that order's status screen. The
 * closing tile shares the frame but leads to the full order list.
 */
import {View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Text} from '@/components/text/Text'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import type {OrderStatusEntry} from '@/normalize/orders'
import {getOrderStatusLabel, getOrderStatusParams} from '@/utils/orderStatus'
import RouteNames from '@/utils/routeNames'
import {styles} from './RecentOrderTile.styles'

/**
 * The pictures shown before the rest become a number: with 2 items there is no pill, with 5 there
 * are two pictures and "+3".
 */
const MOST_PICTURES = 2

/**
 * The index starts at 0 and only numbers the tile: the test ID uses it as it is, while the spoken
 * label adds 1, so the first tile is read out as order 1, followed by its status.
 */
export function RecentOrderTile({item, index}: {item: OrderStatusEntry; index: number}) {
  const navigation = useNavigation()
  const {itemStatus, estimatedStatus, items} = item
  const status = getOrderStatusLabel(itemStatus)

  // Pictures are keyed by their place, since only the first two are drawn. The address falls back
  // to image.url when imageURL is null or undefined, and an item without an image passes undefined
  // on to ProductImage.
  return (
    <Touchable
      onPress={() => navigation.navigate(RouteNames.orderStatusScreen, getOrderStatusParams(item))}
      style={styles.tile}
      testID={`RecentOrderTile:Order${index}`}
    >
      <Text
        accessibilityLabel={`${getLocalizedString('orderStatus.order')} ${index + 1}. ${status}`}
        style={styles.status}
        testID="RecentOrderTile:Status"
      >
        {status}
      </Text>
      <Text numberOfLines={2} style={KXStyle.preset09} testID="RecentOrderTile:EstimatedStatus">
        {estimatedStatus}
      </Text>
      <View style={styles.items}>
        <View style={[styles.pictures, items.length === 1 && styles.onePicture]}>
          {items.slice(0, MOST_PICTURES).map(({image, quantity}, place) => (
            <View key={place} testID="RecentOrderTile:Item">
              <ProductImage
                imageURL={image?.imageURL ?? image?.url}
                accessibilityLabel=""
                styles={styles.picture}
              />
              <View style={styles.dot}>
                <Text style={styles.quantity}>{quantity}</Text>
              </View>
            </View>
          ))}
        </View>
        {items.length > MOST_PICTURES && (
          <View style={styles.pill}>
            <Text style={KXStyle.preset09_bold} testID="RecentOrderTile:MoreItems">
              {`+${items.length - MOST_PICTURES}`}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  )
}

/**
 * Needs no order data, because the carousel decides whether it appears. Its style is laid over the
 * normal tile's, so it keeps the same width and margin and fits the snapping step.
 */
export function AllOrdersTile() {
  const navigation = useNavigation()
  return (
    <Touchable
      onPress={() => navigation.navigate(RouteNames.orderListScreen)}
      style={[styles.tile, styles.closingTile]}
      testID="RecentOrderTile:ViewAllOrders"
    >
      <Text style={styles.question}>{getLocalizedString('recentOrderTile.contentTxt')}</Text>
      <Text style={styles.link}>{getLocalizedString('recentOrderTile.viewAllOrders')}</Text>
    </Touchable>
  )
}
