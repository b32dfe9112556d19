/*
 * Runs the profile page against a sandbox server, from opening an editor to the request, the
 * stored profile and the message on screen. Tests prepare the server's answers through `sandbox`,
 * act through the page as a shopper would, and then check what was sent, shown and kept. Much of
 * the coverage concerns timing: editors closed before an answer, pages covered during a request,
 * and leftovers of one edit that must not reach the next. Sign-in sends requests too, so a failure
 * is set up after it, shortly before the step that should meet it.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {configureApp, openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {fill, press} from '@/test/steps'
import {readProfile} from '@/localStorage/profile'
import {navigationRef} from '@/navigation/navigationRef'
import {openAlert, pressAlertButton} from '@/platform/__mocks__/device'
import {whenRequestEnds} from '@/requests/requestEnds'
import {store} from '@/requests/store'
import {setIsLogin} from '@/slices/login'
import RouteNames from '@/utils/routeNames'
import {readUserCredentials} from '@/utils/userStorage'

const users = '/profile-exp-svc/v2/users/'
/**
 * Takes the category as displayed, because the row's test id is built from it.
 */
const edit = (label: string) => press(`ProfileView:RenderItemMainView${label}`)
const save = () => press('ProfileUpdateComponent:saveButton')

const openProfile = async (email?: string) => {
  await signIn(email)
  openScreen('profile')
}

it('addresses a shopper without a customer id by the identity id', async () => {
  await openProfile('cleo@example.com')
  await edit('ZIP Code')
  await fill('FieldComponent:input', '37075')
  await save()

  expect(await screen.findByText('Updated successfully')).toBeVisible()
  expect(screen.getByText('37075')).toBeVisible()
  // The list must hold exactly one request, though its body may have more fields than those named
  // here.
  expect(sandbox.requests(users)).toMatchObject([
    {
      path: `${users}ciam-cleo`,
      body: {nonTavloCouponUser: true, email: 'cleo@example.com', zipcode: '37075'},
    },
  ])
  // The values collected for sending are empty again after a success, so the next edit doesn't
  // send this one a second time.
  expect(store.getState().updateUserReducer.data).toEqual({})
})

it('sends an associate id with the stored name', async () => {
  // Set before the sign-in, so the account already has this name when the app first loads it.
  sandbox.state('users', {'bob@example.com': {lastName: 'Smith'}})
  await openProfile('bob@example.com')
  await press('ProfileView:AddAssociateIDButton')
  await fill('FieldComponent:input', '123456789')
  await save()

  expect(await screen.findByTestId('ProfileView:RenderItemMainViewAssociate ID')).toHaveTextContent(
    /123456789/,
  )
  // The link is offered just to a profile without an associate id, so its absence shows that the
  // page has taken over the saved one.
  expect(screen.queryByTestId('ProfileView:AddAssociateIDButton')).toBeNull()
})

it('keeps the editor and the profile when the server fails', async () => {
  await openProfile()
  await edit('ZIP Code')
  await fill('FieldComponent:input', '37075')
  // Set after the sign-in and the typing, so the save is the step that meets the error.
  sandbox.fail('PUT', `${users}*`, 500)
  await save()

  await waitFor(() => expect(openAlert()?.title).toBe('Try Again!'))
  expect(screen.getByDisplayValue('37075')).toBeVisible()
  // The stored profile keeps the old ZIP code, which shows that a value isn't written there ahead
  // of the server's consent.
  expect(readProfile()?.zipcode).toBe('23320')
})

it('offers a refused value for correction until another field is edited', async () => {
  await openProfile()
  // The columns are the row, the value its editor opens with and the value typed, which the server
  // then refuses. The second round opens with the refused 37075. Editing the e-mail address in the
  // third drops the refused 37076, so the fourth is back at the stored 23320.
  for (const [label, shown, typed] of [
    ['ZIP Code', '23320', '37075'],
    ['ZIP Code', '37075', '37076'],
    ['Email', 'ann@example.com', 'anna@example.com'],
    ['ZIP Code', '23320', '37077'],
  ]) {
    await edit(label)
    expect(await screen.findByTestId('FieldComponent:input')).toHaveDisplayValue(shown)
    await fill('FieldComponent:input', typed)
    // Set anew in each round, with the typed value in the message, so that a message left from an
    // earlier round can't satisfy the check.
    sandbox.fail('PUT', `${users}*`, 400, `Not ${typed}`)
    await save()
    expect(await screen.findByText(`Not ${typed}`)).toBeVisible()
  }
})

it('sends the new e-mail address with the next field, although the editor was closed before the answer', async () => {
  await openProfile()
  // The delay keeps the first answer away long enough for the editor to be closed before it comes.
  sandbox.answer({method: 'PUT', path: `${users}*`, delay: 300})
  await edit('Email')
  await fill('FieldComponent:input', 'anna@example.com')
  await save()
  await press('ProfileUpdateComponent:closeButton')
  await edit('ZIP Code')
  await fill('FieldComponent:input', '37075')
  await save()

  expect(await screen.findByText('37075')).toBeVisible()
  // The second body carries the address as well as the ZIP code, so a save still waiting for its
  // answer isn't lost when the next one goes out.
  expect(sandbox.requests(users).map(({body}) => body)).toMatchObject([
    {email: 'anna@example.com'},
    {email: 'anna@example.com', zipcode: '37075'},
  ])
  // Both edits have to last: the address is in the stored profile, and nothing is left waiting to
  // be sent.
  expect(readProfile()?.email).toBe('anna@example.com')
  expect(store.getState().updateUserReducer.data).toEqual({})
})

it('locks a stored e-mail address while editing it is switched off', async () => {
  // Has to come before the page opens, so that the row is drawn with the setting in place. The
  // value is the text "false", not a boolean.
  await configureApp({IS_EMAIL_EDIT_ENABLED: 'false'})
  await openProfile()
  expect(await screen.findByTestId('ProfileView:RenderItemMainViewEmail')).toBeDisabled()
})

it('takes no earlier login for the check of the password, and leaves no refusal behind', async () => {
  // Marks the shopper as logged in beforehand. If the editor took that old success for the answer
  // to its own check, a wrong password would lead on to the step for the new one.
  store.dispatch(setIsLogin())
  await openProfile()
  await edit('Password')
  await fill('KXSecureTextInput:InputText', 'wrong')
  await save()
  expect(screen.queryByText('New Password')).toBeNull()

  expect(await screen.findByText('The email address or password you entered is incorrect.')).toBeVisible()
  // The check shares its state with the ordinary login, so an error left there could turn up on
  // the login page.
  expect(store.getState().userLoginReducer.loginError).toBeUndefined()
})

describe('the phone change', () => {
  // Sends the number and stops there; the callers wait for the code page or for the error
  // themselves.
  const askForCode = async () => {
    await edit('Phone Number')
    await fill('PhoneNumberEdit:Input', '7575550177')
    await press('PhoneNumberEdit:NextButton')
  }
  const verify = async () => {
    await fill('OTPInputTextHiddenTextInput:TestID', '123456')
    await press('VerifyMobileNumber:VerifyButton')
    expect(await screen.findByText('Your phone number has been verified!')).toBeVisible()
  }

  it('stays at the number when no verification id comes', async () => {
    await openProfile()
    // The status is a success, but the body has no verification id. Without one there is nothing
    // to check a code against, so the page has to treat the answer as a failure.
    sandbox.answer({method: 'PUT', path: `${users}*`, status: 200, body: {message: 'Fine'}})
    await askForCode()
    expect(await screen.findByText('Please enter a valid phone number')).toBeVisible()
  })

  it('asks for no code before the shopper has agreed to the terms', async () => {
    sandbox.state('users', {'ann@example.com': {termsApproved: false}})
    await openProfile()
    await askForCode()
    // Waits for a read of the credentials, to give pending work time to settle. A request sent
    // without consent would otherwise have no chance to show its loader before the checks below.
    await act(readUserCredentials)
    expect(screen.getByTestId('UpdatePhoneNumber:ConsentError')).toBeVisible()
    expect(screen.queryByLabelText('loading')).toBeNull()
    await press('UpdatePhoneNumber:KXCheckBox')
    await press('PhoneNumberEdit:NextButton')
    expect(await screen.findByTestId('VerifyMobileNumber:sendAgain')).toBeVisible()
  })

  it('starts anew after it was closed before the answer', async () => {
    await openProfile()
    sandbox.answer({method: 'PUT', path: `${users}*`, delay: 200})
    await askForCode()
    // Waiting for the loader makes sure that the request is under way before the editor is closed.
    await screen.findByLabelText('loading')
    await press('PhoneNumberEdit:CancelButton')
    // The late answer has to arrive while the editor is closed; reopening it earlier would test a
    // different case.
    await waitFor(() => expect(store.getState().updateUserReducer.status).toBe(200))

    await edit('Phone Number')
    // An empty number input shows two things: the late answer hasn't moved the editor on to the
    // code, and the number typed before is gone.
    expect(await screen.findByTestId('PhoneNumberEdit:Input')).toHaveDisplayValue('')
  })

  it('verifies the old code after "Send Again" has failed', async () => {
    await openProfile()
    await askForCode()
    await screen.findByTestId('VerifyMobileNumber:sendAgain')
    // Set after the first code was sent, so just the second request fails. The verification id
    // from the first has to survive that for the old code to work.
    sandbox.fail('PUT', `${users}*`, 429)
    await press('VerifyMobileNumber:sendAgain')
    await screen.findByText('Please enter a valid phone number')
    await verify()
  })

  it('verifies with the new id after "Send Again", and shows the number when closed early', async () => {
    await openProfile()
    await askForCode()
    await press('VerifyMobileNumber:sendAgain')
    await waitFor(() => expect(openAlert()?.message).toBe('New verification code has been sent.'))
    // The notice is closed first, as a shopper would do before typing the code.
    pressAlertButton('Ok')
    await verify()

    // The number is verified by now, so closing here is no cancellation: the profile shows
    // 7575550177 as (757) 555-0177.
    await press('VerifyMobileNumber:CancelButton')
    expect(screen.getByText('(757) 555-0177')).toBeVisible()
    expect(store.getState().updateUserReducer.isEditMobileScreen).toBe(false)
  })
})

// Each helper fills in one editor and stops just before the deciding press, which the shared test
// below makes itself. That way the request starts at a known moment and the page can be covered
// while it runs.
describe('while another page covers the editor', () => {
  const zipCode = async () => {
    await edit('ZIP Code')
    await fill('FieldComponent:input', '37075')
  }
  const refusedZipCode = async () => {
    await zipCode()
    sandbox.fail('PUT', `${users}*`, 400, 'Not now')
  }
  // A refusal can also come with status 200 and an error in the body, so the status alone doesn't
  // tell a success.
  const zipCodeRefusedWithStatus200 = async () => {
    await zipCode()
    sandbox.answer({method: 'PUT', path: `${users}*`, status: 200, body: {error: 'Not now'}})
  }
  // Passes the check of the current password first, so that the press under test is the one that
  // saves the new password.
  const newPassword = async () => {
    await edit('Password')
    await fill('KXSecureTextInput:InputText', 'Kovex2026!')
    await save()
    await screen.findByText('New Password')
    await fill('KXSecureTextInput:InputText', 'Summer26!')
  }
  const phoneNumber = async () => {
    await edit('Phone Number')
    await fill('PhoneNumberEdit:Input', '7575550177')
  }
  // Goes one step further than `phoneNumber`, so the request under test is the check of the code.
  const code = async () => {
    await phoneNumber()
    await press('PhoneNumberEdit:NextButton')
    await fill('OTPInputTextHiddenTextInput:TestID', '123456')
  }
  const saveButton = 'ProfileUpdateComponent:saveButton'

  it.each([
    ['a field', zipCode, saveButton, 'Updated successfully'],
    ['a refused field', refusedZipCode, saveButton, 'Not now'],
    ['a field refused with status 200', zipCodeRefusedWithStatus200, saveButton, 'Not now'],
    ['the password', newPassword, saveButton, 'Success'],
    ['the phone number', phoneNumber, 'PhoneNumberEdit:NextButton', /Enter the confirmation code/],
    ['the code', code, 'VerifyMobileNumber:VerifyButton', 'Your phone number has been verified!'],
  ])('keeps the result of saving %s', async (_, fillIn, button, result) => {
    await openProfile()
    await fillIn()
    // The listener is registered before the press, because a quick request could end before a
    // later one was in place. The condition accepts whichever request ends first.
    const ended = new Promise(resolve => whenRequestEnds(() => true, resolve))
    await press(button)
    // Covers the page straight after the press, without waiting for the answer.
    act(() => navigationRef.navigate(RouteNames.login))
    // The request ends while the page is still covered, and `act` lets React apply the updates it
    // causes. Going back before that would leave the hidden case untested.
    await act(() => ended)
    act(() => navigationRef.goBack())
    expect(await screen.findByText(result)).toBeVisible()
  })
})

it('signs out to the first-run screens', async () => {
  await openProfile()
  await press('ProfileView:SignOutButtonTestId')
  // Signing out has to do both: leave the signed-in pages and remove the stored profile, or the
  // next shopper on the device would find it.
  expect(shownRoute()?.name).toBe('OnBoardingStack')
  expect(readProfile()).toBeNull()
})
