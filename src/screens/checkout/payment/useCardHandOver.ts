import {useEffect, useRef} from 'react'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {getLocalizedString} from '@/localization/localization'
import {getReachability} from '@/platform/reachability'
import type {CardAndBilling} from '@/types/payment'
import {prepareGateway} from './gatewayClient'
import {saveApiCallWithCyberSource} from './saveCard'
import type {useErrorBanner} from './useErrorBanner'

export const isOffline = async () => (await getReachability().catch(() => null)) === false

/** Gives the function that hands a card to the gateway. Whatever fails on the way shows in the banner. */
export const useCardHandOver = (
  banner: ReturnType<typeof useErrorBanner>,
  onAuthorized: (instrumentId: string | undefined, cardAndBilling: CardAndBilling) => void,
) => {
  // The back key closes the sheet also under its loader, and that gives the card up.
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
