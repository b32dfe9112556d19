/*
 * Drives the whole sign-up screen as a shopper would, with a sandbox that answers the requests and
 * records them. The helpers open the screen, fill in a valid form and press its controls. The
 * tests then look at the visible text, the route that is shown and the recorded request bodies. An
 * answer set with `sandbox.answer` has to be in place before the press that sends the request.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {genericText, gina} from '@/test/fixtures'
import {configureApp, openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {navigationRef} from '@/navigation/navigationRef'
import {openAlert, setConnected} from '@/platform/__mocks__/device'
import {buildSettings} from '@/platform/buildSettings'

const registerPath = '/profile-exp-svc/v2/users'
const associatePath = '/profile-exp-svc/v1/employees/verify'

// Also undoes `jest.replaceProperty`, so the app type set in one test doesn't leak into the next.
afterEach(() => jest.restoreAllMocks())

const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text)
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID))
const createAccount = () => press('KXSignUp:CreateAccountButton')
/**
 * Toggles the box, so a second call with the same name unticks it.
 */
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', {name}))

/**
 * Waits for the heading, so that the fields exist before a test types into them.
 */
const open = async (params?: object) => {
  openScreen('signUp', params)
  await screen.findByText(/^Sign up for /)
}

/**
 * The space after the email address and the `+1` before the phone number are typed on purpose: the
 * form has to accept both. The last name can be changed because the associate check depends on it.
 */
const fillIn = (lastName = 'Hart') => {
  type('KXSignUp:FirstName', 'Gina')
  type('KXSignUp:LastName', lastName)
  type('KXSignUp:ZipCode', '23320')
  type('KXSignUP:PhoneNumber', '+17575550177')
  type('KXSignUp:Email', 'gina@example.com ')
  type('KXSecureTextInput:InputText', 'Secret123!')
  tick(/Privacy Policy/)
}

it('registers once and goes on to the texted code', async () => {
  await open({isComingFromPDP: true, screenCount: 0})
  fillIn()
  tick(/news and promotional/)
  createAccount()
  // The second press comes before the first has been answered and must not send another request.
  createAccount()
  await screen.findByText('PhoneVerification')

  // Comparing the whole list checks the body and also that there was exactly one request.
  expect(sandbox.requests(registerPath).map(({body}) => body)).toEqual([gina])
  // The count goes from 0 to 1, because the sign-up screen adds itself before it navigates.
  expect(shownRoute()?.params).toMatchObject({
    ciamId: expect.any(String),
    loginResponse: gina,
    isComingFromPDP: true,
    screenCount: 1,
  })
  // Here registering alone doesn't log the shopper in, unlike in the ZV app in the next test.
  expect(isUserAlreadyLoggedIn()).toBe(false)
})

it('signs a Zolvane shopper in at once, without marketing', async () => {
  jest.replaceProperty(buildSettings, 'AppType', 'ZV')
  await open()
  expect(screen.queryByRole('checkbox', {name: /news and promotional/})).toBeNull()
  fillIn()
  createAccount()
  await screen.findByText('PhoneVerification')
  // `smsOptin` is the opposite of `isAppZV()`, and `emailOptin` keeps its initial false because
  // its checkbox isn't shown.
  expect(sandbox.requests(registerPath)[0].body).toMatchObject({smsOptin: false, emailOptin: false})
  expect(isUserAlreadyLoggedIn()).toBe(true)
  expect(LocalStorage.getItem('userProfile')).toMatchObject({email: 'gina@example.com'})
})

it('keeps what is typed while the shopper reads the terms', async () => {
  await open()
  fillIn()
  press('UserConsentComponent:TermsAndConditionButton')
  await screen.findByText('WebView')
  expect(shownRoute()?.params).toMatchObject({
    url: expect.stringMatching(/mobile-terms-conditions$/),
    title: 'Terms & Conditions',
  })
  // Navigating from outside a component event updates React state, so it needs `act`. Nothing is
  // filled in again afterwards, so the registration succeeds only if the form has kept its values.
  act(() => navigationRef.goBack())
  createAccount()
  await screen.findByText('PhoneVerification')
})

it('leads to the first field that needs something, and keeps the rest', async () => {
  await open()
  fillIn()
  // Replaces two valid values, so the ZIP code and the email address fail together and both
  // messages must appear.
  type('KXSignUp:ZipCode', '233')
  type('KXSignUp:Email', 'gina')
  createAccount()
  expect(screen.getByText('Please enter a valid 5-digit ZIP code')).toBeVisible()
  expect(screen.getByText('Please enter a valid email address, including @ and a domain')).toBeVisible()
  // Any change hides the field's message, and this one also leaves a value that is valid, since
  // the ZIP code is optional.
  type('KXSignUp:ZipCode', '')
  expect(screen.queryByText('Please enter a valid 5-digit ZIP code')).toBeNull()
  expect(screen.getByTestId('KXSignUp:FirstName')).toHaveProp('value', 'Gina')
  expect(sandbox.requests(registerPath)).toEqual([])
})

it('says that an address has an account, until another is typed', async () => {
  await open()
  fillIn()
  const email = screen.getByTestId('KXSignUp:Email')
  // `changeText` doesn't move the focus, so focus and blur are sent by hand. The account check
  // starts only after the blur.
  fireEvent(email, 'focus')
  type('KXSignUp:Email', 'ann@example.com')
  fireEvent(email, 'blur')
  await screen.findByText(/already associated with an account/)
  createAccount()
  expect(sandbox.requests(registerPath)).toEqual([])

  type('KXSignUp:Email', 'gina@example.com')
  // The message belongs to the address that was checked, so it disappears as soon as the text
  // differs, without waiting for a new answer.
  expect(screen.queryByText(/already associated with an account/)).toBeNull()
  createAccount()
  await screen.findByText('PhoneVerification')
})

describe('a registration that fails', () => {
  it.each([
    [
      'the service’s own words',
      {status: 400, body: {errors: [{message: 'No such ZIP code'}]}},
      'No such ZIP code',
    ],
    ['the general text for a server error', {status: 500}, genericText],
  ])('shows %s and can be sent again', async (_, answer, text) => {
    await open()
    fillIn()
    // Applies to one request: the second press gets the sandbox's normal answer and succeeds.
    sandbox.answer({method: 'POST', path: registerPath, ...answer})
    createAccount()
    await screen.findByText(text)
    createAccount()
    // The old message has to be gone right after the press, before the new answer arrives.
    expect(screen.queryByText(text)).toBeNull()
    await screen.findByText('PhoneVerification')
  })

  it('can be sent again after a lost answer', async () => {
    await open()
    fillIn()
    sandbox.answer({method: 'POST', path: registerPath, drop: true})
    createAccount()
    // With the answer dropped there is no message to wait for, so the end of the loading state
    // shows that the button can be pressed again.
    await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
    createAccount()
    await screen.findByText('PhoneVerification')
    expect(sandbox.requests(registerPath)).toHaveLength(2)
  })
})

describe('an associate', () => {
  const fillInAssociate = async (id: string, lastName = 'Smith') => {
    // The setting has to be in place before the screen opens.
    await configureApp({IS_ASSOCIATE_OFFERS_ENABLED: 'true'})
    await open()
    fillIn(lastName)
    // The id input is mounted only after this tick, so the id can't be typed earlier.
    tick(/Employee or Associate/)
    type('KXSignUp:EmployeeID', id)
  }

  it('signs up with an id that fits the name', async () => {
    await fillInAssociate('123456789')
    createAccount()
    createAccount()
    await screen.findByText('PhoneVerification')
    expect(sandbox.requests(associatePath)).toHaveLength(1)
    expect(sandbox.requests(registerPath)[0].body).toMatchObject({iamAssociateCode: '123456789'})
  })

  it('learns why an id is refused, and corrects the name', async () => {
    // The id is the one accepted above, so the refusal comes from the last name. Correcting the
    // name and pressing again sends a new check.
    await fillInAssociate('123456789', 'Smyth')
    createAccount()
    await screen.findByText('We could not find this associate ID.')
    type('KXSignUp:LastName', 'Smith')
    createAccount()
    await screen.findByText('PhoneVerification')
  })

  it.each([
    ['taken', {}, 'This associate ID is already in use.'],
    ['not checked by a failing service', {status: 503}, genericText],
  ])('goes on without an id that is %s', async (_, answer, text) => {
    sandbox.answer({method: 'POST', path: associatePath, ...answer})
    await fillInAssociate('987654321')
    createAccount()
    await screen.findByText(text)
    expect(sandbox.requests(registerPath)).toEqual([])
    // Unticks the box. The id is then neither validated nor sent, which lets the shopper register
    // without it.
    tick(/Employee or Associate/)
    createAccount()
    await screen.findByText('PhoneVerification')
    expect(sandbox.requests(registerPath)[0].body).not.toHaveProperty('iamAssociateCode')
  })

  it('can press again when the check was offline', async () => {
    await fillInAssociate('123456789')
    setConnected(false)
    createAccount()
    await waitFor(() => expect(openAlert()).toBeDefined())
    setConnected(true)
    // The connection is back, but the button is pressed only after the failed check has stopped
    // loading.
    await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
    createAccount()
    await screen.findByText('PhoneVerification')
  })
})
