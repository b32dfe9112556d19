/*
 * Connects the card form, the address form, the error banner and the gateway into the sheet for
 * adding a card. Data flows from validation through address verification, and then either straight
 * to the gateway or first through a choice of suggested addresses. The card waits in a ref until
 * the verification answers, and afterwards travels with the suggestions. Both forms share one set
 * of field moves, so either can focus and scroll.
 */
import {useRef, useState} from 'react'
import {Keyboard} from 'react-native'
import {useRequest} from '@/hooks/useRequest'
import {GET_VERIFIED_ADDRESS_ACTION} from '@/requests/actions'
import {resetCompleteAddress} from '@/slices/completeAddress'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetVerifiedAddress} from '@/slices/verifiedAddress'
import type {CartRecord} from '@/types/cart'
import type {CardAndBilling, PaymentInstrumentsCBS} from '@/types/payment'
import {paymentInformationTagging} from '@/utils/paymentTagging'
import {createFieldMoves} from './fieldMoves'
import type {UserAddressAndBillingInfo} from './SuggestedAddressComponent'
import {type CheckoutCallbacks, getPaymentInstrumentsDetails} from './saveCard'
import {useAddressComponent} from './useAddressComponent'
import {useCardDetailsComponent} from './useCardDetailsComponent'
import {isOffline, useCardHandOver} from './useCardHandOver'
import {useErrorBanner} from './useErrorBanner'

export type AddCardProps = CheckoutCallbacks & {
  showModal: boolean
  setShowModal: (isShown: boolean) => void
  /** The card added before, if any. */
  paymentInstrumentsCBS?: PaymentInstrumentsCBS
  cartData?: CartRecord
}

/** Save validates both forms, verifies the address, offers corrections, and sends the card to the gateway. */
export const useAddCard = ({setShowModal, paymentInstrumentsCBS, cartData, ...checkout}: AddCardProps) => {
  const dispatch = useAppDispatch()
  // The initializer runs on the first render only, so the refs and both forms keep using the same
  // maps.
  const [moves] = useState(createFieldMoves)
  const cardForm = useCardDetailsComponent(moves, paymentInstrumentsCBS?.cardDetails?.nameOnCard)
  const addressForm = useAddressComponent(moves, paymentInstrumentsCBS?.billAddress)
  const banner = useErrorBanner(moves.scrollToTop)
  // An error left by an earlier verification. It replaces the general text if Save is pressed
  // offline.
  const heldError = useAppSelector(state => state.verifiedAddressReducer.verifiedAddressError)
  const [isSaving, setIsSaving] = useState(false)
  const [userAddressAndBillingInfo, setUserAddressAndBillingInfo] = useState<UserAddressAndBillingInfo>()
  // Keeps the card out of the request action while its address is verified.
  const waiting = useRef<CardAndBilling>(undefined)
  // A running address completion also blocks Save, because it is about to overwrite fields.
  const showLoader = isSaving || addressForm.isCompleting

  // The completed address lives in the store and outlives the sheet. If it stayed there, the
  // address form would fill it in again on its next mount.
  const onCloseModal = () => {
    setShowModal(false)
    dispatch(resetCompleteAddress())
  }

  // Loading the card isn't awaited: the sheet closes first, and checkout's own callbacks report
  // the result.
  const tokenise = useCardHandOver(banner, (instrumentId, cardAndBilling) => {
    onCloseModal()
    getPaymentInstrumentsDetails(instrumentId, cardAndBilling, checkout)
    paymentInformationTagging(cartData, false)
  })

  // Gateway failures end in the banner instead of a rejection, so the loader is turned off after
  // them too.
  const getCyberSourceMerchantAccount = async (cardAndBilling: CardAndBilling) => {
    setIsSaving(true)
    await tokenise(cardAndBilling)
    setIsSaving(false)
  }

  const verification = useRequest(GET_VERIFIED_ADDRESS_ACTION, {
    select: state => state.verifiedAddressReducer,
    onReplaced: () => setIsSaving(false),
    onAnswer: ({verifiedAddressSuccess, verifiedAddressError, verifiedAddressData}) => {
      const cardAndBilling = waiting.current
      const suggested = verifiedAddressData?.suggestedAddress
      // If the card goes straight to the gateway below, the loader is turned on again in the same
      // run.
      setIsSaving(false)
      if (verifiedAddressError) banner.showError(verifiedAddressError)
      else if (!verifiedAddressSuccess || !cardAndBilling) banner.showNetworkError()
      else if (!Array.isArray(suggested) || suggested.length === 0)
        getCyberSourceMerchantAccount(cardAndBilling)
      else {
        // The index serves as ID, so two addresses without one get 0 and 1. An address's own ID
        // would replace it, because it is spread last.
        const suggestedAddressData = suggested.map((address, id) => ({id, ...address}))
        const enteredAddressData = verifiedAddressData?.addressDetails
        setUserAddressAndBillingInfo({suggestedAddressData, enteredAddressData, cardAndBilling})
      }
    },
  })

  const onPressSaveAddressButton = async () => {
    if (showLoader) return
    const cardDetails = cardForm.validate()
    // Both forms are validated even if the card is invalid, so that all faults are marked at once.
    // The address form moves to its first fault only if the card form hasn't already moved to one.
    const billingAddressDetails = addressForm.validate({movesToFault: cardDetails !== undefined})
    if (!cardDetails || !billingAddressDetails) return
    Keyboard.dismiss()
    setIsSaving(true)
    if (await isOffline()) {
      setIsSaving(false)
      return banner.showNetworkError(heldError)
    }
    // Must be set before sending, because the answer handler reads the card from here.
    waiting.current = {cardDetails, billingAddressDetails}
    const {address1: addressLine1, city, state, zipCode} = billingAddressDetails
    verification.send({addressLine1, city, state, zipCode})
  }

  const closeSuggestions = () => setUserAddressAndBillingInfo(undefined)
  // Takes the card and address as handed over by the choice, not from the ref, and sends them
  // without another verification.
  const chooseAddress = (cardAndBilling: CardAndBilling) => {
    closeSuggestions()
    dispatch(resetVerifiedAddress())
    getCyberSourceMerchantAccount(cardAndBilling)
  }

  return {
    moves,
    cardForm,
    addressForm,
    banner,
    showLoader,
    onCloseModal,
    onPressSaveAddressButton,
    suggestedAddress: userAddressAndBillingInfo && {
      userAddressAndBillingInfo,
      onChoose: chooseAddress,
      onClose: closeSuggestions,
    },
  }
}
