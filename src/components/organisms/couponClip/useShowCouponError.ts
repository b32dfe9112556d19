import {NavigationContext} from '@react-navigation/native'
import {use, useEffect} from 'react'
import {useStore} from 'react-redux'
import {isAppZV} from '@/config/brand'
import {resetCouponErrors} from '@/slices/coupons'
import type {StoreState} from '@/slices/reducers'
import {showErrorAlert} from '@/utils/alerts'

/** Shows the coupon service's reason for a refusal, once, however many buttons mount this hook. */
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
        // Unless the focused screen takes it now, it would pop up later without a cause.
        queueMicrotask(forget)
      }
    }
    showError()
    return store.subscribe(showError)
  }, [store, navigation])
}
