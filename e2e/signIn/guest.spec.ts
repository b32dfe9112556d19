import {shown, stored} from '../journey'
import {expect, expectHome, press, stepsKey, test} from './signIn'

const answers = {KX: 'granted', ZV: 'blocked'} as const

for (const brand of ['KX', 'ZV'] as const) {
  const answer = answers[brand]

  test(`a guest sees the location and the notifications, then the shop (${brand}, ${answer})`, async ({
    page,
    launch,
  }) => {
    const position = {latitude: 36.77, longitude: -76.29}
    await launch({
      brand,
      device: {permissionAnswers: {location: answer, notifications: answer}, position},
    })
    const continueAsGuest = page.getByRole('button', {name: 'Continue as Guest'})
    await continueAsGuest.click()
    if (brand === 'KX') await press(page, 'KXAlert:CancelBtnClick')
    await shown(page, 'EnableMyLocation:HandleShareMyLocation').dblclick()
    await expect(shown(page, 'EnableMyLocation:Title')).toBeHidden()
    expect(await stored(page, stepsKey[brand])).not.toContain('enableMyLocation')

    // Whoever leaves the app at the store finder is asked the next question at the next start. Only Kovex knows
    // the guest again by then.
    await page.reload()
    if (brand === 'ZV') await continueAsGuest.click()
    await press(page, 'EnableNotification:HandleEnableNotification')
    await expectHome(page)
    expect(await stored(page, 'pushNotifications')).toBe(answer)
    expect(await stored(page, 'userIsGuest')).toBe(true)
    expect(await stored(page, 'userLoggedIn')).toBeNull()

    await page.reload()
    await expectHome(page)
  })
}
