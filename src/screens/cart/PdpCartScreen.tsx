/*
 * Lays out a loaded cart: error toasts on top, a scrolling part with the store, lines and summary,
 * and the pay buttons below it. A PayPal press clears old errors and starts the request through
 * usePayPalButton, whose loading flag, data and modal flag then drive the loader and the approval
 * sheet. That sheet reports a decline back through a setter. A failed start arrives from the
 * parent as a prop instead.
 */
import {useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {PayPal} from '@/assets/icons/cards'
import KXButton from '@/components/buttons/KXButton'
import {KXLoader} from '@/components/loader/KXLoader'
import {GreyBand, ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {KXOrderSummary} from '@/components/organisms/orderBlocks/KXOrderSummary'
import {KXPromoCode, samplePromoCodes} from '@/components/organisms/orderBlocks/KXPromoCode'
import {PickupStoreRow} from '@/components/organisms/orderBlocks/PickupStoreRow'
import {PayPalComponent} from '@/components/organisms/payPal/PayPalComponent'
import {getSummaryAmounts} from '@/components/organisms/pickupCart/cartRecord'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isIOS} from '@/config/device'
import {isPromotionRedemptionEnabled} from '@/config/switches'
import {useNavigation} from '@/hooks/useNavigation'
import {usePreferredStore, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {CartRecord} from '@/types/cart'
import RouteNames from '@/utils/routeNames'
import {CartProduct} from './CartProduct'
import {usePayPalButton} from './usePayPalButton'

/**
 * The flag for a failed PayPal start belongs to the parent, which also owns reloading the cart.
 * This component can only ask for it to change through the setter.
 */
type PdpCartScreenProps = {
  cartData: CartRecord
  showPaypalPaymentError: boolean
  setShowPaypalPaymentError: (isShown: boolean) => void
}

/** The cart with its lines, and the two ways to pay. */
export function PdpCartScreen({
  cartData,
  showPaypalPaymentError,
  setShowPaypalPaymentError,
}: PdpCartScreenProps) {
  // Can be missing, in which case the pickup row is left out and the rest of the cart still
  // renders.
  const store = usePreferredStore()
  const hasPromotions = useStored(isPromotionRedemptionEnabled)
  // payPalLoading covers the time of the request; showPayPalModal and payPalData decide afterwards
  // whether the approval sheet opens.
  const {onPressPaypalButton, payPalLoading, payPalData, showPayPalModal, setPayPalButtonClicked} =
    usePayPalButton(cartData)
  // Local, unlike the other error, because it is set by the PayPal sheet that this component
  // mounts.
  const [showPaypalDeclinedError, setShowPaypalDeclinedError] = useState(false)
  const scrollView = useRef<ScrollView>(null)

  // Scrolls to the top when the decline message appears. Closing the message runs the effect too,
  // but the condition leaves the scroll position alone.
  useEffect(() => {
    if (showPaypalDeclinedError) scrollView.current?.scrollTo({y: 0, animated: true})
  }, [showPaypalDeclinedError])

  // Resets both flags, although they live in different components, so one handler serves both
  // toasts and the start of a new attempt.
  const onErrorCrossIconPress = () => {
    setShowPaypalDeclinedError(false)
    setShowPaypalPaymentError(false)
  }

  const onPayPalPress = () => {
    // Clears the error of the previous attempt.
    onErrorCrossIconPress()
    // Comes after the reset, so that an error raised by this attempt isn't wiped.
    onPressPaypalButton()
  }

  // The toasts and the pay buttons lie outside the scroll view, so they stay in place however long
  // the cart is. The approval sheet needs both the modal flag and a redirect URL, since it has no
  // page to show without one. Boolean turns an empty URL into false, so the string itself is never
  // handed to SheetSlot as a child.
  return (
    <View style={styles.fill}>
      {showPaypalDeclinedError && (
        <KXErrorToast
          messageTitle={getLocalizedString('errorMessage.PaymentInformationNeeded')}
          messageDescription={getLocalizedString('errorMessage.PaymentInformationNeededDesc')}
          onErrorCrossIconPress={onErrorCrossIconPress}
          testID="PdpCartScreen:PaymentNeeded"
        />
      )}
      {showPaypalPaymentError && (
        <KXErrorToast
          messageTitle={getLocalizedString('errorMessage.RequestCanNotComplete')}
          messageDescription={getLocalizedString('errorMessage.pleaseTryAgain')}
          numberOfLines={2}
          onErrorCrossIconPress={onErrorCrossIconPress}
          testID="PdpCartScreen:RequestFailed"
        />
      )}
      <View style={styles.fill}>
        <ScrollView ref={scrollView} keyboardShouldPersistTaps="handled" testID="PdpCartScreen:Scroll">
          {!isIOS() && <ThinLine testID="PdpCartScreen:TopDivider" />}
          {store && (
            <PickupStoreRow
              store={store}
              headerLabel={getLocalizedString('bopisInStorePickup.inStorePickupLabel')}
              testID="PdpCartScreen:StoreRow"
            />
          )}
          <ThinLine testID="PdpCartScreen:StoreDivider" />
          <CartProduct cartData={cartData} />
          {hasPromotions && (
            <>
              <GreyBand height={HD(16)} testID="PdpCartScreen:PromoBand" />
              <KXPromoCode promoData={samplePromoCodes} />
            </>
          )}
          <GreyBand height={HD(16)} testID="PdpCartScreen:SummaryBand" />
          <KXOrderSummary {...getSummaryAmounts(cartData)} />
        </ScrollView>
        {payPalLoading && <KXLoader />}
      </View>
      <ThinLine testID="PdpCartScreen:BottomDivider" />
      <PayButtons onPayPalPress={onPayPalPress} />
      <SheetSlot>
        {showPayPalModal && Boolean(payPalData.redirectURL) && (
          <PayPalComponent
            isFromCartScreen
            showModal
            payPalData={payPalData}
            cartData={cartData}
            setPayPalButtonClicked={setPayPalButtonClicked}
            setShowPaypalDeclinedError={setShowPaypalDeclinedError}
          />
        )}
      </SheetSlot>
    </View>
  )
}

/**
 * Checkout only navigates and leaves the cart as it is, while the PayPal press goes to the parent,
 * which holds the error flags. The PayPal button shows an icon without a title, so its
 * accessibility label is what names it to a screen reader.
 */
function PayButtons({onPayPalPress}: {onPayPalPress: () => void}) {
  const navigation = useNavigation()
  const checkout = getLocalizedString('cart.proceedToCheckout')
  return (
    <View style={styles.buttons}>
      <KXButton
        type="emphasisBrand"
        size="medium"
        title={checkout}
        accessibilityLabel={checkout}
        onPress={() => navigation.navigate(RouteNames.checkout)}
        style={styles.button}
        testID="KXButton:Checkout"
      />
      <KXButton
        type="emphasisBrand"
        size="medium"
        LeftSVG={PayPal}
        accessibilityLabel={getLocalizedString('paymentOption.paymentPayPal')}
        onPress={onPayPalPress}
        style={[styles.button, styles.payPal]}
        textStyle={styles.noTitle}
        testID="KXButton:PayPal"
      />
    </View>
  )
}

/**
 * The checkout button has a transparent border as wide as PayPal's visible one, so both keep the
 * same size. noTitle drops the side margins of the title that the PayPal button doesn't have.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  buttons: {flexDirection: 'row', gap: WD(12), paddingHorizontal: WD(20), paddingVertical: HD(12)},
  button: {flex: 1, borderWidth: 1, borderColor: readColor(Core.Common.transparent)},
  payPal: {borderColor: readColor(Core.Neutral.n60), backgroundColor: readColor(Core.white)},
  noTitle: {marginHorizontal: 0},
})
