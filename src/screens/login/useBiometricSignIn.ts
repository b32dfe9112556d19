import {useEffect, useEffectEvent} from 'react'
import {isKXApp} from '@/config/brand'
import {useRequest} from '@/hooks/useRequest'
import {readEmail} from '@/localStorage/profile'
import {GET_USER_DETAILS_ACTION} from '@/requests/actions'
import type {UserCredentials} from '@/types/user'
import {eventName} from '@/utils/analyticsNames'
import {Auth, authenticateBiometrics, isEnrolledForBiometric} from '@/utils/biometrics'
import {GAManager} from '@/utils/GAManager'
import {readUserCredentials} from '@/utils/userStorage'

type BiometricSignIn = {
  isWanted: boolean
  /** Kovex signs in with the stored password, unless the shopper must type it this time. */
  mustTypePassword?: boolean
  signIn: (email: string, password: string) => void
  /** Zolvane loads the shopper's details with the stored tokens instead. */
  onUserFound: () => void
}

const isRecognised = async () =>
  (await isEnrolledForBiometric()) && (await authenticateBiometrics()) === Auth.SUCCESS

/** Starts the biometric check when the screen opens. If it fails, the shopper can use the form. */
export const useBiometricSignIn = ({isWanted, mustTypePassword, signIn, onUserFound}: BiometricSignIn) => {
  const {send, isBusy} = useRequest(GET_USER_DETAILS_ACTION, {
    select: state => state.getUserDetailsReducer.data.data,
    onAnswer: user => {
      if (user?.cid || user?.ciamId) onUserFound()
    },
    evenWhenHidden: true,
  })

  const signInByPassword = useEffectEvent((password: string) => {
    GAManager.trackEvent(eventName.LOGIN_USING_BIOMETRICS)
    signIn(readEmail(), password)
  })

  const signInByTokens = useEffectEvent(({cid, ciamId, accessToken, shopperToken}: UserCredentials) => {
    if (!cid && !ciamId) return
    const withoutCustomerId = cid ? undefined : {nonTavloCouponUser: true}
    send({cid, ciamId, token: accessToken, shopperToken, ...withoutCustomerId})
  })

  useEffect(() => {
    let isOpen = true
    const askShopper = async () => {
      const credentials = await readUserCredentials()
      const password = mustTypePassword ? undefined : credentials.usr_pswd
      if (isKXApp() && !password) return
      if (!isOpen || !(await isRecognised()) || !isOpen) return
      if (isKXApp() && password) signInByPassword(password)
      else signInByTokens(credentials)
    }
    if (isWanted) askShopper()
    return () => {
      isOpen = false
    }
  }, [isWanted, mustTypePassword])

  return {isLoading: isBusy}
}
