/*
 * Shows how a placed order was paid: a card row, a PayPal row, or nothing. Card details are tested
 * first, so a payment that carries both card details and a PayPal token appears as a card. The
 * total is printed in the PayPal row and is not passed on to the card row.
 */
import {StyleSheet, View} from 'react-native'
import {PaypalLogo} from '@/assets/icons/cards'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {getShownCard, PaymentInformation} from '@/components/organisms/orderBlocks/PaymentInformation'
import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from '@/types/payment'
import {OrderPaymentType} from '@/utils/constants/payment'
import {OrderText} from '../OrderText'

/**
 * One value can hold the fields of either way of paying, so the component decides by which field
 * is filled and not by a type tag.
 */
export type UsedPayment = PaymentInstrumentsCBS & PayPalPaymentInformation

export function ConfirmedPayment({payment, total}: {payment?: UsedPayment; total?: number}) {
  if (payment?.cardDetails) {
    return (
      <>
        <ThinLine />
        <PaymentInformation
          paymentType={OrderPaymentType.CYBER_SOURCE}
          cardDetails={getShownCard(payment.cardDetails)}
        />
      </>
    )
  }
  // Reached without card details. In the row below, a total of 0 or undefined drops the amount,
  // while 10.5 reads $10.50.
  if (!payment?.payPalToken) return null
  return (
    <>
      <ThinLine />
      <View style={styles.row} testID="OrderConfirmation:PayPal">
        <PaypalLogo />
        <OrderText style={styles.text}>{getLocalizedString('paymentOption.paidByPaypal')}</OrderText>
        {total ? (
          <Text
            accessibilityLabel={getLocalizedString('orderSummary.estimatedTotal')}
            style={KXStyle.preset08_bold}
          >
            {`$${formatAmount(total)}`}
          </Text>
        ) : null}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(16),
  },
  text: {...KXStyle.preset08, flex: 1},
})
