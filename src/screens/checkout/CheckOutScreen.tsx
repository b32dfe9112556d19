/*
 * Assembles the checkout from four hooks and the sheets that float above it. The cart comes first,
 * the payment is checked against it, and the order takes both together with the saved text
 * choices. Errors from payment and order are gathered into one list, whose first entry becomes the
 * message at the top. The sheets write back through setters of the payment hook, so the screen
 * itself keeps little more than which sheet is open and whether the card form is busy.
 */
import {useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {formatAmount} from '@/components/organisms/pickupCart/cartRecord'
import {SmsModal} from '@/components/organisms/textUpdates/SmsModal'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import {resetCart} from '@/slices/cart'
import {useAppDispatch} from '@/slices/hooks'
import type {ScreenProps} from '@/types/routes'
import {CheckoutErrorMessage} from './CheckoutErrorMessage'
import {CheckoutSections} from './CheckoutSections'
import type {ErrorCause} from './errorCause'
import {KXSubTotalItemButton} from './KXSubTotalItemButton'
import {AddCardComponent} from './payment/AddCardComponent'
import {PaymentOptionModal} from './payment/PaymentOptionModal'
import {useCheckout} from './useCheckout'
import {useCheckoutCart} from './useCheckoutCart'
import {useCheckoutPayment} from './useCheckoutPayment'
import {useTextUpdates} from './useTextUpdates'

export function CheckOutScreen({navigation, route}: ScreenProps<'Checkout'>) {
  const dispatch = useAppDispatch()
  const approvedInCart = route.params?.payPalPaymentInformation
  // The flag tells the cart hook whether the shopper arrives with a PayPal approval from the cart.
  const {cart, cartLoading, store, readCart, rereadLostCart} = useCheckoutCart(approvedInCart !== undefined)
  const payment = useCheckoutPayment(approvedInCart, {cart, readCart})
  const textUpdates = useTextUpdates()
  const order = useCheckout({
    cart,
    pickupStore: store,
    payment: payment.payment,
    textChoices: textUpdates.savedChoices,
    // Besides showing the payment message, this flag disables Place Order, so a refused payment
    // can't be sent again unchanged.
    onPaymentError: () => payment.setShowErrorPaymentInfo(true),
  })
  const [isPaymentModalOpen, setIsPaymentModalOpen] = useState(false)
  const [showAddCard, setShowAddCard] = useState(false)
  // Set by the card form. The loader shows while this, the cart or the order is busy.
  const [showLoaderCheckout, setShowLoaderCheckout] = useState(false)
  const onAddEditPayment = () => {
    // A double tap would otherwise forget the lost answer and reread the cart a second time while
    // the sheet is already open.
    if (isPaymentModalOpen) return
    order.forgetLostAnswer()
    rereadLostCart()
    setIsPaymentModalOpen(true)
  }

  // Only the first one that applies is shown. The lost answer comes last, because Place Order is still enabled then.
  const causes = [
    order.showErrorMessageNetwork && 'network',
    payment.showPaypalDeclinedError && 'payPalDeclined',
    payment.showErrorPaymentInfo && 'payment',
    order.isAnswerLost && 'network',
  ].filter(Boolean) as ErrorCause[]
  const scrollView = useRef<ScrollView>(null)
  // The array is new on every render and would run the effect each time. Joined, two causes give a
  // text such as "payment,network", which changes only when the causes do.
  const causeNames = causes.join()
  useEffect(() => {
    // The text is empty without an error, so clearing the last one doesn't move the page. A new
    // cause scrolls up to the top.
    if (causeNames) scrollView.current?.scrollTo({y: 0, animated: true})
  }, [causeNames])

  const closeMessage = () => {
    // Clears just the decline and the lost answer. The payment and network flags stay set, and
    // with them Place Order stays disabled even though the message was closed.
    payment.setShowPaypalDeclinedError(false)
    order.forgetLostAnswer()
  }

  const goBack = () => {
    // Empties the cart slice before the previous screen comes back into view. This runs for the
    // header's arrow; other ways of leaving don't pass through here.
    dispatch(resetCart())
    navigation.goBack()
  }

  return (
    <View style={styles.screen} testID="CheckoutComponent:Container">
      <KXAppHeader showBackIcon onBackPress={goBack} showTitle title={getLocalizedString('checkout.title')} />
      <ThinLine />
      {causes.length > 0 && <CheckoutErrorMessage cause={causes[0]} onClose={closeMessage} />}
      <ScrollView ref={scrollView} keyboardShouldPersistTaps="handled" testID="CheckoutComponent:Scroll">
        <CheckoutSections
          cart={cart}
          store={store}
          payment={payment}
          textUpdates={textUpdates}
          onAddEditPayment={onAddEditPayment}
        />
      </ScrollView>
      <KXSubTotalItemButton
        subTotal={formatAmount(cart?.totalPriceInfo?.total)}
        quantity={cart?.numberOfItems}
        buttonTitle={getLocalizedString('paymentOption.placeOrder')}
        buttonEnable={
          Boolean(payment.payment) && !payment.showErrorPaymentInfo && !order.showErrorMessageNetwork
        }
        // Reloads a cart that failed to load, so that the shopper sees the total before ordering.
        onPlaceOrderClick={() => rereadLostCart() || order.onPlaceOrderClick()}
      />
      {(showLoaderCheckout || cartLoading || order.creatingOrder) && (
        <KXLoader testID="CheckoutComponent:Loader" />
      )}
      <SheetSlot>{textUpdates.sheet && <SmsModal {...textUpdates.sheet} />}</SheetSlot>
      <SheetSlot>
        {isPaymentModalOpen && (
          <PaymentOptionModal
            isPaymentModalOpen
            onAddEditPayment={() => setIsPaymentModalOpen(false)}
            setIsPaymentModalOpen={setIsPaymentModalOpen}
            setShowAddCardModal={setShowAddCard}
            setPayPalPaymentInformation={payment.setPayPalPaymentInformation}
            setShowPaypalDeclinedError={payment.setShowPaypalDeclinedError}
          />
        )}
      </SheetSlot>
      <SheetSlot>
        {showAddCard && (
          <AddCardComponent
            showModal
            setShowModal={setShowAddCard}
            cartData={cart}
            paymentInstrumentsCBS={payment.paymentInstrumentsCBS}
            setPaymentInstrumentsCBS={payment.setPaymentInstrumentsCBS}
            setShowLoaderCheckout={setShowLoaderCheckout}
            setShowErrorPaymentInfo={payment.setShowErrorPaymentInfo}
          />
        )}
      </SheetSlot>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
})
