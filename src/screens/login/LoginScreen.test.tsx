/*
 * Runs the login screen with real navigation, store and storage against a sandbox that stands in
 * for the services, and a mocked device. Tests fill in the form and press the button, or let
 * biometrics start the sign-in, then check the route, the requests sent, the stored data and the
 * events. The screen's two long timers are held back in a map, so a test decides when, or whether,
 * each one runs.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {ann, genericText} from '@/test/fixtures'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {eventsNamed} from '@/test/steps'
import {secureInputTestId} from '@/components/inputs/KXSecureTextInput'
import {getCredentials} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionNumber, isUserAlreadyLoggedIn, logOutUser} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {device, setConnected} from '@/platform/__mocks__/device'
import {buildSettings} from '@/platform/buildSettings'
import {store} from '@/requests/store'
import {userLoginAPISuccess} from '@/slices/login'
import {saveUserPasswordInStorage} from '@/utils/userStorage'
import {loginEnableFaceIDSwitchTestId} from './BiometricSwitch'
import {
  loginEmailInputTestId,
  loginErrorTestId,
  loginNextButtonTestId,
  loginPasswordErrorTestId,
} from './LoginComponent'

const loginPath = '/profile-exp-svc/v3/users/login'

/**
 * Read inside act, so that state updates which happen during the asynchronous read are applied
 * before the test goes on.
 */
const credentials = () => act(() => getCredentials<Record<string, string>>('userCredentials'))
const logins = () => sandbox.requests(loginPath)
/**
 * Yields the message of each failed sign-in, in the order reported.
 */
const failures = () => eventsNamed('signin_failed').map(({data}) => data.event_parameter3)

const enter = ({email, password}: {email: string; password: string}) => {
  fireEvent.changeText(screen.getByTestId(loginEmailInputTestId), email)
  fireEvent.changeText(screen.getByTestId(secureInputTestId), password)
}
const pressNext = () => fireEvent.press(screen.getByTestId(loginNextButtonTestId))

/**
 * Returns once the form is there and the banner content has finished loading, so that tests begin
 * with a settled screen.
 */
const openLogin = async (params?: object) => {
  openScreen('login', params)
  await screen.findByTestId(loginEmailInputTestId)
  await waitFor(() => expect(store.getState().userLoginReducer.bannerContentLoading).toBe(false))
}

// The screen's timers of several seconds, by their delay
const later = new Map<number | undefined, () => void>()
/**
 * Does nothing if no timer of that delay is held. The action stays in the map after it has run.
 */
const runLater = (delay: number) => act(() => later.get(delay)?.())

/**
 * The real function, needed by the replacement for the other delays and by afterEach to put it
 * back.
 */
const {setTimeout} = globalThis

beforeEach(() => {
  later.clear()
  // Holds back the timers of 3000 (coupon wallet) and 5000 (password) and passes the others on to
  // the real function. The delay is the key, so a second timer of the same delay replaces the
  // first.
  globalThis.setTimeout = ((action: () => void, delay?: number) =>
    delay === 3000 || delay === 5000 ? later.set(delay, action) : setTimeout(action, delay)) as never
})

afterEach(() => {
  globalThis.setTimeout = setTimeout
  // Also puts back the brand that one of the tests replaces in the build settings.
  jest.restoreAllMocks()
})

describe('by password', () => {
  it('signs a new shopper in and goes on to the first step', async () => {
    await openLogin()
    // Keyboards add a space when they autocomplete the address.
    enter({...ann, email: `${ann.email} `})
    // Two presses with no wait between them act as a double tap, which must send one request.
    pressNext()
    pressNext()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    // One body, equal to the fixture, proves both that the second press sent nothing and that the
    // added space was cut off.
    expect(logins().map(({body}) => body)).toEqual([ann])
    expect(isUserAlreadyLoggedIn()).toBe(true)
    expect(LocalStorage.getItem('isReturningUser')).toEqual({value: true})
    expect(await credentials()).toMatchObject({ecommToken: expect.any(String)})
    expect(device.tags).toContainEqual(
      expect.objectContaining({
        name: 'signin_succeeded',
        data: expect.objectContaining({customer_email: ann.email}),
      }),
    )

    // The password is not stored by the sign-in itself but by this timer.
    runLater(5000)
    expect((await credentials())?.usr_pswd).toBe(ann.password)
    runLater(3000)
    await waitFor(() => expect(LocalStorage.getItem('ibottaCouponWallet')).toBeTruthy())
  })

  it('keeps no password once the shopper has signed out', async () => {
    await openLogin()
    enter(ann)
    pressNext()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    // Signing out comes before the timer runs. Its callback compares session numbers first and
    // must then store nothing.
    act(logOutUser)
    runLater(5000)
    expect((await credentials())?.usr_pswd).toBeUndefined()
  })

  it('returns to where the journey began when no step is left', async () => {
    // An empty list means that no onboarding step is left, so the screen goes back to the product
    // page where the journey began.
    LocalStorage.saveItem('onboardingStackList', [])
    openScreen('login', {isComingFromPDP: true, screenCount: 0}, {above: ['Home', 'ProductDetail']})
    await screen.findByTestId(loginEmailInputTestId)
    enter(ann)
    pressNext()
    expect(await screen.findByText('ProductDetail')).toBeVisible()
  })

  it.each([
    ['the service’s words', {status: 401, body: {errors: [{message: 'Wrong password'}]}}, 'Wrong password'],
    ['the general text after a server failure', {status: 500, body: {}}, genericText],
    ['the general text when the answer is lost', {drop: true}, genericText],
  ])('shows %s, keeps what was typed and signs in at the next try', async (_, answer, text) => {
    // The prepared answer serves one request; the second press below gets the sandbox's usual
    // answer.
    sandbox.answer({method: 'POST', path: loginPath, ...answer})
    await openLogin()
    enter(ann)
    pressNext()
    expect(await screen.findByText(text)).toBeVisible()
    expect(isUserAlreadyLoggedIn()).toBe(false)
    expect(failures()).toEqual([text])

    // Nothing is typed again, so the second request proves that the form kept both fields. The old
    // message must be gone at once, before the new answer arrives.
    pressNext()
    expect(screen.queryByText(text)).toBeNull()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    expect(logins()[1].body).toEqual(ann)
  })

  it('can be used again after a try without a connection', async () => {
    await openLogin()
    enter(ann)
    // The connection is lost after the screen has loaded, so the sign-in is what fails.
    setConnected(false)
    pressNext()
    expect(await screen.findByText(genericText)).toBeVisible()
    setConnected(true)
    pressNext()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
  })

  it('says so when the coupon service issued no token', async () => {
    // The status is 200, but this token value in the body must still count as a failure.
    const body = {...sandbox.user(), shopperToken: 'errorToken'}
    sandbox.answer({method: 'POST', path: loginPath, status: 200, body})
    await openLogin()
    enter(ann)
    pressNext()
    expect(await screen.findByText(genericText)).toBeVisible()
    expect(shownRoute()?.name).toBe('Login')
  })

  it('names each field that is wrong, and sends nothing', async () => {
    await openLogin()
    // Both fields are wrong together: an address without a full domain and an empty password. Each
    // reports its own failure, which gives the two events below.
    enter({email: 'ann@example', password: ''})
    pressNext()
    expect(screen.getByTestId(loginErrorTestId)).toHaveTextContent(/including @ and a domain/)
    expect(screen.getByTestId(loginPasswordErrorTestId)).toHaveTextContent('Please enter your password')
    // Typing clears the error of that field and leaves the one at the email.
    fireEvent.changeText(screen.getByTestId(secureInputTestId), 'x')
    expect(screen.queryByTestId(loginPasswordErrorTestId)).toBeNull()
    expect(screen.getByTestId(loginErrorTestId)).toBeVisible()
    expect(failures()).toHaveLength(2)
    expect(logins()).toEqual([])
  })

  it('ends the session of another shopper before its own begins', async () => {
    await signIn()
    LocalStorage.saveItem('RECENTLY_VIEWED_PRODUCTS', ['KX10101'])
    // Taken while the first shopper is signed in. The number must rise by exactly one, and the
    // first shopper's viewed products must disappear.
    const session = getSessionNumber()
    await openLogin()
    enter({...ann, email: 'bob@example.com'})
    pressNext()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    expect(getSessionNumber()).toBe(session + 1)
    expect(LocalStorage.getItem('RECENTLY_VIEWED_PRODUCTS')).toBeNull()
    expect(await credentials()).toMatchObject({ciamId: 'ciam-bob'})
    expect(store.getState().userLoginReducer.userData).toMatchObject({firstName: 'Bob'})
  })

  it('leaves the session alone when another shopper is refused, or the same one signs in', async () => {
    await signIn()
    const session = getSessionNumber()
    await openLogin()
    // The refused attempt must not end the running session, and the same shopper's sign-in after
    // it must not start a new one.
    enter({email: 'bob@example.com', password: 'wrong'})
    pressNext()
    await waitFor(() => expect(failures()).toHaveLength(1))
    enter(ann)
    pressNext()
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    expect(getSessionNumber()).toBe(session)
  })

  it('does not take an earlier sign-in for its own', async () => {
    // Puts a successful result in the store before the screen opens. The form must stay, as it may
    // react to its own attempt only.
    store.dispatch(
      userLoginAPISuccess({isLoginSuccessful: true, loginResponse: sandbox.user(), errorMessage: ''}),
    )
    await openLogin()
    expect(shownRoute()?.name).toBe('Login')
  })
})

describe('by biometrics', () => {
  // Prepares a returning shopper with biometrics switched on. An empty password stands for one
  // that was not kept, which leaves nothing to sign in with.
  const returnWithBiometrics = async (password: string) => {
    device.biometrics = {kinds: ['face'], isEnrolled: true, answer: 'success'}
    LocalStorage.saveItem('userEmail', ann.email)
    LocalStorage.saveItem('isReturningUser', {value: true})
    LocalStorage.saveItem('isBiometricSaved', {value: true})
    await saveUserPasswordInStorage(password)
  }

  it('signs in as soon as the screen opens', async () => {
    await returnWithBiometrics(ann.password)
    // Opened without the waits of openLogin, because the sign-in starts without any press.
    openScreen('login')
    await waitFor(() => expect(shownRoute()?.name).toBe('Biometric'))
    expect(logins()[0].body).toEqual(ann)
    expect((await credentials())?.usr_pswd).toBe(ann.password)
  })

  // Each row breaks one condition of the automatic sign-in: the biometric answer, the kept
  // password, or the route's parameter.
  it.each([
    ['the shopper cancels', ann.password, 'other', undefined],
    ['no password is kept', '', 'success', undefined],
    ['the password must be typed once', ann.password, 'success', {isNoPassSaveNav: true}],
  ] as const)('leaves the form when %s', async (_, password, answer, params) => {
    await returnWithBiometrics(password)
    device.biometrics.answer = answer
    await openLogin(params)
    expect(await screen.findByText('Enable Face ID')).toBeVisible()
    // The result is not used. Waiting for the read gives an unwanted sign-in time to start before
    // the requests are checked.
    await credentials()
    expect(logins()).toEqual([])
    expect(screen.getByDisplayValue(ann.email)).toBeVisible()
  })

  it('reads the shopper anew with the kept tokens in brand Zolvane', async () => {
    jest.replaceProperty(buildSettings, 'AppType', 'ZV')
    await returnWithBiometrics('')
    // The session exists already, so the screen goes on without a login request even though no
    // password is kept.
    await signIn()
    openScreen('login')
    await waitFor(() => expect(shownRoute()?.name).toBe('Dashboard'))
    expect(logins()).toEqual([])
  })

  it.each([
    ['', 'Biometric', () => undefined],
    [', also if the form is left before the answer', 'Home', () => navigationRef.goBack()],
  ])('is turned off with the switch%s', async (_, route, leave) => {
    await returnWithBiometrics('')
    await openLogin()
    fireEvent(await screen.findByTestId(loginEnableFaceIDSwitchTestId), 'valueChange', false)
    enter(ann)
    pressNext()
    // Runs right after the press, before the answer. In the second row the form is gone by then,
    // yet the sign-in must still be completed and the switch's choice stored.
    act(leave)
    await waitFor(() => expect(eventsNamed('signin_succeeded')).toHaveLength(1))
    await waitFor(() => expect(shownRoute()?.name).toBe(route))
    expect(LocalStorage.getItem('isBiometricSaved')).toEqual({value: false})
    // The wallet timer was started but not the password timer, since biometrics are off.
    expect([later.has(3000), later.has(5000)]).toEqual([true, false])
  })
})
