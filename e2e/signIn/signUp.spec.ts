/*
 * Walks through the sign-up, from the empty form to the texted code and the signed-in shopper. The
 * helpers enter Gina's data but leave the privacy box unticked, so a test that wants to get past
 * the form ticks it itself. Several tests look for registerPath in the sandbox's request log,
 * which shows whether the form was really sent and how often.
 */
import type {Page} from '@playwright/test'
import {loseAnswer, shown, stored} from '../journey'
import {expect, expectSignedIn, fill, press, test, typePassword} from './signIn'

const gina = {email: 'gina@example.com', password: 'Kovex2026!'}
const registerPath = '/profile-exp-svc/v2/users'

const createAccount = (page: Page) => press(page, 'KXSignUp:CreateAccountButton')
const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', {name}).click()

/** When the field loses focus the server checks the address, and the form is disabled until the response arrives. */
const fillInEmail = async (page: Page, email: string) => {
  await fill(page, 'KXSignUp:Email', email)
  // The wait starts before the blur that triggers the request, otherwise a quick answer could be
  // missed. It is awaited only afterwards, because nothing would be sent without the blur.
  const answer = page.waitForResponse(/email-verification/)
  await shown(page, 'KXSignUp:Email').blur()
  // The response is reported as soon as its headers are there; finished waits for the body as
  // well. The pause after it gives the form time to become usable again.
  await (await answer).finished()
  await page.waitForTimeout(100)
}

const fillIn = async (page: Page) => {
  await fill(page, 'KXSignUp:FirstName', 'Gina')
  await fill(page, 'KXSignUp:LastName', 'Smith')
  await fill(page, 'KXSignUP:PhoneNumber', '7575550177')
  await typePassword(page, gina.password)
  // The address comes last because its check disables the form. When this returns, the check is
  // over and the form can be used.
  await fillInEmail(page, gina.email)
}

for (const brand of ['KX', 'ZV'] as const) {
  test(`the sign-up form says what is missing, and forgets nothing (${brand})`, async ({
    page,
    sandbox,
    launch,
  }) => {
    await launch({brand})
    await press(page, 'Onboarding:SignUpBtn')
    await createAccount(page)
    await expect(page.getByText('First name is required')).toBeInViewport()
    await expect(shown(page, 'KXSignUp:FirstName')).toBeFocused()
    await fillIn(page)
    await createAccount(page)
    await expect(page.getByText('You must agree to the Privacy Policy')).toBeInViewport()
    // Opening the policy leaves the form and comes back. The names, phone number and password
    // aren't typed again, so the last press succeeds only if the form has kept them.
    await press(page, 'UserConsentComponent:PrivacyPolicyButton')
    await press(page, 'KxProfileHeader:LeftIcon')
    await tick(page, /Privacy Policy/)

    await fillInEmail(page, 'ann@example.com')
    await expect(shown(page, 'KXSignUp:EmailExistingLabel')).toBeVisible()
    await createAccount(page)
    await fillInEmail(page, gina.email)
    await expect(shown(page, 'KXSignUp:EmailExistingLabel')).toBeHidden()

    await tick(page, /Employee or Associate/)
    await fill(page, 'KXSignUp:EmployeeID', '987654321')
    await createAccount(page)
    await expect(page.getByText('This associate ID is already in use.')).toBeInViewport()
    await fill(page, 'KXSignUp:EmployeeID', '123456789')
    // Four presses so far, each with something missing or refused, and none of them may have
    // reached the server.
    expect(sandbox.requests.filter(({path}) => path === registerPath)).toEqual([])
    await createAccount(page)
    await expect(shown(page, 'KXPhoneVerification:Heading')).toBeVisible()
  })

  test(`the texted code signs a new shopper in (${brand})`, async ({page, sandbox, launch}) => {
    await launch({brand})
    await press(page, 'Onboarding:SignUpBtn')
    await fillIn(page)
    await tick(page, /Privacy Policy/)
    // The delay of 500 ms keeps the first registration open while the second click of the double
    // click lands. Only one request may be logged.
    sandbox.answer({method: 'POST', path: registerPath, delay: 500})
    await shown(page, 'KXSignUp:CreateAccountButton').dblclick()
    await expect(shown(page, 'KXPhoneVerification:Heading')).toBeVisible()
    expect(sandbox.requests.filter(({path}) => path === registerPath)).toHaveLength(1)

    const sendCode = async (code: string) => {
      await fill(page, 'OTPInputTextHiddenTextInput:TestID', code)
      await press(page, 'KXPhoneVerification:CreateAccountButton')
    }
    // The same banner serves both outcomes: after 111111 its presence is enough, after 123456 its
    // text must report success.
    const result = shown(page, 'PhoneVerificationBannerHeader:TestID')
    await sendCode('111111')
    await expect(result).toBeVisible()
    await press(page, 'KXPhoneVerification:SendAgainButton')
    await expect(page.getByTestId('Alert:Message')).toHaveText('New verification code has been sent.')
    await press(page, 'Alert:Button-0')
    await sendCode('123456')
    await expect(result).toHaveText('Your phone number has been verified!')
    await press(page, 'Biometric:NotNowLink')
    await expectSignedIn(page, gina.email)
    expect(await stored(page, 'isBiometricSaved')).toEqual({value: false})
  })
}

test('back from the code to the form, which is filled in, and on again', async ({page, launch}) => {
  await launch()
  await press(page, 'Onboarding:SignUpBtn')
  await fillIn(page)
  await tick(page, /Privacy Policy/)
  // The button is pressed twice below because the answer to the first registration gets lost.
  await loseAnswer(page, registerPath)
  await createAccount(page)
  await createAccount(page)
  await press(page, 'KxAppHeader:BackIcon')
  await expect(shown(page, 'KXSignUp:FirstName')).toHaveValue('Gina')
  // Changes the last digit, so the heading shows whether the new number was used: 7575550178 must
  // appear as 757-555-0178, not as 757-555-0177.
  await fill(page, 'KXSignUP:PhoneNumber', '7575550178')
  await createAccount(page)
  await expect(shown(page, 'KXPhoneVerification:SubHeading')).toContainText('757-555-0178')
})

test('a press straight from the field of a taken address shows the banner', async ({
  page,
  sandbox,
  launch,
}) => {
  await launch()
  await press(page, 'Onboarding:SignUpBtn')
  await fillIn(page)
  await tick(page, /Privacy Policy/)
  // Filling leaves the focus in the field, so the check of the address starts only with the press
  // on the button. The form must wait for that result instead of sending at once.
  await fill(page, 'KXSignUp:Email', 'ann@example.com')
  await createAccount(page)
  await expect(shown(page, 'KXSignUp:EmailExistingLabel')).toBeInViewport()
  expect(sandbox.requests.filter(({path}) => path === registerPath)).toEqual([])

  await fill(page, 'KXSignUp:Email', gina.email)
  // The same direct press with a free address must lead on to the code, without a second press.
  await createAccount(page)
  await expect(shown(page, 'KXPhoneVerification:Heading')).toBeVisible()
})
