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
  /** Brand Kovex signs in with the kept password, unless it must be typed this time. */
  mustTypePassword?: boolean
  signIn: (email: string, password: string) => void
  /** Brand Zolvane reads the shopper anew with the kept tokens. */
  onUserFound: () => void
}

const isRecognised = async () =>
  (await isEnrolledForBiometric()) && (await authenticateBiometrics()) === Auth.SUCCESS

/** Asks for the finger or the face as soon as the screen opens. Without success the form is there. */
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
