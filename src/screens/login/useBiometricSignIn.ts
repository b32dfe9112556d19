import {useEffect, useEffectEvent, useState} from 'react'
import {isKXApp} from '../../config/brand'
import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {GET_USER_DETAILS_ACTION} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import type {UserCredentials} from '../../types/user'
import {eventName} from '../../utils/analyticsNames'
import {Auth, authenticateBiometrics, isEnrolledForBiometric} from '../../utils/biometrics'
import {GAManager} from '../../utils/GAManager'
import {readUserCredentials} from '../../utils/userStorage'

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
  const dispatch = useAppDispatch()
  const userDetails = useAppSelector(state => state.getUserDetailsReducer)
  const [isLoading, setIsLoading] = useState(false)

  const receiveUser = useEffectEvent(() => {
    if (!isLoading) return
    setIsLoading(false)
    const user = userDetails.data.data
    if (user?.cid || user?.ciamId) onUserFound()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at whenever an answer has come
  useEffect(() => receiveUser(), [userDetails])

  const signInByPassword = useEffectEvent((password: string) => {
    GAManager.trackEvent(eventName.LOGIN_USING_BIOMETRICS)
    signIn(LocalStorage.getItem<string>(StorageKeys.USER_EMAIL) ?? '', password)
  })

  const signInByTokens = useEffectEvent(({cid, ciamId, accessToken, shopperToken}: UserCredentials) => {
    if (!cid && !ciamId) return
    setIsLoading(true)
    const withoutCustomerId = cid ? undefined : {nonTavloCouponUser: true}
    dispatch(GET_USER_DETAILS_ACTION({cid, ciamId, token: accessToken, shopperToken, ...withoutCustomerId}))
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

  return {isLoading}
}
