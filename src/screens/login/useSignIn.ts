import {useEffect, useEffectEvent, useRef} from 'react'
import {getLocalizedString} from '../../localization/localization'
import {USER_LOGIN_API} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {resetLogin, userLoginAPICall} from '../../slices/login'
import type {UserRecord} from '../../types/user'
import {ERROR_TOKEN} from '../../utils/constants/coupons'

type SignInOutcome = {onSuccess: (user: UserRecord) => void; onFailure: (message: string) => void}

/** Signs a shopper in by password; one request at a time. */
export const useSignIn = ({onSuccess, onFailure}: SignInOutcome) => {
  const dispatch = useAppDispatch()
  const {isLogin, loginLoading, loginError, userData} = useAppSelector(state => state.userLoginReducer)

  // A success of old is none of this screen's. Only login screens set the busy flag: a request that is still
  // running when the screen opens was left by the one before it, and counts.
  const isAwaited = useRef(loginLoading)

  const conclude = useEffectEvent(() => {
    if (loginError) {
      isAwaited.current = false
      onFailure(loginError)
      dispatch(resetLogin())
    } else if (isAwaited.current && isLogin) {
      isAwaited.current = false
      // The shopper is signed in, but the coupon service refuses.
      if (userData.cid && userData.shopperToken === ERROR_TOKEN)
        onFailure(getLocalizedString('error.message'))
      else onSuccess(userData)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at whenever a login has ended
  useEffect(() => conclude(), [isLogin, loginError])

  const signIn = (email: string, password: string) => {
    if (loginLoading) return
    isAwaited.current = true
    dispatch(userLoginAPICall())
    dispatch(USER_LOGIN_API({email, password}))
  }

  return {signIn, isLoading: loginLoading}
}
