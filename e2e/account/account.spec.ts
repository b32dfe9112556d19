/*
 * Tests what signed-in shoppers do with their account: editing the profile, changing opt-ins,
 * signing out and deleting the account. The steps go through the screens, while `sandbox` prepares
 * refusals and delays and shows what the server has stored. Several tests depend on an answer that
 * arrives late: `holdUpdate` keeps the request back in the browser, and the test decides when to
 * let it go. Steps within a test build on each other, so a value saved early is expected again
 * further down.
 */
import type {Page} from '@playwright/test'
import {expect, expectScreen, fill, openTab, press, sendLink, shown, stored, test} from '../journey'

const ann = 'ann@example.com'
const withAccountTab = {IS_ECOMMERCE_ENABLED: 'false'}
const save = 'ProfileUpdateComponent:saveButton'
/**
 * Meant to be spread into an answer together with a method and path, as with `profileUpdate`
 * below. The message is what the alert is then expected to show.
 */
const refusal = (message: string) => ({status: 400, body: {errors: [{message}]}})
const profileUpdate = {method: 'PUT', path: '/profile-exp-svc/v2/users/*'}

const openProfile = async (page: Page) => {
  await openTab(page, 'More')
  await press(page, 'MoreTopTabsProfileContainer:TestID')
}
const edit = (page: Page, label: string) => press(page, `ProfileView:RenderItemMainView${label}`)
const row = (page: Page, label: string) => shown(page, `ProfileView:RenderItemMainView${label}Value`)

/** Keeps the next profile update from the server until the returned function is called, which awaits the response. */
const holdUpdate = async (page: Page) => {
  // The promise runs its callback at once, so `release` is already the real resolver when the
  // function below is returned.
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  // With `times: 1` the route handles a single request, so later updates go straight to the server
  // and a test can go on saving after the release.
  await page.route('**/profile-exp-svc/v2/users/*', route => held.then(() => route.continue()), {times: 1})
  return async () => {
    // Starts to wait before the release. The other way round, a quick response could arrive before
    // anyone listens for it, and the wait would time out.
    const answer = page.waitForResponse(/v2\/users/)
    release()
    await answer
  }
}
const toggle = (page: Page, rowId: string) => shown(page, rowId).getByRole('switch')

test('edits fields, with a refusal in between', async ({page, launch}) => {
  await launch({as: ann})
  await openProfile(page)

  await edit(page, 'Email')
  await fill(page, 'FieldComponent:input', 'bob@example.com')
  await press(page, save)
  await expect(page.getByText('An account with this email address already exists.')).toBeVisible()
  // A refused value must not reach the profile row, although the field keeps it for the next
  // attempt, as the following steps check.
  await expect(row(page, 'Email')).toHaveText(ann)

  await edit(page, 'Email')
  await expect(shown(page, 'FieldComponent:input')).toHaveValue('bob@example.com')
  await fill(page, 'FieldComponent:input', 'annie@example.com')
  await press(page, save)
  await expect(row(page, 'Email')).toHaveText('annie@example.com')

  await edit(page, 'Date of Birth')
  await press(page, 'FieldComponent:textField')
  await shown(page, 'ProfileUpdateComponent:datePicker').pressSequentially('01151990')
  await press(page, save)
  await expect(row(page, 'Date of Birth')).toHaveText('01/15/1990')
  await expect(shown(page, save)).toBeHidden()

  await edit(page, 'Date of Birth')
  await press(page, 'FieldComponent:textField')
  // Typed as month, day and year, this is a date in the future. The save button has to stay, and
  // the picker has to keep the date in its own order, 2090-01-15.
  await shown(page, 'ProfileUpdateComponent:datePicker').pressSequentially('01152090')
  await press(page, save)
  await expect(shown(page, save)).toBeVisible()
  await expect(shown(page, 'ProfileUpdateComponent:datePicker')).toHaveValue('2090-01-15')
  await page.getByRole('button', {name: 'Close'}).click()

  await edit(page, 'Date of Birth')
  await press(page, 'FieldComponent:textField')
  // Here the year has just two digits: 022885 has to end up as 02/28/1985.
  await shown(page, 'ProfileUpdateComponent:datePicker').pressSequentially('022885')
  await press(page, save)
  await expect(row(page, 'Date of Birth')).toHaveText('02/28/1985')
  // The email saved at the start must have survived the updates of the other field.
  await expect(row(page, 'Email')).toHaveText('annie@example.com')
})

test('changes the phone number and the password', async ({page, launch, sandbox}) => {
  await launch({as: ann})
  await openProfile(page)

  await edit(page, 'Phone Number')
  await fill(page, 'PhoneNumberEdit:Input', '7575550177')
  await press(page, 'PhoneNumberEdit:NextButton')
  const code = page.getByTestId('OTPInputTextHiddenTextInput:TestID')
  // First a wrong code, then the right one in the same input. `fill` replaces the old digits, so
  // nothing has to be cleared in between.
  await code.fill('000000')
  await press(page, 'VerifyMobileNumber:VerifyButton')
  await expect(page.getByText('The code you entered is incorrect. Please try again.')).toBeVisible()
  await code.fill('123456')
  await press(page, 'VerifyMobileNumber:VerifyButton')
  await expect(page.getByText('Updated successfully')).toBeVisible()
  await expect(row(page, 'Phone Number')).toHaveText('(757) 555-0177')

  await edit(page, 'Password')
  await fill(page, 'KXSecureTextInput:InputText', 'Kovex2026!')
  await press(page, save)
  await page.getByLabel('New Password', {exact: true}).fill('Summer26!')
  await press(page, save)
  await expect(page.getByText('Your password has been changed.')).toBeVisible()
  // Looks at the account on the server, since the message alone wouldn't prove which password was
  // stored.
  expect(sandbox.state.accounts.byEmail(ann)?.password).toBe('Summer26!')
})

test('opts out and in', async ({page, launch, sandbox}) => {
  await launch({as: ann})
  await openTab(page, 'More')
  await press(page, 'Support and Settings:Communications')

  sandbox.answer({...profileUpdate, ...refusal('Not now')})
  await toggle(page, 'EmailOptin:Section').click()
  await expect(page.getByTestId('Alert:Message')).toHaveText('Not now')
  await press(page, 'Alert:Button-0')
  // After the refusal the switch has to be back on, because the server still has the opt-in.
  await expect(toggle(page, 'EmailOptin:Section')).toBeChecked()

  // The shopper leaves before the refusal arrives.
  sandbox.answer({...profileUpdate, ...refusal('Still not')})
  const release = await holdUpdate(page)
  await toggle(page, 'EmailOptin:Section').click()
  await press(page, 'HeaderComponentBackIconTestId:Back')
  // By now the shopper is back on the settings list. The refusal must not get lost there: its
  // alert is expected once Communications is opened again.
  await release()
  await press(page, 'Support and Settings:Communications')
  await expect(page.getByTestId('Alert:Message')).toHaveText('Still not')
  await press(page, 'Alert:Button-0')

  // The first pass turns the app's text messages off, the second turns them on again. The other
  // two opt-ins must stay true both times, which also shows that the two refused email updates
  // changed nothing.
  for (const smsOptinApp of [false, true]) {
    await press(page, 'mobileTextPressSectionTestId')
    await toggle(page, 'SMSOptIn:Section').click()
    await press(page, 'MobileSmsBtn:TestID')
    await expectScreen(page, 'SubSettings')
    expect(sandbox.state.accounts.byEmail(ann)).toMatchObject({
      smsOptinApp,
      smsOptInOrder: true,
      emailOptin: true,
    })
  }
})

test('signs out: no tab keeps the shopper, and a late answer brings nothing back', async ({page, launch}) => {
  await launch({as: ann, config: withAccountTab})
  await sendLink(page, 'kxshop://account')
  await press(page, 'AccountSettings:PersonalInfo:Personal and Contact Information')
  await openTab(page, 'MyAccount')
  await press(page, 'AccountSubSettings:SubSettings:Communications')
  // The update must still be under way when the shopper signs out, so it is held before the switch
  // is pressed and released after the sign-in link has appeared.
  const release = await holdUpdate(page)
  await toggle(page, 'EmailOptin:Section').click()
  await press(page, 'HeaderComponentBackIconTestId:Back')

  await press(page, 'AccountSection: SignOutButton')
  await expect(shown(page, 'AccountLoginSection:SignInLink')).toBeVisible()
  await release()

  await expect(shown(page, 'Tab:MyAccount')).toHaveAttribute('aria-selected', 'true')
  // A count of 0 also covers elements that are hidden, so a screen kept in another tab can't hold
  // on to the name. The word boundaries leave longer words such as "Annual" out.
  await expect(page.getByText(/\bAnn\b/)).toHaveCount(0)
  await openTab(page, 'Home')
  await expectScreen(page, 'Home')
  expect(await stored(page, 'userProfile')).toBeNull()
})

test('deletes a Zolvane account at the third try', async ({page, launch, sandbox}) => {
  await launch({as: ann, brand: 'ZV'})
  await sendLink(page, 'kxshop://account')
  const deletion = {method: 'DELETE', path: '/profile-exp-svc/v1/users/*'}
  const deleteAccount = async () => {
    await press(page, 'AccountSupportSettings:SupportSettings:Delete Account')
    await press(page, 'deleteAccount:PrimaryButton')
    await press(page, 'Alert:Button-1')
  }

  // Both a plain failure and a 200 with an empty body must count as failed. The shopper stays
  // signed in and can try again, which makes the deletion below the third try.
  for (const status of [500, 200]) {
    sandbox.answer({...deletion, status, body: {}})
    await deleteAccount()
    await expect(
      page.getByText(/We are unable to complete your request/).filter({visible: true}),
    ).toBeVisible()
    await shown(page, 'Screen:Account').getByLabel('Close Button').click()
  }

  // The shopper tries to leave while the request runs.
  sandbox.answer({...deletion, delay: 1500})
  // The prepared answer sets no status or body, just a delay of 1.5 seconds, which leaves time for
  // the two tab changes before the deletion is through.
  await deleteAccount()
  await openTab(page, 'Home')
  await openTab(page, 'More')

  await expect(page.getByText('Your account has been successfully deleted.')).toBeVisible()
  await expect(shown(page, 'AccountLoginSection:SignInLink')).toBeVisible()
  expect(await stored(page, 'userProfile')).toBeNull()
  await openTab(page, 'Home')
  await expectScreen(page, 'Home')
})
