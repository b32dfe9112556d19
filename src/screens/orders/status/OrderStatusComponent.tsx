import {StyleSheet, View} from 'react-native'
import KXRowView from '@/components/layout/KXRowView'
import {CartCheckoutHeader} from '@/components/organisms/orderBlocks/CartCheckoutHeader'
import {GreyBand, ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getCancellationReason} from '@/config/configuration'
import {useProfile, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {readEmail} from '@/localStorage/profile'
import type {ShownOrder} from '@/types/order'
import {ItemsOrderStatusList} from '../items/ItemsOrderStatusList'
import {OrderPage} from '../OrderPage'
import {OrderStatusAddressComponent} from '../OrderStatusAddressComponent'
import {getCityStateZip, getCustomerName} from '../orderTexts'
import {isCanceled, isShipped} from '../statusRules'
import {KXCancellationReason} from './KXCancellationReason'
import {OrderStatusHeaderComponent} from './OrderStatusHeaderComponent'
import {OrderStatusSupportComponent} from './OrderStatusSupportComponent'

type OrderStatusComponentProps = {
  order: ShownOrder
  onBackPress: () => void
  onPickupPress: () => void
  onItemsPress: () => void
  onFullOrderPress: () => void
}

const band = <GreyBand height={HD(16)} />

export function OrderStatusComponent({order, ...on}: OrderStatusComponentProps) {
  const email = useStored(readEmail)
  const cancellationReason = useStored(getCancellationReason)
  const profile = useProfile()
  const {itemStatus, estimatedStatus, shippingDetails: place, items = []} = order
  const isPartlyUnfulfilled =
    !isCanceled(order.orderStatus) && items.some(line => isCanceled(line.itemStatus))
  const itemsInOrder = getLocalizedString('orderStatus.itemsInOrder')
  const frame = {
    title: getLocalizedString('orderStatus.orderStatusTitle'),
    onBackPress: on.onBackPress,
    testID: 'OrderStatus',
  }
  // Renders no address: a deep link can open this for a guest, and the last shopper's address is still stored.
  if (!order.orderId) return <OrderPage {...frame}>{null}</OrderPage>

  return (
    <OrderPage {...frame} isPartlyUnfulfilled={isPartlyUnfulfilled}>
      <View style={styles.head}>
        <OrderStatusHeaderComponent
          orderNumber={order.orderId}
          webOrderDate={order.orderDate}
          pickupDeliveryDate={estimatedStatus}
          orderStatus={itemStatus}
          onPickupButtonClick={on.onPickupPress}
          testID="OrderStatusHeader:Container"
        />
        {!isCanceled(itemStatus) && (
          <View
            accessibilityLabel={itemsInOrder}
            role="group"
            style={styles.itemsRow}
            testID="OrderStatus:ItemsInOrder"
          >
            <ThinLine />
            <KXRowView
              title={`${itemsInOrder} (${items.length})`}
              showRightIcon
              showSubTitle={isPartlyUnfulfilled}
              subTitleText={getLocalizedString('orderStatus.itemsCanceled')}
              subTitleTextStyle={styles.sale}
              orderDetailsStyle={styles.inCard}
              onPress={on.onItemsPress}
            />
          </View>
        )}
      </View>
      {isCanceled(itemStatus) ? (
        <KXCancellationReason reasons={cancellationReason} />
      ) : (
        <OrderStatusAddressComponent
          isWebOrder={isShipped(itemStatus)}
          name={getLocalizedString('heading')}
          addressLine1={place?.address1}
          addressLine2={place?.address2}
          addressLine3={getCityStateZip(place)}
          customerName={getCustomerName(place)}
          email={place?.email}
          phoneNo={profile?.phoneNumber ?? ''}
          orderEstimate={estimatedStatus}
          orderTrackingNumber={order.orderTrackingNumber}
        />
      )}
      {band}
      <ItemsOrderStatusList cartData={items} />
      {items.length > 0 && band}
      <CartCheckoutHeader showLeftIcon={false} heading={getLocalizedString('orderStatus.orderDetails')} />
      <ThinLine />
      <View testID="OrderStatus:ViewFullOrderDetails">
        <KXRowView
          title={getLocalizedString('orderStatus.viewFullOrderDetails')}
          showRightIcon
          onPress={on.onFullOrderPress}
        />
      </View>
      <OrderStatusSupportComponent
        email={email}
        heading1={getLocalizedString('supportInfoSection.heading1')}
        heading2={getLocalizedString('orderStatus.supportHeading2')}
        heading3={getLocalizedString('orderStatus.supportHeading3')}
        orderStatus={itemStatus}
        testID="OrderStatusSupport:Container"
      />
    </OrderPage>
  )
}

const styles = StyleSheet.create({
  head: {paddingHorizontal: WD(20), paddingVertical: HD(16), backgroundColor: readColor(Core.Neutral.n15)},
  itemsRow: {
    borderBottomLeftRadius: WD(8),
    borderBottomRightRadius: WD(8),
    backgroundColor: readColor(Core.white),
  },
  inCard: {paddingHorizontal: WD(16)},
  sale: {color: readColor(Core.Support.sale)},
})
