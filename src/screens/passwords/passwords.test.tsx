/*
 * Drives both password flows through rendered screens, with a sandbox answering the requests and a
 * mocked device collecting the alerts. Each case prepares an answer if it needs one, opens a
 * route, types, presses, and then checks the route, the alerts and the request bodies. A prepared
 * answer has to be set before the press that meets it; without one the sandbox gives its own.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {genericText} from '@/test/fixtures'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {fill} from '@/test/steps'
import {secureInputTestId} from '@/components/inputs/KXSecureTextInput'
import {device, openAlert, pressAlertButton, setConnected} from '@/platform/__mocks__/device'
import {store} from '@/requests/store'
import {changePasswordAPISuccess} from '@/slices/changePassword'
import {ChangePasswordTestID} from './ChangePasswordComponent'
import {ResetPasswordInlineErrorTestID, ResetPasswordInputFieldTestID} from './ResetPassword'

describe('recovery', () => {
  const path = '/profile-exp-svc/v1/users/password-recovery'
  // The button is looked up at each press, so a rerender between two presses does no harm.
  const send = () => fireEvent.press(screen.getByTestId('ResetPassword:HandleResetPassword'))
  const type = async (email: string) => await fill(ResetPasswordInputFieldTestID, email)

  // All three rows expect the same screen, even the 400. If one of them ended differently, the
  // form would tell who has an account.
  it.each([
    ['an account', 'ann@example.com', undefined],
    ['no account', 'NOBODY@example.com', undefined],
    ['a refused address', 'ann@example.com', {status: 400, body: {errors: [{message: 'Too many mails'}]}}],
  ])('thanks for %s', async (_, email, answer) => {
    if (answer) sandbox.answer({method: 'POST', path, ...answer})
    openScreen('resetPassd')
    // The spaces must be gone from the body below, while the capitals of NOBODY stay.
    await type(` ${email} `)
    send()
    // Pressed while the first request is still running: `isBusy` drops this press, so exactly one
    // body is recorded.
    send()
    await waitFor(() => expect(shownRoute()?.name).toBe('ResetPassdRecoveryLink'))
    expect(sandbox.requests(path).map(({body}) => body)).toEqual([{email}])
  })

  // Unlike a refusal with status 400, these two leave the shopper on the form. The prepared answer
  // serves one request, so the second press meets the sandbox's own answer and gets through.
  it.each([
    ['after a server failure', {status: 500, body: {}}],
    ['when the answer is lost', {drop: true}],
  ])('keeps the address %s, and can be sent again', async (_, answer) => {
    sandbox.answer({method: 'POST', path, ...answer})
    openScreen('resetPassd')
    await type('ann@example.com')
    send()
    await waitFor(() => expect(openAlert()?.message).toBe(genericText))
    pressAlertButton('Ok')
    expect(screen.getByDisplayValue('ann@example.com')).toBeVisible()
    send()
    await waitFor(() => expect(shownRoute()?.name).toBe('ResetPassdRecoveryLink'))
  })

  it('shows one notice without a connection', async () => {
    openScreen('resetPassd')
    await type('ann@example.com')
    // Cut only after the form is open and filled, so that the press is what meets the lost
    // connection.
    setConnected(false)
    send()
    await waitFor(() => expect(device.alerts).toHaveLength(1))
    // The one alert must be the one about the connection. `showUnansweredAlert` stays silent while
    // that is shown, or there would be two.
    expect(device.alerts[0].message).not.toBe(genericText)
    await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
  })

  it.each([
    ['', 'Please enter your email address'],
    ['ann@example', 'Please enter a valid email address, including @ and a domain'],
  ])('refuses "%s" on the spot', async (email, message) => {
    openScreen('resetPassd')
    await type(email)
    send()
    // Checked without waiting, because the address is validated in the press itself and no request
    // goes out.
    expect(screen.getByTestId(ResetPasswordInlineErrorTestID)).toHaveTextContent(message)
    expect(sandbox.requests(path)).toEqual([])
  })
})

describe('new password', () => {
  const path = '/profile-exp-svc/v1/users/password-reset'
  const press = () => fireEvent.press(screen.getByTestId(ChangePasswordTestID.ChangePasswordButton))
  const type = async (password: string) => await fill(secureInputTestId, password)

  it('is confirmed', async () => {
    openScreen('changePassd', {code: 'RESET1'})
    await type('Changed2026!')
    press()
    press()
    await waitFor(() => expect(shownRoute()?.name).toBe('changePassdConfirmation'))
    expect(sandbox.requests(path).map(({body}) => body)).toEqual([
      {token: 'RESET1', newPassword: 'Changed2026!'},
    ])
  })

  // The first row prepares nothing: the sandbox itself refuses the code OLD. The last row opens
  // the screen without params, so the token is undefined, and the lost answer still gets its
  // alert.
  it.each([
    ['the service’s words', undefined, {code: 'OLD'}, 'This link is no longer valid.'],
    ['the general text after a server failure', {status: 503, body: {}}, {code: 'RESET1'}, genericText],
    ['the general text when the answer is lost', {drop: true}, undefined, genericText],
  ])('shows %s, each time, and keeps what was typed', async (_, answer, params, message) => {
    // Two uses, one for each round of the loop below; with one, the second press would succeed.
    if (answer) sandbox.answer({method: 'POST', path, times: 2, ...answer})
    openScreen('changePassd', params)
    await type('Changed2026!')
    // The second round proves that an identical error is shown again, not taken for the one
    // already seen. The alert count must go from 1 to 2.
    for (const count of [1, 2]) {
      press()
      await waitFor(() => expect(device.alerts).toHaveLength(count))
      expect(openAlert()?.message).toBe(message)
      pressAlertButton('Ok')
      // A press while the request is busy is dropped, so the next round has to wait for the loader
      // to go.
      await waitFor(() => expect(screen.queryByLabelText('loading')).toBeNull())
    }
    expect(screen.getByDisplayValue('Changed2026!')).toBeVisible()
  })

  it('is not sent while it misses a rule', async () => {
    openScreen('changePassd', {code: 'RESET1'})
    // Differs from the accepted Changed2026! only in its small first letter, so the capital is the
    // one rule it misses.
    await type('changed2026!')
    press()
    expect(screen.getByText('Please create a password that meets all of the requirements')).toBeVisible()
    expect(sandbox.requests(path)).toEqual([])
  })

  it('does not take an earlier change for its own', async () => {
    // Puts a finished change into the store before the screen opens. The form must stay open, as
    // only an answer to its own request may lead to the confirmation.
    store.dispatch(changePasswordAPISuccess({isPasswordChange: true, errorMessage: ''}))
    openScreen('changePassd', {code: 'RESET1'})
    await screen.findByTestId(secureInputTestId)
    expect(shownRoute()?.name).toBe('ChangePassd')
  })
})

// The two buttons differ in wording, but both must end at the same login route.
it.each([
  ['resetPassdRecoveryLink', 'Return To Sign In'],
  ['changePassdConfirmation', 'Return to Log In'],
] as const)('%s leads to the sign-in', async (route, button) => {
  openScreen(route)
  fireEvent.press(await screen.findByText(button))
  expect(shownRoute()?.name).toBe('Login')
})
