/*
 * Takes guests through the first steps of the app and through links that need an account. The step
 * tests read the stored values as well as the screens, since these decide what a later start
 * shows. The link test checks that declining the login leaves each tab and a half-filled form as
 * they were.
 */
import {expectScreen, openTab, sendLink, shown, stored} from '../journey'
import {orderLink} from '../orders/orders'
import {expect, expectHome, fill, logIn, press, skipStores, stepsKey, test} from './signIn'

/**
 * One brand grants and the other blocks, so both answers are covered in two runs. The same word is
 * later expected in the stored pushNotifications.
 */
const answers = {KX: 'granted', ZV: 'blocked'} as const

for (const brand of ['KX', 'ZV'] as const) {
  const answer = answers[brand]

  test(`a guest passes the steps to the shop once (${brand}, ${answer})`, async ({page, launch}) => {
    const permissionAnswers = {location: answer, notifications: answer}
    await launch({brand, device: {permissionAnswers, position: {latitude: 36.77, longitude: -76.29}}})
    await page.getByRole('button', {name: 'Continue as Guest'}).click()
    if (brand === 'KX') await press(page, 'KXAlert:CancelBtnClick')
    // A doubled tap must count once: the store and notification steps still have to appear after
    // it.
    await shown(page, 'EnableMyLocation:HandleShareMyLocation').dblclick()
    await skipStores(page)
    await shown(page, 'EnableNotification:HandleEnableNotification').dblclick()
    await expectHome(page)
    expect(await stored(page, 'pushNotifications')).toBe(answer)
    expect(await stored(page, 'userIsGuest')).toBe(true)
    expect(await stored(page, 'userLoggedIn')).toBeNull()
    // A guest is not shown these steps, so they stay on the list for a later login. Only KX has
    // the welcome screen among them.
    const left = await stored(page, stepsKey[brand])
    expect(left).toEqual(brand === 'KX' ? ['Biometric', 'WelcomeScreen'] : ['Biometric'])

    await page.reload()
    await expectHome(page)
  })
}

test('a guest who has left in the middle goes on with the next step', async ({page, launch}) => {
  await launch()
  const continueAsGuest = page.getByRole('button', {name: 'Continue as Guest'})
  await continueAsGuest.dblclick()
  // The cross only closes the alert, so the guest button must work again; the cancel button is
  // what leads on.
  await press(page, 'KXAlert:CrossBtnClick')
  await continueAsGuest.click()
  await press(page, 'KXAlert:CancelBtnClick')
  await press(page, 'EnableMyLocation:HandleShareMyLocation')
  // The reload waits for Skip, the sign that the location step is done and the next one open. The
  // start after it goes on with notifications.
  await expect(page.getByText('Skip')).toBeVisible()
  await page.reload()
  await press(page, 'EnableNotification:NotNow')
  await expectHome(page)
  expect(await stored(page, 'pushNotifications')).toBeNull()
})

test('a guest who signs in for an order link sees the order, and who declines loses nothing', async ({
  page,
  launch,
}) => {
  await launch({as: 'guest'})
  await openTab(page, 'Shop')
  await sendLink(page, 'kxshop://product/KX10005')
  await sendLink(page, orderLink('KX90004'))
  await expectScreen(page, 'Login')
  await press(page, 'KxAppHeader:BackIcon')
  // The login was opened in the More tab, so going back shows Plp there, while Shop still holds
  // its product.
  await expectScreen(page, 'Plp')
  await openTab(page, 'Shop')
  await expectScreen(page, 'ProductDetail')

  await openTab(page, 'More')
  await sendLink(page, 'kxshop://login')
  await press(page, 'Sign Up')
  await fill(page, 'KXSignUp:LastName', 'Smith')
  await sendLink(page, orderLink('KX90004'))
  await expectScreen(page, 'Login')
  await press(page, 'KxAppHeader:BackIcon')
  // The link put the login above the sign-up form without replacing it, so the typed name is still
  // there.
  await expect(shown(page, 'KXSignUp:LastName')).toHaveValue('Smith')

  await sendLink(page, orderLink('KX90004'))
  await logIn(page)
  await expectScreen(page, 'OrderStatus')
  await expect(shown(page, 'Screen:OrderStatus')).toContainText('Your order has shipped')
})
