/*
 * Replaces a forgotten password by way of a mailed link, and tries a link that was already used.
 * The main test passes each obstacle in turn: an empty address, a lost answer, a password that
 * breaks the rules and a double press. It ends by logging in with the old password, which must
 * fail, and then with the new one.
 */
import {ann, genericText} from '@/test/fixtures'
import {loseAnswer, sendLink, shown} from '../journey'
import {expect, expectSignedIn, fill, logIn, newPassword, press, test, typePassword} from './signIn'

const recoveryPath = '/profile-exp-svc/v1/users/password-recovery'

/**
 * Both carry the same code, KX in a link of the app's own scheme and ZV in a web address.
 */
const links = {KX: 'kxshop://users/RESET1', ZV: 'https://www.zolvane.example/resetpwdredirect?code=RESET1'}

for (const brand of ['KX', 'ZV'] as const) {
  test(`a forgotten password is replaced by way of the mailed link (${brand})`, async ({page, launch}) => {
    // The app was closed while the alert about an outage was open.
    await launch({brand, storage: {IS_NO_NETWORK_ALERT_DISPLAYED: true}})
    await press(page, 'Onboarding:LoginBtn')
    await press(page, 'KXLogin:ForgotPasswordLink')
    const send = () => press(page, 'ResetPassword:HandleResetPassword')
    await send()
    await expect(shown(page, 'ResetPassword:InlineError')).toHaveText('Please enter your email address')
    await fill(page, 'ResetPassword:InputField', ann.email)
    // The first request loses its answer, so sending again from the same form must still work.
    await loseAnswer(page, recoveryPath)
    await send()
    await expect(page.getByTestId('Alert:Message')).toHaveText(genericText)
    await press(page, 'Alert:Button-0')
    await send()
    await expect(shown(page, 'RecoveryLink:Body')).toContainText('Thank You !')

    await sendLink(page, links[brand])
    await typePassword(page, 'Changed')
    await press(page, 'ChangePassword:PasswordButton')
    await expect(page.getByText('Please create a password that meets')).toBeVisible()
    await typePassword(page, newPassword)
    await shown(page, 'ChangePassword:PasswordButton').dblclick()
    await press(page, 'ChangePasswordConfirm:ReturnToLogin')

    // Without arguments logIn uses the password from before the change, so an error is expected
    // here.
    await logIn(page)
    await expect(shown(page, 'KXError:ErrorMessage')).toBeVisible()
    await logIn(page, {...ann, password: newPassword})
    await press(page, 'Biometric:NotNowLink')
    await expectSignedIn(page, ann.email)
  })
}

test('a link that was used before says so, and closes', async ({page, launch}) => {
  await launch()
  // The link is sent once the start screen is up, which is also where closing must lead.
  await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
  await sendLink(page, 'kxshop://users/OLD')
  await typePassword(page, newPassword)
  // The form opens for a used code too; the refusal only comes when the new password is sent.
  await press(page, 'ChangePassword:PasswordButton')
  await expect(page.getByTestId('Alert:Message')).toHaveText('This link is no longer valid.')
  await press(page, 'Alert:Button-0')
  await press(page, 'KxAppHeader:RightIcon')
  await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
})
