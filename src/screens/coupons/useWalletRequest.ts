/*
 * Requests the coupon wallet and tells whether that request is running, but hands no wallet to the
 * caller.
 */
import {getCidValue} from '@/config/configuration'
import {useRequest} from '@/hooks/useRequest'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {GET_COUPON_WALLET} from '@/requests/actions'

/** Reloads the stored wallet. After a clip this happens automatically. */
export const useWalletRequest = () => {
  const {send, isBusy} = useRequest(GET_COUPON_WALLET, {
    // Neither callback keeps anything of the answer.
    select: () => undefined,
    onAnswer: () => undefined,
    evenWhenHidden: true,
  })

  const fetchWallet = () => {
    // Nothing is sent without a login.
    if (isUserAlreadyLoggedIn()) send({cid: getCidValue(), isShown: true})
  }

  return {fetchWallet, isWalletLoading: isBusy}
}
