/*
 * Drives the app into two kinds of notice: the one after the server refuses a session, and the
 * alert of an app older than the configuration supports. The first test runs the same absence and
 * return twice, to see that a closed notice can come again. The second is built from a table of
 * prompts, whose last button is the one that opens the store.
 */
import {expect, expectScreen, leaveApp, openTab, returnToApp, shown, test} from './shell'

const userDetails = '/profile-exp-svc/v1/users/*'
const title = 'You are not logged in'

test('a shopper whose session the server has ended is told so, and logs in again', async ({
  page,
  enter,
  sandbox,
}) => {
  await enter()
  await openTab(page, 'More')
  for (const _ of [1, 2]) {
    sandbox.answer({method: 'POST', path: userDetails, status: 401, body: {errors: [{message: 'Expired'}]}})
    await leaveApp(page)
    await returnToApp(page)
    await expect(page.getByText(title)).toBeVisible()
    await expectScreen(page, 'Plp')
    // The cross clears the first notice, so the second round proves a new one. The second stays,
    // as its Log In is used next.
    if (_ === 1) await shown(page, 'KXError:CrossButton').click()
  }
  await page.getByText('Log In').last().click()
  await expectScreen(page, 'Login')
  await expect(page.getByText(title)).toBeHidden()
  await expect(page.getByTestId(/^Tab:/)).toHaveCount(0)
})

// biome-ignore format: one line per prompt
const prompts = [
  ['App Update Available', 'false', ['Later', 'Update']],
  ['App Update Required',  'true',  ['Update now']],
] as const

for (const [title, isMandatory, buttons] of prompts) {
  test(`an old app says "${title}" and leads to the store`, async ({page, context, enter}) => {
    const configuration = {MINIMUM_SUPPORTED_VERSION: '99.0', IS_MANDATORY_UPGRADE: isMandatory}
    await enter({configuration})
    await expect(page.getByTestId('Alert:Title')).toHaveText(title)
    await expect(page.getByTestId(/^Alert:Button/)).toHaveText([...buttons])
    const store = context.waitForEvent('page')
    // Buttons count from 0, so this is index 1 for Later and Update, and index 0 where Update now
    // stands alone.
    await page.getByTestId(`Alert:Button-${buttons.length - 1}`).click()
    expect((await store).url()).toMatch(/\/web\/app\/ios$/)
    await expect(page.getByTestId('Alert')).toBeHidden()
    await openTab(page, 'Shop')
    await expectScreen(page, 'Shop')
  })
}
