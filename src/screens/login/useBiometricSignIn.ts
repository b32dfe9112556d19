import {useEffect, useEffectEvent, useRef} from 'react'
import {StorageKeys} from '../../localStorage/constants'
import {getCredentials} from '../../localStorage/credentials'
import {LocalStorage} from '../../localStorage/kxStorage'
import {useFetchUserDetails} from '../../requests/useFetchUserDetails'
import {useAppSelector} from '../../slices/hooks'
import type {UserCredentials} from '../../types/user'
import {eventName} from '../../utils/analyticsNames'
import {Auth, authenticateBiometrics, isEnrolledForBiometric} from '../../utils/biometrics'
import {isKXApp} from '../../utils/brand'
import {GAManager} from '../../utils/GAManager'

type BiometricSignIn = {
  isWanted: boolean
  /** Brand Kovex signs in with the kept password, unless it must be typed this time. */
  mustTypePassword?: boolean
  signIn: (email: string, password: string) => void
  /** Brand Zolvane reads the shopper anew with the kept tokens. */
  onUserFound: () => void
}

const readPassword = async () => {
  const credentials = await getCredentials<UserCredentials>(StorageKeys.USER_CREDENTIALS).catch(() => null)
  return credentials?.usr_pswd
}

const isRecognised = async () =>
  (await isEnrolledForBiometric()) && (await authenticateBiometrics()) === Auth.SUCCESS

/** Asks for the finger or the face as soon as the screen opens. Without success the form is there. */
export const useBiometricSignIn = ({isWanted, mustTypePassword, signIn, onUserFound}: BiometricSignIn) => {
  const {fetchUserDetails} = useFetchUserDetails()
  const userDetails = useAppSelector(state => state.getUserDetailsReducer)
  const isAwaited = useRef(false)

  const receiveUser = useEffectEvent(() => {
    if (!isAwaited.current) return
    isAwaited.current = false
    const user = userDetails.data.data
    if (user?.cid || user?.ciamId) onUserFound()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at whenever an answer has come
  useEffect(() => receiveUser(), [userDetails])

  const signInByPassword = useEffectEvent((password: string) => {
    GAManager.trackEvent(eventName.LOGIN_USING_BIOMETRICS)
    signIn(LocalStorage.getItem<string>(StorageKeys.USER_EMAIL) ?? '', password)
  })

  const signInByTokens = useEffectEvent(() => {
    isAwaited.current = true
    return fetchUserDetails()
  })

  useEffect(() => {
    let isOpen = true
    const askShopper = async () => {
      const password = isKXApp() ? !mustTypePassword && (await readPassword()) : undefined
      if (isKXApp() && !password) return
      if (!isOpen || !(await isRecognised()) || !isOpen) return
      if (password) signInByPassword(password)
      else await signInByTokens()
    }
    if (isWanted) askShopper()
    return () => {
      isOpen = false
    }
  }, [isWanted, mustTypePassword])

  return {
    /** The shopper signs in otherwise. */
    forgetRequest: () => {
      isAwaited.current = false
    },
  }
}
