import {useOnClipResult} from '../../components/organisms/couponClip/useOnClipResult'
import {getCidValue} from '../../config/configuration'
import {useNavigation} from '../../hooks/useNavigation'
import {useRequest} from '../../hooks/useRequest'
import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '../../localStorage/session'
import type {CouponResult} from '../../normalize/coupons'
import {GET_COUPON_WALLET} from '../../requests/actions'
import type {CouponWalletResponse} from '../../types/coupon'

const storeWallet = ({responseData: {couponWallet}}: CouponResult<CouponWalletResponse>) => {
  if (couponWallet) LocalStorage.saveItem(StorageKeys.IBOTTA_COUPON_WALLET, couponWallet)
}

/** Renews the stored wallet after each clip on the focused screen, and on demand. */
export const useWalletRequest = () => {
  const navigation = useNavigation()
  const {send, isBusy} = useRequest(GET_COUPON_WALLET, {
    select: () => undefined,
    onAnswer: () => undefined,
    evenWhenHidden: true,
  })

  const fetchWallet = () => {
    const cid = getCidValue()
    if (isUserAlreadyLoggedIn() && cid && cid !== 'guest') send({cid, callback: storeWallet})
  }

  useOnClipResult(() => {
    if (navigation.isFocused()) fetchWallet()
  })

  return {fetchWallet, isWalletLoading: isBusy}
}
