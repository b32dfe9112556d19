/*
 * Starts a first run of the app for each brand and expects the login button.
 */
import {expect, shown, test} from './journey'

for (const brand of ['KX', 'ZV'] as const) {
  test(`the first screen shows (${brand})`, async ({page, launch}) => {
    await launch({brand})
    await expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()
  })
}
