/*
 * Checks that a toast about one shopper's session or coupon does not outlast that session. Each
 * row opens a toast, waits for it, ends or renews the session, and expects the toast to go.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {useEffect} from 'react'
import {openWidget, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {useUIElements} from '@/components/organisms/uiElements'
import {logOutUser} from '@/localStorage/session'
import {store} from '@/requests/store'
import {setAuthToastError} from '@/slices/error'
import {userLoginAPICall, userLoginAPISuccess} from '@/slices/login'

/**
 * Opens the clip toast from an effect, as a screen below the provider would. Status 410 selects
 * "Coupon Not Available".
 */
function RefusedClip() {
  const {showCustomError} = useUIElements()
  useEffect(() => showCustomError(true, 410), [showCustomError])
  return null
}

const refuseSession = () => store.dispatch(setAuthToastError({statusCode: 401}))
/**
 * The provider reacts when `isLogin` changes to true, so the login runs through both of its
 * actions. There is no sign-out in between.
 */
const logInAgain = () => {
  store.dispatch(userLoginAPICall())
  store.dispatch(
    userLoginAPISuccess({isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}),
  )
}

// The first row needs no further refusal, as RefusedClip has already opened its toast.
it.each([
  ['a refused clip', 'signs out', 'Coupon Not Available', () => undefined, logOutUser],
  ['an expired session', 'signs out', 'You are not logged in', refuseSession, logOutUser],
  ['an expired session', 'logs in again', 'You are not logged in', refuseSession, logInAgain],
])('takes the toast of %s away when the shopper %s', async (_, _when, title, refuse, leave) => {
  await signIn()
  openWidget(<RefusedClip />)
  act(() => void refuse())
  expect(await screen.findByText(title)).toBeVisible()
  act(() => leave())
  await waitFor(() => expect(screen.queryByText(title)).toBeNull())
})
