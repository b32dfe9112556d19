import {useEffect, useRef} from 'react'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {getLocalizedString} from '@/localization/localization'
import {getReachability} from '@/platform/reachability'
import type {CardAndBilling} from '@/types/payment'
import {prepareGateway} from './gatewayClient'
import {saveApiCallWithCyberSource} from './saveCard'
import type {useErrorBanner} from './useErrorBanner'

export const isOffline = async () => (await getReachability().catch(() => null)) === false

/** Returns the function that sends a card to the gateway. All errors are shown in the banner. */
export const useCardHandOver = (
  banner: ReturnType<typeof useErrorBanner>,
  onAuthorized: (instrumentId: string | undefined, cardAndBilling: CardAndBilling) => void,
) => {
  // The back button closes the sheet even while it is loading, which cancels adding the card.
  const isLeaving = useIsLeaving()
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = !isLeaving
    return () => {
      isOpen.current = false
    }
  }, [isLeaving])

  return async (cardAndBilling: CardAndBilling) => {
    if (await isOffline()) return banner.showNetworkError()
    const isPrepared = await prepareGateway().then(
      () => true,
      () => false,
    )
    if (!isPrepared) return banner.showError(getLocalizedString('paymentOption.messagePaymentCBS'))
    if (!isOpen.current) return
    banner.clear()
    const outcome = await saveApiCallWithCyberSource(cardAndBilling)
    if (!isOpen.current) return
    if (outcome.isAuthorized) onAuthorized(outcome.instrumentId, cardAndBilling)
    else banner.showError(outcome.message)
  }
}
