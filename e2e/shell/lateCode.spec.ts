/*
 * Loses, replaces or stalls single scripts to see how the app copes when part of its code does not
 * come. Routes are set before the app needs the script, and the first tests lift them again to
 * show that a retry works. The last one checks that a failed sign-in leaves no trace in storage.
 */
import type {Route} from '@playwright/test'
import {genericText} from '@/test/fixtures'
import {stored} from '../journey'
import {logIn} from '../signIn/signIn'
import {expect, expectScreen, sendLink, shown, test} from './shell'

/**
 * Matches a script by its name and any suffix of word characters, such as `/shared-a1b2.js`.
 */
const script = (name: string) => new RegExp(`/${name}-\\w+\\.js`)
const lose = (route: Route) => route.abort()
/**
 * Imitates a network whose login page answers every request: the status is a success, but the body
 * is no script.
 */
const answerWithPage = (route: Route) => route.fulfill({contentType: 'text/html', body: '<html>Hotel</html>'})

for (const [fault, file, answer] of [
  ['a shared script is lost', 'shared', lose],
  ['its own script is answered with a page', 'LoginScreen', answerWithPage],
] as const) {
  test(`a screen says so when ${fault}, and opens at the next try`, async ({page, launch}) => {
    await page.route(script(file), answer)
    await launch()
    await shown(page, 'Onboarding:LoginBtn').click()
    const tryAgain = shown(page, 'ErrorBoundary').getByRole('button', {name: 'Try Again'})
    await expect(tryAgain).toBeVisible({timeout: 10_000})
    await page.unroute(script(file))
    await expect(async () => {
      // The button may vanish between the check and the click, so a short timeout ends that
      // attempt and `toPass` starts another.
      if (await tryAgain.isVisible()) await tryAgain.click({timeout: 1000})
      await expect(shown(page, 'KXLogin:EmailInput')).toBeVisible({timeout: 2000})
    }).toPass()
  })
}

test('stories that do not arrive can be left', async ({page, enter}) => {
  // The handler neither answers nor aborts, so the request stays open and the loading screen
  // remains.
  await page.route(script('WhatsNewScreen'), () => undefined)
  await enter({email: null})
  await sendLink(page, 'kxshop://whatNew')
  await shown(page, 'LoadingScreen').getByRole('button', {name: 'Go Back'}).click()
  await shown(page, 'Tab:Shop').click()
  await expectScreen(page, 'Shop')
})

test('nobody is signed in while the tokens could not be stored', async ({page, launch}) => {
  await page.route(script('ciphers'), lose)
  await launch()
  await shown(page, 'Onboarding:LoginBtn').click()
  await logIn(page)
  await expect(page.getByText(genericText)).toBeVisible({timeout: 10_000})
  expect(await stored(page, 'userLoggedIn')).toBeFalsy()
})
