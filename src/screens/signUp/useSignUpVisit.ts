/*
 * Ties the sign-up screen's requests and analytics to its lifetime and its focus. The first effect
 * opens the form on mount and cleans up on unmount; the second reports again whenever the screen
 * regains the focus, for example on the way back from another screen.
 */
import {useEffect, useEffectEvent} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {reportScreen} from '@/hooks/useScreenView'
import {tagManager} from '@/platform/tagManager'
import {GET_SIGNUP_DATA} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmailValidationReset, userEmpIDValidationReset, userRegisterAPIFieldReset} from '@/slices/signUp'
import {eventName, screenName} from '@/utils/analyticsNames'
import {customerTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'

/** Loads the form's content, reports the visit, and clears the responses when the screen unmounts. */
export const useSignUpVisit = () => {
  const dispatch = useAppDispatch()
  const {userData} = useAppSelector(state => state.userRegisterReducer)
  const isFocused = useIsFocused()

  // An effect event reads the current userData without making it a dependency; otherwise a change
  // of userData would run the cleanup and wipe the responses in mid-use.
  const open = useEffectEvent(() => {
    tagManager.trackView(eventName.SIGNUP_START, customerTags(userData))
    dispatch(GET_SIGNUP_DATA())
  })
  useEffect(() => {
    open()
    return () => {
      dispatch(userEmailValidationReset())
      dispatch(userEmpIDValidationReset())
      dispatch(userRegisterAPIFieldReset())
    }
  }, [dispatch])

  useEffect(() => {
    if (!isFocused) return
    reportScreen(screenName.SIGN_UP)
    GAManager.trackEvent(eventName.SIGNUP_START)
  }, [isFocused])
}
