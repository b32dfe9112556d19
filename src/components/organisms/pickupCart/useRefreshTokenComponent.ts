/*
 * Runs the password sheet: it sends the login request, shows its error and hands the signed-in
 * user to `useResumeAfterLogin`. Success isn't taken from the request but from the login slice, so
 * a sign-in that happened elsewhere continues the interrupted step too. The loader state covers
 * both the request and the resuming, and blocks further attempts.
 */
import {NavigationContainerRefContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent, useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {useRunningSignIn} from '@/hooks/runningSignIns'
import {useIsFocused} from '@/hooks/useFocus'
import {useIsLeaving} from '@/hooks/useIsLeaving'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readEmail} from '@/localStorage/profile'
import {USER_LOGIN_API} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {UserRecord} from '@/types/user'
import {buttonName, Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {type ResumeTarget, useResumeAfterLogin} from './useResumeAfterLogin'

export type KXRefreshTokenLoginProps = ResumeTarget & {
  showModalOpen: boolean
  setShowModalOpen: (isOpen: boolean) => void
}

const MODAL = Constants.REFRESH_TOKEN_LOGIN_MODAL

const reportButton = (name: string) =>
  GAManager.trackEvent(eventName.MODAL_BUTTON_CLICKS, {event_parameter1: MODAL, event_parameter5: name})

/**
 * Compares user objects by identity, so a later sign-in of the same shopper is reported again.
 * Being weak, it doesn't keep old records in memory.
 */
const reportedUsers = new WeakSet<UserRecord>()

/** Once per sign-in: both the sheet that sent it and the one that is open when it succeeds report it. */
const reportSignIn = (user: UserRecord) => {
  if (reportedUsers.has(user)) return
  reportedUsers.add(user)
  GAManager.trackEvent(eventName.SIGNIN_SUCCEEDED, {event_parameter2: MODAL})
}

/** Mounted while the sheet is open. Resumes the interrupted step once, after a sign-in here or a silent one. */
export const useRefreshTokenComponent = ({setShowModalOpen, ...target}: KXRefreshTokenLoginProps) => {
  const container = use(NavigationContainerRefContext)
  const isFocused = useIsFocused()
  const isLeaving = useIsLeaving()
  const {isLogin, userData} = useAppSelector(state => state.userLoginReducer)
  // Read once on mounting, so the address shown is the one that is sent.
  const [emailID] = useState(readEmail)
  const [password, setPassword] = useState('')
  const [errorMsg, setErrorMsg] = useState('')
  const [isResuming, setIsResuming] = useState(false)
  const currentRef = useRef<TextInput>(null)
  const resume = useResumeAfterLogin(target, () => setShowModalOpen(false))

  // A sign-in from before the sheet opened counts if it has a token, because a rejected token is removed at once.
  const [earlierUser] = useState(userData)
  // A record that is new since opening counts even without a token, as long as it isn't an empty
  // object. An unchanged one needs a token: with `ecommToken` '' the sheet asks for the password.
  const isUsable = userData === earlierUser ? Boolean(userData.ecommToken) : Object.keys(userData).length > 0
  // Resuming waits while the screen is unfocused or leaving, and happens as soon as all conditions
  // hold.
  const mayResume = isLogin && isUsable && isFocused && !isResuming && !isLeaving
  const onSignedIn = useEffectEvent(() => {
    // Never set back, so `mayResume` can't become true again and the loader stays until the sheet
    // is unmounted.
    setIsResuming(true)
    reportSignIn(userData)
    resume(userData)
  })
  useEffect(() => {
    if (mayResume) onSignedIn()
  }, [mayResume])

  // `onSettled` reports a success even if the sheet was closed meanwhile, when the effect above
  // can no longer run.
  const {send, isBusy} = useRequest(USER_LOGIN_API, {
    select: state => state.userLoginReducer,
    onSettled: login => {
      if (login.isLogin) reportSignIn(login.userData)
    },
    onAnswer: ({loginError}) => {
      if (!loginError) return
      GAManager.trackEvent(eventName.SIGNIN_FAILED, {event_parameter3: loginError})
      setErrorMsg(loginError)
    },
    isAdopting: true,
  })
  const showLoader = isBusy || isResuming
  useRunningSignIn(showLoader)

  const passwordHandler = (text: string) => {
    // Typing removes the error, and with it the red border and the alert.
    setErrorMsg('')
    setPassword(text)
  }

  const handleLoginClick = () => {
    // Also covers the keyboard's submit key, so a second request can't start during the first or
    // while resuming.
    if (showLoader) return
    reportButton(buttonName.LOGIN)
    if (!password) {
      setErrorMsg(getLocalizedString('loginComponent.passwordRequiredErrorMessage'))
      currentRef.current?.focus()
      return
    }
    // Clears the last refusal, so it isn't shown beside the loader of the new attempt.
    setErrorMsg('')
    send({email: emailID, password})
  }

  const handleForgetPasswordClick = () => {
    reportButton('ForgotPassword')
    setShowModalOpen(false)
    // Opens in the current tab, even if the sheet is above the tabs.
    container?.navigate(RouteNames.resetPassd)
  }

  const handleCloseClick = () => {
    setShowModalOpen(false)
    GAManager.trackEvent(eventName.MODAL_VIEW, {event_parameter1: MODAL})
  }

  return {
    emailID,
    password,
    errorMsg,
    showPasswordError: errorMsg !== '',
    showLoader,
    passwordHandler,
    handleForgetPasswordClick,
    handleLoginClick,
    handleCloseClick,
    currentRef,
  }
}
