/*
 * Checks that the app gets past its splash when the remote configuration is late, unusable or out
 * of reach, and how it reports a lost connection. Faults come from the sandbox's answers or from
 * routes in the browser; once a route is removed, the next request reaches the sandbox again. In
 * the first-start tests the login button is the sign that the start has gone on.
 */
import type {Page} from '@playwright/test'
import {expect, expectScreen, leaveApp, returnToApp, shown, test} from './shell'

const configuration = '**/__vendor/remote-config'

const expectFirstScreen = (page: Page) => expect(shown(page, 'Onboarding:LoginBtn')).toBeVisible()

test('a first start waits for a late configuration', async ({page, launch, sandbox}) => {
  sandbox.answer({method: 'GET', path: '/__vendor/remote-config', delay: 3000})
  await launch()
  await expect(shown(page, 'Splash')).toBeVisible()
  await expectFirstScreen(page)
})

test('a first start asks again when no answer comes', async ({page, launch}) => {
  // The fake clock has to be there before the launch, so that the timers of the app run on it and
  // fastForward can move them.
  await page.clock.install()
  // This handler neither answers nor passes the request on, so the first request hangs. With times
  // set to 1 the second one goes through.
  await page.route(configuration, () => undefined, {times: 1})
  const asked = page.waitForRequest(configuration)
  await launch()
  await asked
  await expect(shown(page, 'Splash')).toBeVisible()
  await page.clock.fastForward(10_000)
  await expectFirstScreen(page)
})

for (const [kind, body] of [
  ['is no JSON', '<html><body>Please accept the terms of this network</body></html>'],
  ['holds no values', '{"values": null}'],
]) {
  test(`a first start whose configuration ${kind} goes on when the shopper comes back`, async ({
    page,
    launch,
  }) => {
    let asked = 0
    await page.route(configuration, route => {
      asked += 1
      return route.fulfill({body})
    })
    await launch()
    // The bad body stays in place until the third request, so the splash is checked after repeated
    // failures and not just after the first.
    await expect.poll(() => asked).toBe(3)
    await expect(shown(page, 'Splash')).toBeVisible()
    await page.unroute(configuration)
    await leaveApp(page)
    await returnToApp(page)
    await expectFirstScreen(page)
  })
}

test('a first start without a connection says so, and goes on with one', async ({page, context, launch}) => {
  await page.route(configuration, route => route.abort())
  await launch()
  await context.setOffline(true)
  await expect(page.getByTestId('Alert:Message')).toHaveText('Service interruption. Please try again later')
  await page.getByTestId('Alert:Button-0').click()
  await expect(shown(page, 'Splash')).toBeVisible()
  // The route goes before the connection returns; otherwise a request sent at once on reconnecting
  // would still be aborted.
  await page.unroute(configuration)
  await context.setOffline(false)
  await expectFirstScreen(page)
  await expect(page.getByTestId('Alert')).toBeHidden()
})

test('a first start goes on trying when the connection comes back too weak', async ({
  page,
  launch,
  sandbox,
}) => {
  // Five requests are dropped while the browser counts as online, so no offline event helps here
  // and the app needs a sixth attempt.
  sandbox.answer({method: 'GET', path: '/__vendor/remote-config', drop: true, times: 5})
  await launch()
  await expectFirstScreen(page)
})

test('a later start needs no configuration', async ({page, enter}) => {
  await enter()
  // Blocked only after the first start, so the reload has to manage with what that start has kept.
  await page.route(configuration, route => route.abort())
  await page.reload()
  await expectScreen(page, 'Home')
})

test('each loss of the connection is told once', async ({page, context, enter, sandbox}) => {
  // A block of Home that loads offline would show the alert again.
  sandbox.patch('content', {'KX/mapp/screens/home/homeV3.json': []})
  await enter()
  await expect(shown(page, 'announcementContainerTestID')).toBeVisible()
  await expect(shown(page, 'storeSelectedBanner:TestID')).toBeVisible()
  // Both services must have been asked before the connection is cut, or a first request that fails
  // offline could raise a second alert.
  for (const service of ['/store-exp-svc', '/cart-exp-svc']) {
    await expect.poll(() => sandbox.requests.some(({path}) => path.startsWith(service))).toBe(true)
  }
  for (const _ of [1, 2]) {
    await context.setOffline(true)
    await expect(page.getByTestId('Alert:Message')).toBeVisible()
    await page.getByTestId('Alert:Button-0').click()
    await expect(page.getByTestId('Alert')).toBeHidden()
    await context.setOffline(false)
  }
  await expectScreen(page, 'Home')
})

test('a screen that is opened without a connection comes with it', async ({page, context, launch}) => {
  // Otherwise the screen's code may be preloaded before the connection is lost.
  const ownScript = /\/SignUpScreen-\w+\.js/
  await page.route(ownScript, route => route.abort())
  await launch()
  await expectFirstScreen(page)
  await context.setOffline(true)
  // Each request sent offline may show the alert again.
  const alert = page.getByTestId('Alert:Button-0')
  // Playwright runs this handler when the alert is in the way of a later action or check, so the
  // test need not know how often it appears.
  await page.addLocatorHandler(alert, () => alert.click())
  await shown(page, 'Onboarding:SignUpBtn').click()
  const tryAgain = shown(page, 'ErrorBoundary').getByRole('button', {name: 'Try Again'})
  await expect(tryAgain).toBeVisible()
  await page.unroute(ownScript)
  await context.setOffline(false)
  // One retry may not be enough, so the whole block repeats. The button can vanish between the
  // check and the click, and the short timeouts keep such a round from using up the test's time.
  await expect(async () => {
    if (await tryAgain.isVisible()) await tryAgain.click({timeout: 1000})
    await expect(shown(page, 'Screen:SignUp')).toBeVisible({timeout: 2000})
  }).toPass()
})
