/*
 * Turns an entered card into a token and then loads the masked card that checkout displays. The
 * first step yields an instrument ID or a message for the shopper. The second uses that ID to read
 * the instrument, combines it with some entered values, and hands the result to checkout. Failures
 * become return values or callbacks rather than rejections.
 */
import {getLocalizedString} from '@/localization/localization'
import type {CardAndBilling, PaymentInstrumentResponse, PaymentInstrumentsCBS} from '@/types/payment'
import {eventName} from '@/utils/analyticsNames'
import {CardType, CardTypeCyberSource, STATUS_AUTHORIZED} from '@/utils/constants/payment'
import {GAManager} from '@/utils/GAManager'
import {fetchInstrument, prepareGateway, tokeniseCard} from './gatewayClient'

export type CheckoutCallbacks = {
  setPaymentInstrumentsCBS: (card: PaymentInstrumentsCBS) => void
  setShowLoaderCheckout: (isShown: boolean) => void
  setShowErrorPaymentInfo: (isShown: boolean) => void
}

type Tokenisation = {isAuthorized: true; instrumentId?: string} | {isAuthorized: false; message: string}

/** Sends the card to the payment gateway. Never rejects: a failure contains the message for the shopper. */
export const saveApiCallWithCyberSource = async (cardAndBilling: CardAndBilling): Promise<Tokenisation> => {
  // A request without a response becomes undefined and falls through to the general message below.
  const answer = await tokeniseCard(cardAndBilling).catch(() => undefined)
  if (answer?.isSuccess && answer.data.status === STATUS_AUTHORIZED) {
    return {isAuthorized: true, instrumentId: answer.data.tokenInformation?.paymentInstrument?.id}
  }
  // A 2xx answer that isn't authorized explains itself in errorInformation, any other status in
  // errors. If the text is missing, empty or not a string, the localized message is used.
  const reason = (answer?.isSuccess ? answer.data.errorInformation : answer?.data.errors)?.message
  const message =
    reason && typeof reason === 'string' ? reason : getLocalizedString('paymentOption.messagePaymentCBS')
  GAManager.trackEvent(eventName.PAYMENT_INFO_ERROR, {event_parameter3: message})
  return {isAuthorized: false, message}
}

/**
 * The address comes from the gateway's answer, but the names are the ones entered in the forms.
 * Without the card, the billing address or the identifier's ID the result is undefined, which
 * checkout shows as an error.
 */
const getPaymentInformation = (
  instrumentId: string,
  {card, billTo, _embedded}: PaymentInstrumentResponse,
  {cardDetails, billingAddressDetails}: CardAndBilling,
): PaymentInstrumentsCBS | undefined => {
  const identifier = _embedded?.instrumentIdentifier
  if (!card || !billTo || !identifier?.id) return undefined
  const {address1, locality, administrativeArea, postalCode, country, email, phoneNumber} = billTo
  return {
    tokenDetails: {paymentTokenCBS: identifier.id, paymentInstrumentIdCBS: instrumentId},
    cardDetails: {
      number: identifier.card?.number,
      expirationMonth: card.expirationMonth,
      expirationYear: card.expirationYear,
      type: card.type === CardTypeCyberSource.amex ? CardType.AMEX : card.type,
      nameOnCard: cardDetails.name,
    },
    billAddress: {
      firstName: billingAddressDetails.firstName,
      lastName: billingAddressDetails.lastName,
      address1,
      locality,
      administrativeArea,
      postalCode,
      country,
      email,
      phoneNumber,
    },
  }
}

const readCard = async (instrumentId: string, cardAndBilling: CardAndBilling) => {
  // Tokenising had its own preparation. This is a second request, so it is prepared again.
  await prepareGateway()
  const {isSuccess, data} = await fetchInstrument(instrumentId)
  return isSuccess ? getPaymentInformation(instrumentId, data, cardAndBilling) : undefined
}

/** Loads the masked card with its token. The sheet is closed by then, so checkout shows the loader and the error. */
export const getPaymentInstrumentsDetails = async (
  instrumentId: string | undefined,
  cardAndBilling: CardAndBilling,
  checkout: CheckoutCallbacks,
) => {
  checkout.setShowLoaderCheckout(true)
  // A missing ID skips the request and ends in the error. The catch makes sure that the next line
  // turns the loader off after a failure.
  const card = instrumentId && (await readCard(instrumentId, cardAndBilling).catch(() => undefined))
  checkout.setShowLoaderCheckout(false)
  if (card) checkout.setPaymentInstrumentsCBS(card)
  else checkout.setShowErrorPaymentInfo(true)
}
