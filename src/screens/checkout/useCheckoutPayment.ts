import {useState} from 'react'
import type {CartRecord} from '@/types/cart'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from '@/types/payment'
import {OrderPaymentType} from '@/utils/constants/payment'
import {usePaymentReset} from './usePaymentReset'

const {CYBER_SOURCE, PAYPAL, NONE} = OrderPaymentType

const isForOtherTotal = ({total}: PayPalPaymentInformation, {totalPriceInfo}: CartRecord) =>
  Math.abs(Number(total) - Number(totalPriceInfo?.total)) > 0.005

type CheckoutCart = {cart?: CartRecord; readCart: () => void}

/** The chosen payment and its errors. The payment supplied last is used. */
export const useCheckoutPayment = (
  approvedInCart: PayPalPaymentInformation = {},
  {cart, readCart}: CheckoutCart,
) => {
  const [paymentType, setPaymentType] = useState<OrderPaymentType>(approvedInCart.payPalToken ? PAYPAL : NONE)
  const [card, setCard] = useState<PaymentInstrumentsCBS>({})
  const [payPal, setPayPal] = useState(approvedInCart)
  const [outdatedCart, setOutdatedCart] = useState<CartRecord>()
  const [showErrorPaymentInfo, setShowErrorPaymentInfo] = useState(false)
  const [isPayPalDeclined, setIsPayPalDeclined] = useState(false)

  const resetPaymentInfo = () => {
    setPaymentType(NONE)
    setCard({})
    setPayPal({})
  }
  usePaymentReset(resetPaymentInfo)

  // The cart has changed since the shopper approved its total.
  if (paymentType === PAYPAL && cart && cart !== outdatedCart && isForOtherTotal(payPal, cart)) {
    resetPaymentInfo()
    setIsPayPalDeclined(true)
  }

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
      // PayPal has used the server's current total, so the displayed cart is outdated.
      if (cart && isForOtherTotal(record, cart)) {
        setOutdatedCart(cart)
        readCart()
      }
    },
    showErrorPaymentInfo,
    setShowErrorPaymentInfo,
    showPaypalDeclinedError: isPayPalDeclined,
    setShowPaypalDeclinedError: (isDeclined: boolean) =>
      setIsPayPalDeclined(isDeclined && !payPal.payPalToken),
  }
}

export type CheckoutPayment = ReturnType<typeof useCheckoutPayment>
