/*
 * Lays out the confirmation page from the order and payment it is given, and adds the text message
 * settings that go with it. The order fills the thanks card, address, items, payment and summary,
 * while useOrderTextUpdates supplies the phone number, the settings header and the state of two
 * sheets. A press in the header opens the settings sheet, which can in turn hand over to the phone
 * number prompt.
 */
import {CartCheckoutHeader} from '@/components/organisms/orderBlocks/CartCheckoutHeader'
import {GreyBand} from '@/components/organisms/orderBlocks/dividers'
import {KXOrderSummary} from '@/components/organisms/orderBlocks/KXOrderSummary'
import {SmsOptPhoneNumber} from '@/components/organisms/phoneChange/SmsOptPhoneNumber'
import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {KXSMSNotificationHeader} from '@/components/organisms/textUpdates/KXSMSNotificationHeader'
import {SmsModal} from '@/components/organisms/textUpdates/SmsModal'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {HD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {OrderRecord} from '@/types/order'
import {ItemsOrder} from '../items/ItemsOrder'
import {OrderPage} from '../OrderPage'
import {OrderStatusAddressComponent} from '../OrderStatusAddressComponent'
import {getCityStateZip, getCustomerName} from '../orderTexts'
import {ConfirmedPayment, type UsedPayment} from './ConfirmedPayment'
import {KXOrderConfirmationComponent} from './KXOrderConfirmationComponent'
import {useOrderTextUpdates} from './useOrderTextUpdates'

/**
 * The order is partial, so each field may be missing. That is why nested fields are read with
 * optional chaining and the blocks below have to cope with undefined.
 */
type OrderConfirmationContainerProps = {order: Partial<OrderRecord>; payment?: UsedPayment}

/**
 * React elements are immutable, so this single one can stand in several places on the page.
 */
const band = <GreyBand height={HD(16)} />

export function OrderConfirmationContainer({order, payment}: OrderConfirmationContainerProps) {
  // Called once here so that the header, the settings sheet and the phone prompt share the same
  // state. Separate calls would each hold their own, and the header's button would open nothing.
  const {phoneNumber, header, sheet, isPhonePromptOpen, setIsPhonePromptOpen} = useOrderTextUpdates()
  // The address block draws on both address records: the street, city line and email come from
  // shippingAddress, the second line and the customer's name from shippingDetails. The phone
  // number beside them is the one in the profile, not one from the order.
  const {shippingAddress, shippingDetails, totalPriceInfo: totals} = order
  // The sheets are siblings of the page, not part of its content. Both slots stay mounted and
  // their content comes and goes, with a false value rendering nothing.
  return (
    <>
      <OrderPage
        title={getLocalizedString('orderConfirmation.orderConfirmationTitle')}
        testID="OrderConfirmation"
      >
        <KXOrderConfirmationComponent orderId={order.orderId} />
        <OrderStatusAddressComponent
          isOrderConfirmation
          name={getLocalizedString('heading')}
          addressLine1={shippingAddress?.address1}
          addressLine2={shippingDetails?.address2}
          addressLine3={getCityStateZip(shippingAddress)}
          customerName={getCustomerName(shippingDetails)}
          email={shippingAddress?.email}
          phoneNo={phoneNumber}
        />
        {band}
        <KXSMSNotificationHeader
          heading={getLocalizedString('smsNotification.smsUpdates')}
          subheading={getLocalizedString('smsNotification.optional')}
          showNestedEditButton
          {...header}
        />
        {band}
        <ItemsOrder cartData={order.cart?.items} />
        {band}
        <CartCheckoutHeader
          showLeftIcon={false}
          heading={getLocalizedString('paymentOption.paymentInformation')}
        />
        <ConfirmedPayment payment={payment} total={totals?.total} />
        {band}
        <KXOrderSummary
          itemTotalValueText={formatAmount(totals?.subTotal)}
          estimatedTaxValueText={formatAmount(totals?.tax)}
          estimatedTotalValueText={formatAmount(totals?.total)}
        />
        {band}
      </OrderPage>
      <SheetSlot>{sheet && <SmsModal {...sheet} />}</SheetSlot>
      <SheetSlot>
        {isPhonePromptOpen && (
          <SmsOptPhoneNumber
            showPhoneUpdateModal
            setShowPhoneUpdateModal={setIsPhonePromptOpen}
            phoneNumber={phoneNumber}
          />
        )}
      </SheetSlot>
    </>
  )
}
