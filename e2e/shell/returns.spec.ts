/*
 * Checks which screen meets a shopper after an absence of minutes or months, and that a reload
 * does not change whether they are signed in. No test waits that long: stayAway backdates the
 * stored session time between leaving and returning.
 */
import {expect, expectScreen, openTab, sendLink, shown, stayAway, test, time} from './shell'

// biome-ignore format: one line per absence
const absences = [
  ['4 minutes', 4 * time.minute, 'ProductDetail'],
  ['6 minutes', 6 * time.minute, 'Home'],
  ['101 days',  101 * time.day,  'OnBoarding'],
] as const

for (const [name, absence, screen] of absences) {
  test(`after ${name} away the shopper finds ${screen}`, async ({page, enter}) => {
    await enter()
    await openTab(page, 'Coupons')
    await sendLink(page, 'kxshop://product/KX10005')
    await expectScreen(page, 'ProductDetail')
    await stayAway(page, absence)
    await expectScreen(page, screen)

    // The 4 and 6 minute rows expect the tabs, the 101 day row the login button.
    const isStillSignedIn = screen !== 'OnBoarding'
    if (isStillSignedIn) await expect(shown(page, 'Tab:Home')).toBeVisible()
    else await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
    await page.reload()
    await expect(shown(page, isStillSignedIn ? 'Tab:Home' : 'Onboarding:LoginBtn')).toBeVisible()
  })
}
