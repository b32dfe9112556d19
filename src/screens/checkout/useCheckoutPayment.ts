/*
 * Holds the checkout's payment as a type, a card record and a PayPal record. Supplying card
 * details or a PayPal token selects that type and clears both errors. A PayPal approval is valid
 * only for the total it was given for, so it is compared with the cart while rendering, and
 * dropped if a newer cart has another total. `usePaymentReset` can drop the payment too.
 */
import {useState} from 'react'
import type {CartRecord} from '@/types/cart'
import type {PaymentInstrumentsCBS, PayPalPaymentInformation} from '@/types/payment'
import {OrderPaymentType} from '@/utils/constants/payment'
import {usePaymentReset} from './usePaymentReset'

const {CYBER_SOURCE, PAYPAL, NONE} = OrderPaymentType

/**
 * The tolerance absorbs rounding: 20 against "20.00" is the same total, while 20 against 20.01
 * differs by 0.01 and is another one. An undefined total gives NaN, which is never greater, so it
 * counts as no difference.
 */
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
  // PayPal uses the server's current total. The displayed cart may be older until it has been reloaded.
  const [outdatedCart, setOutdatedCart] = useState(cart)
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
    // This runs during render. It sets the type to NONE, which makes the condition false on the
    // next pass; otherwise rendering would repeat without end.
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
      if (cart && isForOtherTotal(record, cart)) {
        // Exempts this cart object from the comparison until the reload supplies another one.
        // Without this, the new approval would be dropped at once.
        setOutdatedCart(cart)
        readCart()
      }
    },
    showErrorPaymentInfo,
    setShowErrorPaymentInfo,
    showPaypalDeclinedError: isPayPalDeclined,
    // With another payment at hand, the shopper needs none.
    setShowPaypalDeclinedError: (isDeclined: boolean) =>
      setIsPayPalDeclined(isDeclined && paymentType === NONE),
  }
}

export type CheckoutPayment = ReturnType<typeof useCheckoutPayment>
