/*
 * Checks how alerts behave above the app: what can close them, how they stack and which button
 * Enter presses. Both tests set the sandbox's configuration before launch, because the update
 * alert comes up as the app starts. The second one then goes offline to raise another alert over
 * the first.
 */
import {expect, shown, test} from './journey'

const outdated = {MINIMUM_SUPPORTED_VERSION: '99.0'}

test('an alert covers the app until one of its buttons is pressed', async ({page, launch, sandbox}) => {
  sandbox.configure(outdated)
  await launch()
  await expect(page.getByRole('alertdialog', {name: 'App Update Available'})).toBeVisible()
  await expect(page.getByTestId('Alert:Title')).toHaveText('App Update Available')
  await expect(page.getByTestId('Alert:Message')).toHaveText(
    'An update is available. Would you like to update now?',
  )
  // Neither a click beside the alert nor a repeated Escape may close it. The button checked next
  // would otherwise be gone.
  await page.mouse.click(10, 10)
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('Alert:Button-1')).toHaveText('Update')
  await page.getByTestId('Alert:Button-0').click()
  await expect(page.getByTestId('Alert')).toBeHidden()
  await shown(page, 'Onboarding:LoginBtn').click()
  await expect(shown(page, 'KXLogin:EmailInput')).toBeVisible()
})

test('alerts lie above each other, and Enter presses an only button', async ({
  page,
  context,
  launch,
  sandbox,
}) => {
  sandbox.configure({...outdated, IS_MANDATORY_UPGRADE: 'true'})
  await launch()
  await expect(page.getByTestId('Alert:Title')).toHaveText('App Update Required')
  // If the screen's request were sent offline, it would show the alert again.
  await expect.poll(() => sandbox.requests.some(({path}) => path.endsWith('onboarding.json'))).toBe(true)
  await context.setOffline(true)
  // The offline alert has a message but no title, so a hidden title means that it now covers the
  // update alert.
  await expect(page.getByTestId('Alert:Title')).toBeHidden()
  await expect(page.getByTestId('Alert:Message')).toHaveText('Service interruption. Please try again later')
  await expect(page.getByTestId('Alert:Button-0')).toBeFocused()
  await page.keyboard.press('Enter')
  // The title's return shows that Enter closed the upper alert only and that the lower one had
  // been kept.
  await expect(page.getByTestId('Alert:Title')).toHaveText('App Update Required')
})
