/*
 * Lets the shopper pick card or PayPal in a bottom sheet and acts on the choice when Continue is
 * pressed. A card closes this sheet and opens the card form. PayPal keeps it open: a request
 * starts, a loader covers the sheet, and once the answer holds a redirect URL, `PayPalComponent`
 * appears over it and takes the setters it needs to report the outcome. A failure status for a
 * request started here leaves checkout instead.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {KXLoader} from '@/components/loader/KXLoader'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {getPayPalRequestPayload} from '@/components/organisms/payPal/getPayPalRequestPayload'
import {PayPalComponent} from '@/components/organisms/payPal/PayPalComponent'
import {usePayPal} from '@/components/organisms/payPal/usePayPal'
import {getCartRecord} from '@/components/organisms/pickupCart/cartRecord'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Text} from '@/components/text/Text'
import {WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import type {PayPalPaymentInformation} from '@/types/payment'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {CardMarks} from './CardMarks'
import {PaymentOptionTile} from './PaymentOptionTile'

type PaymentOptionKind = 'CardPayment' | 'PaypalPayment'

type PaymentOptionModalProps = {
  isPaymentModalOpen: boolean
  /** Closes the sheet without a choice. */
  onAddEditPayment: () => void
  /**
   * Called with false when the shopper continues with a card, and also handed to
   * `PayPalComponent`, which needs it because the sheet stays open during a PayPal payment.
   */
  setIsPaymentModalOpen: (isOpen: boolean) => void
  setShowAddCardModal: (isShown: boolean) => void
  setPayPalPaymentInformation: (payment: PayPalPaymentInformation) => void
  setShowPaypalDeclinedError: (isDeclined: boolean) => void
}

/** The choice between card and PayPal. Render it only while it is open. */
export function PaymentOptionModal({
  isPaymentModalOpen,
  onAddEditPayment,
  setIsPaymentModalOpen,
  setShowAddCardModal,
  setPayPalPaymentInformation,
  setShowPaypalDeclinedError,
}: PaymentOptionModalProps) {
  // Can be missing, hence `cart?.cartId` below. The same record supplies the request payload and
  // the `cartData` of the PayPal sheet.
  const cart = getCartRecord(useAppSelector(state => state.cartReducer.cartData))
  // `usePayPalStart` is a `const` declared further down. That works because it is called only
  // during rendering, when the whole module has been evaluated.
  const {start, payPalLoading, payPalData} = usePayPalStart()
  // A card is preselected, so Continue has a valid option even if no tile was pressed.
  const [option, setOption] = useState<PaymentOptionKind>('CardPayment')
  const title = getLocalizedString('paymentOption.payment')

  const onContinueButtonPress = () => {
    // Tracked before the branch, so both options are recorded. Continuing with PayPal, for
    // example, sends 'Continue' and 'PaypalPayment'.
    GAManager.trackEvent(eventName.PAYMENT_INFO_INITIATE, {
      event_parameter5: 'Continue',
      event_parameter2: option,
    })
    // Returns early so that the sheet stays mounted. Closing it here would also remove the loader,
    // the PayPal overlay and the effect that watches for a failure.
    if (option === 'PaypalPayment') return start(cart?.cartId, getPayPalRequestPayload(cart))
    setIsPaymentModalOpen(false)
    setShowAddCardModal(true)
  }

  return (
    <BottomSheet
      visible={isPaymentModalOpen}
      onClose={onAddEditPayment}
      title={title}
      closeHint="Close Icon"
      contentStyle={styles.content}
      footer={
        <KXButton
          type="emphasisBrand"
          size="small"
          title={getLocalizedString('paymentOption.continue')}
          onPress={onContinueButtonPress}
          style={styles.button}
          testID="PaymentOptionModal:Continue"
        />
      }
      overlay={
        <>
          {payPalLoading && <KXLoader testID="PaymentOptionModal:Loader" />}
          <SheetSlot>
            {Boolean(payPalData.redirectURL) && (
              <PayPalComponent
                showModal
                payPalData={payPalData}
                cartData={cart}
                setIsPaymentModalOpen={setIsPaymentModalOpen}
                setPayPalPaymentInformation={setPayPalPaymentInformation}
                setShowPaypalDeclinedError={setShowPaypalDeclinedError}
              />
            )}
          </SheetSlot>
        </>
      }
      titleTestID="PaymentOptionModal:Title"
      closeTestID="PaymentOptionModal:Close"
      backdropTestID="PaymentOptionModal:Backdrop"
      testID="PaymentOptionModal:Sheet"
    >
      <View accessibilityRole="radiogroup" accessibilityLabel={title}>
        <PaymentOptionTile
          name={getLocalizedString('paymentOption.paymentCard')}
          isSelected={option === 'CardPayment'}
          onPress={() => setOption('CardPayment')}
          testID="PaymentOptionModal:Card"
        >
          <CardMarks />
        </PaymentOptionTile>
        <ThinLine />
        <PaymentOptionTile
          name={getLocalizedString('paymentOption.paymentPayPal')}
          isSelected={option === 'PaypalPayment'}
          onPress={() => setOption('PaypalPayment')}
          testID="PaymentOptionModal:PayPal"
        >
          <Text style={KXStyle.preset08}>{getLocalizedString('paymentOption.payNowOrLater')}</Text>
        </PaymentOptionTile>
      </View>
    </BottomSheet>
  )
}

/** If the PayPal payment can't be started, checkout closes, because the cart screen handles the error. */
const usePayPalStart = () => {
  const navigation = useNavigation()
  const {onPayPalCheckout, payPalLoading, payPalData, paypalPaymentFailure} = usePayPal({endsOnClose: true})
  // Tells a request made from this sheet apart from a result that was already in the store or
  // belongs to the cart. It is never set back to false, and lasts until the component unmounts.
  const [hasStarted, setHasStarted] = useState(false)
  const isLeaving = useIsLeaving()

  // An effect event, so it sees the current `hasStarted` and `isLeaving` without making the effect
  // below run again when they change. The last two checks prevent a second step back when checkout
  // is already being left, or when another screen is on top of it.
  const leave = useEffectEvent(() => {
    if (hasStarted && !isLeaving && navigation.isFocused()) navigation.goBack()
  })
  // Runs on mount and when the status changes. A falsy status does nothing, and two failures with
  // the same status in a row trigger it only once unless the status changes in between.
  useEffect(() => {
    if (paypalPaymentFailure.status) leave()
  }, [paypalPaymentFailure.status])

  const start: typeof onPayPalCheckout = (cartId, order) => {
    // Set before the request goes out, so that the flag is in place when a failure comes back.
    setHasStarted(true)
    return onPayPalCheckout(cartId, order)
  }
  return {start, payPalLoading, payPalData}
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: WD(20)},
  button: {alignSelf: 'center', width: WD(320), maxWidth: '100%'},
})
