import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'
import {useStore} from 'react-redux'
import {isAppZV} from '@/config/brand'
import {resetCouponErrors} from '@/slices/coupons'
import type {StoreState} from '@/slices/reducers'
import {showErrorAlert} from '@/utils/alerts'

/** Shows the coupon service's error message once, no matter how many mounted buttons use this hook. */
export const useShowCouponError = () => {
  const store = useStore<StoreState>()
  const navigation = use(NavigationContext)

  useEffect(() => {
    if (isAppZV()) return
    const readError = () => {
      const {clipCouponError, getCouponsError} = store.getState().couponsReducer
      return clipCouponError || getCouponsError
    }
    const forget = () => readError() && store.dispatch(resetCouponErrors())
    const showError = () => {
      const message = readError()
      if (!message) return
      if (navigation?.isFocused() ?? true) {
        forget()
        showErrorAlert(message)
      } else {
        // Cleared if the focused screen doesn't show it now. Otherwise it would appear later without context.
        queueMicrotask(forget)
      }
    }
    showError()
    return store.subscribe(showError)
  }, [store, navigation])
}
