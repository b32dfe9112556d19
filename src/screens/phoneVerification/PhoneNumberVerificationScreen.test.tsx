/*
 * Runs the verification screen against the sandbox, from an account registered before each test to
 * the screen that follows. The tests type into the hidden input, press the button and check the
 * banner, the alerts, the recorded requests and the stored session. Since the setup already
 * registers once, counts of registration requests start at one.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {genericText, gina} from '@/test/fixtures'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed} from '@/test/steps'
import {registerUser} from '@/api/profile'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionPassword, isUserAlreadyLoggedIn} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {openAlert, pressAlertButton} from '@/platform/__mocks__/device'

const registerPath = '/profile-exp-svc/v2/users'
/**
 * Ends in a slash because the account's id follows; the tests add `*` to prepare an answer for
 * whichever id was given.
 */
const verifyPath = '/profile-exp-svc/v3/users/'
const wrongCodeText = 'The code you entered is incorrect. Please try again.'
const verifiedText = 'Your phone number has been verified!'

const verifyButton = () => screen.getByTestId('KXPhoneVerification:CreateAccountButton')
/**
 * Types and presses in one go. With fewer than six digits the button is disabled and the press has
 * no effect.
 */
const sendCode = (code: string) => {
  fireEvent.changeText(screen.getByTestId('OTPInputTextHiddenTextInput:TestID'), code)
  fireEvent.press(verifyButton())
}
const sendAgain = () => fireEvent.press(screen.getByTestId('KXPhoneVerification:SendAgainButton'))

// The account has to exist first, as its id goes into the route params. The routes below let the
// tests see what is left of the stack afterwards. Waiting for the sentence ensures that number and
// lifetime are drawn before a test begins.
beforeEach(async () => {
  const answer = await registerUser(gina)
  const params = {ciamId: answer?.data?.ciamId, loginResponse: gina, isComingFromPDP: true, screenCount: 1}
  openScreen('phoneVerification', params, {above: ['Home', 'SignUp']})
  await screen.findByText(/sent to 757-555-0177\. Code will expire after 5 minutes\./)
})

it('signs in with the code and goes on to the first step', async () => {
  sendCode('12345')
  expect(verifyButton()).toBeDisabled()
  sendCode(sandbox.code(gina.phoneNumber)!)
  // The swipe back is locked as soon as the request runs, because its answer may sign the shopper
  // in.
  expect(navigationRef.getCurrentOptions()).toMatchObject({gestureEnabled: false})
  fireEvent.press(verifyButton())
  await screen.findByText(verifiedText)
  // From here on the number is verified and the success message is showing. Each of these presses
  // must be ignored: verifying, a new code, login, guest and the back arrow.
  fireEvent.press(verifyButton())
  sendAgain()
  for (const name of ['Sign in.', 'Continue as Guest']) fireEvent.press(screen.getByText(name))
  fireEvent.press(screen.getByTestId('KxAppHeader:BackIcon'))
  expect(navigationRef.getCurrentOptions()).toMatchObject({gestureEnabled: false})

  await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
  // The sign-up form and this screen are gone from the stack, so going back from the next step
  // leads to Home.
  expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual(['Home', 'Biometric'])
  // The hook adds one to the count it was given: 1 becomes 2.
  expect(shownRoute()?.params).toMatchObject({isComingFromPDP: true, screenCount: 2})
  // One body proves that neither the five-digit code nor the repeated presses sent anything.
  expect(sandbox.requests(verifyPath).map(({body}) => body)).toEqual([{...gina, smsCode: '123456'}])
  // This single request comes from the setup, so the press for a new code was ignored.
  expect(sandbox.requests(registerPath)).toHaveLength(1)
  expect(isUserAlreadyLoggedIn()).toBe(true)
  expect(LocalStorage.getItem('userProfile')).toMatchObject({email: gina.email})
  expect(getSessionPassword()).toBe(gina.password)
  expect(eventsNamed('signup_complete')).toHaveLength(1)
})

it.each([
  ['a wrong code', {status: 400, body: {errors: [{message: wrongCodeText}]}}, wrongCodeText],
  ['a server error', {status: 500}, genericText],
  ['a lost answer', {drop: true}, genericText],
])('lets the shopper go on after %s', async (_, answer, text) => {
  sandbox.answer({method: 'POST', path: `${verifyPath}*`, ...answer})
  sendCode('123456')
  await screen.findByText(text)
  // A refused code makes the button unavailable until the input changes.
  expect(verifyButton()).toBeDisabled()
  // Going down to five digits and back to six makes the code available again, even though it is
  // the same one.
  sendCode('12345')
  sendCode('123456')
  await screen.findByText(verifiedText)
})

// Asks for a new code three times: refused, lost, then accepted. The last answer brings a new id,
// which the hook stores in place of the one from the route, and the code is then checked against
// that account.
it('verifies the account that the request for a new code made', async () => {
  sandbox.fail('POST', registerPath, 429, 'Please wait a minute.')
  sendAgain()
  await waitFor(() => expect(openAlert()?.message).toBe('Please wait a minute.'))
  pressAlertButton('Ok')
  sandbox.answer({method: 'POST', path: registerPath, drop: true})
  sendAgain()
  await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
  sendAgain()
  await waitFor(() => expect(openAlert()?.message).toBe('New verification code has been sent.'))
  sendCode('123456')
  await screen.findByText(verifiedText)
})

it('tells a shopper without a coupon account that something went wrong', async () => {
  // The status is 200, yet `errorToken` counts as having no shopper token. So the general alert
  // appears, not the success banner.
  sandbox.answer({
    method: 'POST',
    path: `${verifyPath}*`,
    status: 200,
    body: {...sandbox.user(), shopperToken: 'errorToken'},
  })
  sendCode('123456')
  await waitFor(() => expect(openAlert()?.message).toBe(genericText))
  expect(screen.queryByText(verifiedText)).toBeNull()
})

it('leads a guest to the location step', async () => {
  const link = screen.getByText('Continue as Guest')
  fireEvent.press(link)
  // The second press sets the same flag again, so there is still one alert and a single press on
  // its button leads on.
  fireEvent.press(link)
  fireEvent.press(screen.getByTestId('KXAlert:CancelBtnClick'))
  await waitFor(() => expect(shownRoute()?.name).toBe('enableMyLocation'))
  expect(LocalStorage.getItem('userIsGuest')).toBe(true)
})
