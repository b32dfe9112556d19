/*
 * Holds the steps around a sign-in attempt: reporting its result, clearing searches, leaving the
 * screen and two delayed jobs. The functions share no variables; the delayed ones read the session
 * when their timer fires, so they must cope with a shopper who has signed out or changed by then.
 */
import type {Dispatch} from '@reduxjs/toolkit'
import {launchOnboardingStackScreen} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {getCidValue} from '@/config/configuration'
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionNumber, getSessionPassword, isUserAlreadyLoggedIn} from '@/localStorage/session'
import {tagManager} from '@/platform/tagManager'
import {GET_COUPON_WALLET} from '@/requests/actions'
import type {LoginParams, Navigation} from '@/types/routes'
import type {UserRecord} from '@/types/user'
import {eventName} from '@/utils/analyticsNames'
import {Crashlytics} from '@/utils/Crashlytics'
import {customerTags} from '@/utils/customerTags'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import {saveUserPasswordInStorage} from '@/utils/userStorage'

export const reportSignIn = (user: UserRecord) => {
  // Analytics and crash reports get just the cid, while the tag manager gets the tags built from
  // the whole user.
  GAManager.trackEvent(eventName.SIGNIN_SUCCEEDED, {user_id: user.cid})
  tagManager.trackEvent(eventName.SIGNIN_SUCCEEDED, customerTags(user))
  sendEventToEpsilon(EpsilonEvents.SignIn)
  Crashlytics.onSignIn({cid: user.cid})
}

export const reportFailedSignIn = (message: string) =>
  GAManager.trackEvent(eventName.SIGNIN_FAILED, {event_parameter3: message})

export const forgetSearches = () => {
  LocalStorage.removeItem(StorageKeys.PREVIOUSLY_SEARCHED)
  LocalStorage.removeItem(StorageKeys.SCAN_HISTORY_DATA)
}

/** Opens the remaining onboarding steps, or returns to where the shopper came from. */
export const leaveLogin = (navigation: Navigation, params: LoginParams) => {
  const {isComingFromAccount, navigateToSameScreen, isComingFromPDP, isComingFromCart, screenCount} = params
  launchOnboardingStackScreen(
    navigation,
    false,
    isComingFromAccount,
    navigateToSameScreen,
    isComingFromPDP,
    isComingFromCart,
    screenCount,
  )
}

/** Stores the password for the biometric sign-in. Reads it after the delay, because it may have changed by then. */
export const keepPasswordLater = () => {
  // Remembered now and compared when the timer fires: if the session has ended or another has
  // begun, the numbers differ and no password is stored.
  const session = getSessionNumber()
  setTimeout(() => {
    if (getSessionNumber() !== session) return
    saveUserPasswordInStorage(getSessionPassword()).catch(logFailure('Password not kept:'))
  }, 5000)
}

/**
 * Checks the sign-in and reads the cid after the delay, so the wallet requested belongs to whoever
 * is signed in then.
 */
export const refreshWalletLater = (dispatch: Dispatch) => {
  setTimeout(() => {
    if (isUserAlreadyLoggedIn()) dispatch(GET_COUPON_WALLET({cid: getCidValue()}))
  }, 3000)
}
