import {useState} from 'react'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from '../../types/payment'
import {OrderPaymentType} from '../../utils/constants/payment'
import {usePaymentReset} from './usePaymentReset'

const {CYBER_SOURCE, PAYPAL, NONE} = OrderPaymentType

/** The chosen payment and what is wrong with it. The one supplied last counts. */
export const useCheckoutPayment = (approvedInCart: PayPalPaymentInformation = {}) => {
  const [paymentType, setPaymentType] = useState<OrderPaymentType>(approvedInCart.payPalToken ? PAYPAL : NONE)
  const [card, setCard] = useState<PaymentInstrumentsCBS>({})
  const [payPal, setPayPal] = useState(approvedInCart)
  const [showErrorPaymentInfo, setShowErrorPaymentInfo] = useState(false)
  const [isPayPalDeclined, setIsPayPalDeclined] = useState(false)

  usePaymentReset(() => {
    setPaymentType(NONE)
    setCard({})
    setPayPal({})
  })

  const choose = (type: OrderPaymentType) => {
    setPaymentType(type)
    setShowErrorPaymentInfo(false)
    setIsPayPalDeclined(false)
  }

  return {
    paymentType,
    payment: {[CYBER_SOURCE]: card, [PAYPAL]: payPal, [NONE]: undefined}[paymentType],
    paymentInstrumentsCBS: card,
    setPaymentInstrumentsCBS: (record: PaymentInstrumentsCBS) => {
      setCard(record)
      if (record.cardDetails) choose(CYBER_SOURCE)
    },
    setPayPalPaymentInformation: (record: PayPalPaymentInformation) => {
      setPayPal(record)
      if (record.payPalToken) choose(PAYPAL)
    },
    showErrorPaymentInfo,
    setShowErrorPaymentInfo,
    showPaypalDeclinedError: isPayPalDeclined,
    setShowPaypalDeclinedError: (isDeclined: boolean) =>
      setIsPayPalDeclined(isDeclined && !payPal.payPalToken),
  }
}

export type CheckoutPayment = ReturnType<typeof useCheckoutPayment>
