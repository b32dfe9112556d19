/*
 * Shows how the order will be paid: a header with an action, and below it either the card or the
 * PayPal note. `paymentType` selects the part that is drawn, and `card` only supplies the details
 * for a card payment. The one action, to add or to edit, is handed to the parent through
 * `onAddEditPayment`.
 */
import {StyleSheet, View} from 'react-native'
import {AddCard, PaypalLogo} from '@/assets/icons/cards'
import {CartCheckoutHeader} from '@/components/organisms/orderBlocks/CartCheckoutHeader'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {getShownCard, PaymentInformation} from '@/components/organisms/orderBlocks/PaymentInformation'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {PaymentInstrumentsCBS} from '@/types/payment'
import {OrderPaymentType} from '@/utils/constants/payment'

type PaymentSectionProps = {
  paymentType: OrderPaymentType
  /**
   * Taken apart in the parameter list, so an object is needed even for PayPal or no payment. Its
   * `cardDetails` may be missing, and then no card is drawn.
   */
  card: PaymentInstrumentsCBS
  onAddEditPayment: () => void
}

export function PaymentSection({paymentType, card: {cardDetails}, onAddEditPayment}: PaymentSectionProps) {
  // Decides between the words for edit and add, and whether a line separates the header from the
  // details.
  const hasPayment = paymentType !== OrderPaymentType.NONE
  return (
    <>
      <CartCheckoutHeader
        leftIcon={<AddCard />}
        heading={getLocalizedString('paymentOption.paymentInformation')}
        showRightActionButton
        rightActionButtonText={getLocalizedString(hasPayment ? 'paymentOption.edit' : 'paymentOption.add')}
        onRightButtonClick={onAddEditPayment}
        testID="CheckoutComponent:PaymentHeader"
      />
      {hasPayment && <ThinLine style={styles.line} />}
      {paymentType === OrderPaymentType.CYBER_SOURCE && cardDetails && (
        <PaymentInformation paymentType={paymentType} cardDetails={getShownCard(cardDetails)} />
      )}
      {paymentType === OrderPaymentType.PAYPAL && (
        <View style={styles.payPal} testID="CheckoutComponent:PayPal">
          <PaypalLogo />
          <Text style={styles.description}>{getLocalizedString('paymentOption.paypalDescription')}</Text>
        </View>
      )}
    </>
  )
}

/**
 * `flex: 1` gives the description the width left beside the logo, so a long text wraps within the
 * row.
 */
const styles = StyleSheet.create({
  line: {marginHorizontal: WD(20)},
  payPal: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(16),
  },
  description: {...KXStyle.preset08, flex: 1},
})
