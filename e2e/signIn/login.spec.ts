/*
 * Covers the ways into an account: password, face, links and a login that is still waiting for its
 * answer. Server answers are queued before the press that needs them, and delays hold a login open
 * while the test moves elsewhere. Tests that run per brand take the path and the steps from
 * tables, because KX has a welcome step that ZV lacks. Besides the screens, stored values show
 * whether a login or a step really counted.
 */
import {ann, genericText} from '@/test/fixtures'
import {expectScreen, loseAnswer, sendLink, shown, stored} from '../journey'
import {inChesapeake} from '../stores/stores'
import {
  expect,
  expectHome,
  expectSignedIn,
  fill,
  logIn,
  loginPath,
  press,
  skipStores,
  stepsKey,
  test,
} from './signIn'

/**
 * A device that knows a face and accepts it at once; a launch without it stands for a phone with
 * none enrolled.
 */
const face = {kinds: ['face'], isEnrolled: true, answer: 'success'}

for (const brand of ['KX', 'ZV'] as const) {
  const path = loginPath[brand]

  test(`a login gets through after refused, failed, lost and slow answers (${brand})`, async ({
    page,
    sandbox,
    launch,
  }) => {
    await launch({brand})
    await shown(page, 'Onboarding:LoginBtn').dblclick()
    const error = shown(page, 'KXError:ErrorMessage')

    // Three failures follow one another in the same form: a lost answer, a wrong password and a
    // status 500. The first and last give the general text, while the wrong password has its own,
    // so each check sees the message change.
    await loseAnswer(page, path)
    await logIn(page)
    await expect(error).toHaveText(genericText)
    await logIn(page, {...ann, password: 'Kovex2025!'})
    await expect(error).toHaveText('The email address or password you entered is incorrect.')
    sandbox.answer({method: 'POST', path, status: 500, body: {}})
    await logIn(page)
    await expect(error).toHaveText(genericText)
    expect(await stored(page, 'userLoggedIn')).toBeNull()

    // Earlier attempts used the same path, so they are cleared to let the count below cover the
    // double click alone.
    sandbox.forgetRequests()
    sandbox.answer({method: 'POST', path, delay: 500})
    // The fields still hold what the last logIn typed, so pressing the button is enough. The
    // answer takes half a second, which leaves the first login under way when the second click
    // comes.
    await shown(page, 'KXLogin:NextButton').dblclick()
    await expect(shown(page, 'Biometric:NotNowLink')).toBeVisible()
    expect(sandbox.requests.filter(request => request.path === path)).toHaveLength(1)
    await expectSignedIn(page, ann.email)
    expect(await stored(page, 'isReturningUser')).toEqual({value: true})
  })

  test(`a login that is answered after a step back leads to the shop (${brand})`, async ({
    page,
    sandbox,
    launch,
  }) => {
    await launch({brand})
    await press(page, 'Onboarding:LoginBtn')
    // The second of delay leaves time to go back before the answer arrives. The start screen must
    // be seen first, then Home, without another press.
    sandbox.answer({method: 'POST', path, delay: 1000})
    await logIn(page)
    await press(page, 'KxAppHeader:BackIcon')
    await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
    await expectHome(page)
    await expectSignedIn(page, ann.email)
  })

  test(`the first login leads through the steps to the shop (${brand})`, async ({page, launch}) => {
    await launch({brand, device: {biometrics: face, permissionAnswers: {location: 'blocked'}}})
    await press(page, 'Onboarding:LoginBtn')
    await logIn(page)
    await shown(page, 'Biometric:TurnOnButton').dblclick()
    // ZV has no such step and goes straight on to the location.
    if (brand === 'KX') await shown(page, 'WelcomeScreen:StartSavingButton').dblclick()
    await press(page, 'EnableMyLocation:HandleShareMyLocation')
    await skipStores(page)
    await press(page, 'EnableNotification:NotNow')
    await expectHome(page)
    expect(await stored(page, 'isBiometricSaved')).toEqual({value: true})
    // Each step was answered, so none is left; the reload below must therefore open Home directly.
    expect(await stored(page, stepsKey[brand])).toEqual([])

    await page.reload()
    await expectHome(page)
  })
}

test('a phone that knows no face leads to its settings, and Not Now on', async ({page, launch}) => {
  await launch()
  await press(page, 'Onboarding:LoginBtn')
  await logIn(page)
  await press(page, 'Biometric:TurnOnButton')
  await expect(page.getByTestId('Alert:Title')).toHaveText('Settings')
  // Closing the alert leaves the step open, so Not Now can still be chosen, and nothing is saved
  // about the face.
  await press(page, 'Alert:Button-0')
  await press(page, 'Biometric:NotNowLink')
  await expect(shown(page, 'WelcomeScreen:StartSavingButton')).toBeVisible()
  expect(await stored(page, 'isBiometricSaved')).toBeNull()
})

for (const brand of ['KX', 'ZV'] as const) {
  const way = brand === 'KX' ? 'face' : 'password'

  test(`after a sign-out the ${way} signs in again (${brand})`, async ({page, sandbox, launch}) => {
    await launch({brand, device: {biometrics: face}})
    await press(page, 'Onboarding:LoginBtn')
    await logIn(page)
    await press(page, 'Biometric:TurnOnButton')
    // The hidden button shows that the step is over before the reload cuts the page off.
    await expect(shown(page, 'Biometric:TurnOnButton')).toBeHidden()
    // When the server rejects the shopper's tokens, the app signs out and shows a notice with a login link.
    sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/users/880001', status: 401, body: {}})
    await page.reload()
    // The timeout covers a whole start of the app, until Home is rendered.
    await shown(page, 'KXError:LoginLink').click({timeout: 30_000})
    // For KX the link is enough: the face signs in and the welcome step, not yet passed, comes
    // next. ZV opens the form with the email filled in, and still needs the password.
    if (brand === 'KX') {
      await expect(shown(page, 'WelcomeScreen:StartSavingButton')).toBeVisible()
    } else {
      await expect(shown(page, 'KXLogin:EmailInput')).toHaveValue(ann.email)
      expect(await stored(page, 'userLoggedIn')).toBeNull()
      await logIn(page)
      await expect(shown(page, 'Biometric:TurnOnButton')).toBeVisible()
    }
    await expectSignedIn(page, ann.email)
  })
}

test('a login form that is opened again goes on with the login under way', async ({
  page,
  sandbox,
  launch,
}) => {
  // The refused tokens end the session at the start, which brings up the notice whose link opens
  // the login form.
  sandbox.answer({method: 'POST', path: '/profile-exp-svc/v1/users/880001', status: 401, body: {}})
  await launch({as: ann.email})
  await press(page, 'KXError:LoginLink')
  sandbox.answer({method: 'POST', path: loginPath.KX, delay: 2000})
  await logIn(page)
  await press(page, 'KxAppHeader:BackIcon')
  await press(page, 'Onboarding:LoginBtn')
  // The reopened form is seen while the two second answer is still due. Home must then follow from
  // the first login, as nothing is submitted again.
  await expect(shown(page, 'KXLogin:EmailInput')).toBeVisible()
  await expectHome(page)
  await expectSignedIn(page, ann.email)
})

test('back leads out of the forms one by one, and a form that was left is as new', async ({page, launch}) => {
  await launch()
  await press(page, 'Onboarding:LoginBtn')
  await fill(page, 'KXLogin:EmailInput', 'ann@example')
  await press(page, 'KXLogin:NextButton')
  await expect(shown(page, 'KXLogin:Error')).toBeVisible()
  await press(page, 'Sign Up')
  await press(page, 'KxAppHeader:BackIcon')
  // Sign-up was opened on top of the login form, so one step back finds the text untouched.
  // Leaving the login form itself discards both the text and the error, as the next opening shows.
  await expect(shown(page, 'KXLogin:EmailInput')).toHaveValue('ann@example')
  await press(page, 'KxAppHeader:BackIcon')
  await press(page, 'Onboarding:LoginBtn')
  await expect(shown(page, 'KXLogin:EmailInput')).toHaveValue('')
  await expect(shown(page, 'KXLogin:Error')).toBeHidden()
})

test('a sign-in that began in a tab ends at home; its steps have the screen for themselves', async ({
  page,
  enter,
}) => {
  await enter({email: null})
  // A guest who enters this way has the tabs already, so the list is written by hand to give the
  // coming login a step to show.
  await page.evaluate(() => {
    window.localStorage.setItem('kxzv-store:onboardingStackList', '["WelcomeScreen"]')
  })
  await press(page, 'Tab:More')
  await sendLink(page, 'kxshop://login')
  await logIn(page)
  await expect(shown(page, 'WelcomeScreen:StartSavingButton')).toBeVisible()
  // The steps must cover the tabs, or the shopper could leave them halfway.
  await expect(shown(page, 'Tab:More')).toBeHidden()
  await press(page, 'WelcomeScreen:StartSavingButton')
  await press(page, 'EnableMyLocation:HandleShareMyLocation')
  await skipStores(page)
  await press(page, 'EnableNotification:NotNow')
  // The login began in More, yet Home has to be the selected tab at the end.
  await expect(shown(page, 'Tab:Home')).toHaveAttribute('aria-selected', 'true')
})

test('a first run that began at a product ends at home for who signs in from there', async ({
  page,
  launch,
}) => {
  const device = {...inChesapeake, launchUrl: 'kxshop://product/KX10101'}
  // An empty list means that no steps are left, so the login can return straight to the product.
  await launch({device, storage: {onboardingStackList: []}})
  await page.getByRole('button', {name: 'Select a Store'}).click()
  await page.getByRole('switch').first().click()
  await press(page, 'addToCart:Action')
  await page.getByRole('button', {name: 'Log In'}).click()
  await logIn(page)
  await expectScreen(page, 'ProductDetail')
  // One step back from the product must give Home and not the start screen, although the app was
  // opened at the product itself.
  await press(page, 'KXPlpSearchHeader:backIcon')
  await expectHome(page)
  await expectSignedIn(page, ann.email)
})
