/*
 * Lays out the full details of an order: date and total, items with their status, payment, store
 * address and price summary. It holds no state and loads nothing; the screen passes in the order,
 * the address and the back action. The items are sorted once, and the same list feeds the count,
 * the rows and the test for the banner about unfulfilled items.
 */
import {StyleSheet} from 'react-native'
import {CartCheckoutHeader} from '@/components/organisms/orderBlocks/CartCheckoutHeader'
import {GreyBand, ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {KXCheckoutAddress} from '@/components/organisms/orderBlocks/KXCheckoutAddress'
import {KXOrderSummary} from '@/components/organisms/orderBlocks/KXOrderSummary'
import {PaymentInformation} from '@/components/organisms/orderBlocks/PaymentInformation'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {OrderItemRecord, OrderShippingDetails, ShownOrder} from '@/types/order'
import {creditCardType, OrderPaymentType} from '@/utils/constants/payment'
import {ItemsOrderStatusList} from '../items/ItemsOrderStatusList'
import {countOf, getDescendingList} from '../items/orderLines'
import {OrderPage} from '../OrderPage'
import {getCityStateZip, getStreetLine} from '../orderTexts'
import {isCanceled} from '../statusRules'
import {OrderDetail} from './OrderDetail'

/**
 * The address comes separately from the order, because the screen picks it from a different field
 * depending on which record it shows.
 */
type ViewOrderDetailProps = {order: ShownOrder; place?: OrderShippingDetails; onBackPress: () => void}

/**
 * Translates the type stored with the order into the one PaymentInformation expects. A type that
 * is neither card nor PayPal, such as Gift, gives undefined, and then no payment block appears.
 */
const getPaymentType = (type?: string) => {
  if (type === creditCardType) return OrderPaymentType.CYBER_SOURCE
  return type === OrderPaymentType.PAYPAL ? OrderPaymentType.PAYPAL : undefined
}

/**
 * One cancelled unit is enough: a line with quantity 5 and cancelQuantity 1 counts, even if its
 * status is not a cancelled one.
 */
const isUnfulfilled = (line: OrderItemRecord) =>
  isCanceled(line.itemStatus) || countOf(line.cancelQuantity) > 0

const band = <GreyBand height={HD(16)} />

/**
 * The banner is for orders that are cancelled in part. An order cancelled as a whole is excluded
 * before its lines are looked at, and an order without lines never qualifies.
 */
export function ViewOrderDetail({order, place, onBackPress}: ViewOrderDetailProps) {
  const {payment, totalPriceInfo: totals} = order
  // Puts the largest quantity first, so 1, 5, 2 is shown as 5, 2, 1. The count in the order block
  // is the number of these lines and not the sum of their quantities: here 3 items, not 8.
  const lines = getDescendingList(order.items)
  // The card number is built from the last four digits, 1234 becoming *1234. Without digits it
  // stays empty, so that no lone asterisk is shown.
  return (
    <OrderPage
      title={getLocalizedString('orderConfirmation.viewOrderDetails')}
      onBackPress={onBackPress}
      isPartlyUnfulfilled={!isCanceled(order.orderStatus) && lines.some(isUnfulfilled)}
      testID="ViewOrderDetail"
    >
      <OrderDetail
        orderDate={order.orderDate}
        orderId={order.orderId}
        total={totals?.total}
        quantity={lines.length}
        currency="USD"
      />
      {band}
      <ItemsOrderStatusList cartData={lines} />
      <ThinLine style={styles.inset} />
      {band}
      <CartCheckoutHeader
        showLeftIcon={false}
        heading={getLocalizedString('paymentOption.paymentInformation')}
      />
      <ThinLine />
      <PaymentInformation
        paymentType={getPaymentType(payment?.type)}
        cardDetails={{
          cardType: payment?.cardType,
          cardNumber: payment?.lastFourDigits ? `*${payment.lastFourDigits}` : '',
          cardExpiryDate: payment?.cardExpiry,
        }}
      />
      {band}
      <KXCheckoutAddress
        isStoreInfo
        storeInfo={getLocalizedString('orderConfirmation.storeInfo')}
        name={getLocalizedString('heading')}
        address={getStreetLine(place?.address1, place?.address2)}
        address2={getCityStateZip(place)}
      />
      {band}
      <KXOrderSummary
        itemTotalValueText={totals?.subTotal}
        estimatedTaxValueText={totals?.tax}
        estimatedTotalValueText={totals?.total}
        taxText={getLocalizedString('orderDetails.Tax')}
        titleText={getLocalizedString('orderDetails.orderTotal')}
      />
    </OrderPage>
  )
}

const styles = StyleSheet.create({
  inset: {marginHorizontal: WD(20)},
})
