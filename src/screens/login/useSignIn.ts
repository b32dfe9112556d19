import {useEffect, useEffectEvent} from 'react'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {USER_LOGIN_API} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetLogin, userLoginAPICall} from '@/slices/login'
import type {UserRecord} from '@/types/user'
import {lacksShopperToken} from '@/utils/account'

type SignInOutcome = {
  /** Called at once, even if the shopper has left the form. */
  onSignedIn: (user: UserRecord) => void
  /** Called afterwards, if the form is still open. */
  onSuccess: () => void
  onFailure: (message: string) => void
}

/** Signs a shopper in by password, with one request at a time. */
export const useSignIn = ({onSignedIn, onSuccess, onFailure}: SignInOutcome) => {
  const dispatch = useAppDispatch()
  const loginError = useAppSelector(state => state.userLoginReducer.loginError)

  // Also shows the failure of a silent sign-in before the screen opened, because it explains the form.
  const showFailure = useEffectEvent((message: string) => {
    onFailure(message)
    dispatch(resetLogin())
  })
  useEffect(() => {
    if (loginError) showFailure(loginError)
  }, [loginError])

  const {send, isBusy} = useRequest(USER_LOGIN_API, {
    select: state => state.userLoginReducer,
    onSettled: ({isLogin, userData}) => {
      if (isLogin && !lacksShopperToken(userData)) onSignedIn(userData)
    },
    onAnswer: ({isLogin, userData}) => {
      if (!isLogin) return
      if (lacksShopperToken(userData)) onFailure(getLocalizedString('error.message'))
      else onSuccess()
    },
    // The session has already started, so the steps after a sign-in must not wait for focus.
    evenWhenHidden: true,
    isAdopting: true,
  })

  const signIn = (email: string, password: string) => {
    if (isBusy) return
    dispatch(userLoginAPICall())
    send({email, password})
  }

  return {signIn, isLoading: isBusy}
}
