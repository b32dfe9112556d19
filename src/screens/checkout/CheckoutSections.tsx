/*
 * Lays out the checkout from pickup details down to the support section, with grey bands in
 * between. It holds no checkout state: cart, store, payment and text choices come from the parent,
 * and presses go back through their callbacks. Promotions and the email are the exception, read
 * from storage here.
 */
import {GreyBand} from '@/components/organisms/orderBlocks/dividers'
import {KXOrderSummary} from '@/components/organisms/orderBlocks/KXOrderSummary'
import {KXPromoCode, samplePromoCodes} from '@/components/organisms/orderBlocks/KXPromoCode'
import {getSummaryAmounts} from '@/components/organisms/pickupCart/cartRecord'
import {KXSMSNotificationHeader} from '@/components/organisms/textUpdates/KXSMSNotificationHeader'
import {HD} from '@/components/tokens/scaling'
import {isPromotionRedemptionEnabled} from '@/config/switches'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {readEmail} from '@/localStorage/profile'
import type {CartRecord} from '@/types/cart'
import type {StoreRecord} from '@/types/store'
import {HorizontalFlatList} from './HorizontalFlatList'
import {KXSupportingSection} from './KXSupportingSection'
import {PaymentSection} from './PaymentSection'
import {PickupDetails} from './PickupDetails'
import type {CheckoutPayment} from './useCheckoutPayment'
import type {TextUpdates} from './useTextUpdates'

type CheckoutSectionsProps = {
  /**
   * Undefined until a cart has loaded. The item list and the summary are rendered even then and
   * receive the undefined value.
   */
  cart?: CartRecord
  store?: StoreRecord | null
  payment: CheckoutPayment
  /**
   * An empty phoneNumber removes the whole text section.
   */
  textUpdates: TextUpdates
  /**
   * The payment sheet belongs to the parent, outside the scrolling content, so this section can
   * merely ask for it.
   */
  onAddEditPayment: () => void
}

/**
 * Optional sections carry their own band inside their fragment, so a hidden section doesn't leave
 * two bands in a row.
 */
const Band = () => <GreyBand height={HD(10)} />

/** The scrolling content of the checkout. */
export function CheckoutSections({
  cart,
  store,
  payment,
  textUpdates,
  onAddEditPayment,
}: CheckoutSectionsProps) {
  // When false, the promo codes disappear together with the band above them.
  const hasPromotions = useStored(isPromotionRedemptionEnabled)
  const email = useStored(readEmail)
  return (
    <>
      <PickupDetails store={store} />
      <HorizontalFlatList data={cart?.items} />
      <Band />
      <PaymentSection
        paymentType={payment.paymentType}
        card={payment.paymentInstrumentsCBS}
        onAddEditPayment={onAddEditPayment}
      />
      {textUpdates.phoneNumber !== '' && (
        <>
          <Band />
          <KXSMSNotificationHeader
            heading={getLocalizedString('smsNotification.smsUpdates')}
            subheading={getLocalizedString('smsNotification.optional')}
            showSmsOptedView={textUpdates.isOptedIn}
            mobileNumber={textUpdates.phoneNumber}
            showRightActionButton
            rightActionButtonText={textUpdates.actionText}
            onRightButtonClick={textUpdates.openSheet}
          />
        </>
      )}
      {hasPromotions && (
        <>
          <Band />
          <KXPromoCode promoData={samplePromoCodes} />
        </>
      )}
      <Band />
      <KXOrderSummary
        {...getSummaryAmounts(cart)}
        taxText={getLocalizedString('orderDetails.Tax')}
        titleText={getLocalizedString('orderDetails.orderTotal')}
      />
      <KXSupportingSection profileEmailId={email} />
    </>
  )
}
