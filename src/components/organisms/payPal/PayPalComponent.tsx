/*
 * Shows PayPal's approval page in a sheet and turns the address it arrives at into one result.
 * Each address change goes through `getOutcome`: a cancel URL reports a declined payment, while a
 * return URL is read by `readApproval` and handed to checkout or to the caller. Both paths, and
 * the sheet's own close controls, share one ref, so the first result wins and later ones are
 * ignored. The PayPal slice is reset before the approval is passed on, so the receiver has to use
 * the object it gets.
 */
import {useRef} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {dragGrip} from '@/components/sheet/dragGrip'
import {SheetHeader} from '@/components/sheet/SheetHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {WebPage} from '@/platform/WebPage'
import {useAppDispatch} from '@/slices/hooks'
import {resetPayPalPayment, setShowPayPalModal} from '@/slices/payPal'
import type {CartRecord} from '@/types/cart'
import type {PayPalPaymentRecord} from '@/types/order'
import type {PayPalPaymentInformation} from '@/types/payment'
import {paymentInformationTagging} from '@/utils/paymentTagging'
import RouteNames from '@/utils/routeNames'
import {getOutcome, readApproval} from './approval'

type PayPalComponentProps = {
  showModal: boolean
  payPalData: PayPalPaymentRecord
  cartData?: CartRecord
  /** After the approval, opens checkout instead of calling `setPayPalPaymentInformation`. */
  isFromCartScreen?: boolean
  /**
   * Called with `true` on a cancel and never with `false`, so clearing the error is up to the
   * caller.
   */
  setShowPaypalDeclinedError: (isDeclined: boolean) => void
  setPayPalButtonClicked?: (isClicked: boolean) => void
  /**
   * Hides the sheet outside the cart flow. With `isFromCartScreen` the flag in the slice is
   * cleared instead.
   */
  setShowModal?: (isShown: boolean) => void
  setIsPaymentModalOpen?: (isOpen: boolean) => void
  setPayPalPaymentInformation?: (payment: PayPalPaymentInformation) => void
}

/**
 * A swipe must be longer than this. From 200 to 150 is exactly 50 and does nothing, from 200 to
 * 149 closes the sheet.
 */
const closingDistance = 50

/** A sheet with PayPal's approval page. Mount a new one for each payment, because it only handles one result. */
export function PayPalComponent({
  showModal,
  payPalData,
  cartData,
  isFromCartScreen = false,
  setShowPaypalDeclinedError,
  setPayPalButtonClicked,
  setShowModal,
  setIsPaymentModalOpen,
  setPayPalPaymentInformation,
}: PayPalComponentProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {height} = useWindowDimensions()
  // A ref, not state: a second address change can come before the next render and must already see
  // the new value.
  const hasEnded = useRef(false)

  const onCloseModal = () => {
    hasEnded.current = true
    setIsPaymentModalOpen?.(false)
    setPayPalButtonClicked?.(false)
    dispatch(resetPayPalPayment())
    if (isFromCartScreen) dispatch(setShowPayPalModal(false))
    else setShowModal?.(false)
  }

  const cancel = () => {
    if (hasEnded.current) return
    setShowPaypalDeclinedError(true)
    onCloseModal()
  }

  const onAddressChange = (address: string) => {
    const outcome = getOutcome(address, payPalData)
    if (!outcome || hasEnded.current) return
    if (outcome === 'cancelled') return cancel()
    // Closing sets `hasEnded`, so it has to come after the check above. It also comes before the
    // token is read: a return URL without a token still closes the sheet, but nothing is handed
    // on.
    onCloseModal()
    paymentInformationTagging(cartData, true)
    const payPalPaymentInformation = readApproval(address, payPalData)
    if (!payPalPaymentInformation) return
    if (isFromCartScreen) navigation.navigate(RouteNames.checkout, {payPalPaymentInformation})
    else setPayPalPaymentInformation?.(payPalPaymentInformation)
  }

  return (
    <BottomSheet
      visible={showModal}
      onClose={cancel}
      height={height - HD(56)}
      scrollable={false}
      closeOnSwipe={false}
      header={<Header onClose={cancel} />}
      accessibilityLabel={getLocalizedString('paymentOption.paymentPayPal')}
      testID="PayPalComponent:Sheet"
      backdropTestID="PayPalComponent:Backdrop"
    >
      <WebPage
        url={payPalData.redirectURL}
        isPrivate
        onAddressChange={onAddressChange}
        testID="PayPalComponent:WebView"
      />
    </BottomSheet>
  )
}

/** A press on the button or a swipe to the left closes the sheet. The web page below keeps its own gestures. */
function Header({onClose}: {onClose: () => void}) {
  const startX = useRef(0)
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={({nativeEvent}) => {
        startX.current = nativeEvent.pageX
      }}
      onResponderRelease={({nativeEvent}) => {
        // Only a move to the left gives a positive difference: 200 to 120 is 80 and closes, 120 to
        // 200 is -80 and doesn't.
        if (startX.current - nativeEvent.pageX > closingDistance) onClose()
      }}
      style={[styles.header, dragGrip]}
      testID="PayPalComponent:Header"
    >
      <SheetHeader showCloseButton closeIconSize={24} closeTestID="PayPalComponent:Close" onClose={onClose} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {borderBottomWidth: 1, borderBottomColor: readColor(Core.Neutral.n20)},
})
