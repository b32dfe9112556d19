import {test as base, expect, type Locator, type Page} from '@playwright/test'
import {type LaunchOptions, launchApp, type Sandbox, startSandbox, storePrefix} from './launch'

type Journey = {
  sandbox: Sandbox
  /** Opens the app as a launch does: `launch({as: 'ann@example.com'})` lands on Home, signed in. */
  launch: (options?: LaunchOptions) => Promise<void>
}

/** A journey gets a server of its own worker, as new, and an app that was never opened. */
export const test = base.extend<Journey, {server: Sandbox}>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the form that fixtures need
    async ({}, use) => {
      const {sandbox, stop} = await startSandbox()
      await use(sandbox)
      await stop()
    },
    {scope: 'worker'},
  ],
  sandbox: async ({server}, use) => {
    server.reset()
    await use(server)
  },
  launch: async ({page, sandbox}, use) => {
    // What the browser's console says about an error belongs to the journey's report.
    page.on('pageerror', error => console.error('error in the page:', error.message))
    await use(options => launchApp(page, sandbox, options))
  },
})

export {expect}

/** The topmost of the elements with a test id: screens below the shown one stay mounted. */
export const shown = (page: Page, testId: string): Locator =>
  page.getByTestId(testId).filter({visible: true}).last()

export const press = (page: Page, testId: string) => shown(page, testId).click()
export const fill = (page: Page, testId: string, text: string) => shown(page, testId).fill(text)

/** The screen on top, by the name of its route. */
export const expectScreen = (page: Page, name: string) =>
  expect(
    page
      .getByTestId(/^Screen:/)
      .filter({visible: true})
      .last(),
  ).toHaveAttribute('data-testid', `Screen:${name}`)

export type TabName = 'Home' | 'Shop' | 'AdsAndBooks' | 'Coupons' | 'Cart' | 'MyAccount' | 'More'

/** The shown tab goes back to its first screen, one frame after the press. */
export const openTab = async (page: Page, name: string) => {
  await press(page, `Tab:${name}`)
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

/** A link reaches the running app, which begins to listen a moment after its first screen shows. */
export const sendLink = (page: Page, url: string) =>
  expect
    .poll(() =>
      page.evaluate(
        detail => !window.dispatchEvent(new CustomEvent('device:url', {detail, cancelable: true})),
        url,
      ),
    )
    .toBe(true)

/** What the device keeps under a storage key; null for nothing. */
export const stored = (page: Page, key: string) =>
  page.evaluate(name => JSON.parse(window.localStorage.getItem(name) ?? 'null'), storePrefix(page) + key)

/** The next request to this path reaches the service, but its answer is lost on the way. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    url => url.pathname === path,
    async route => {
      await route.fetch()
      await route.abort('connectionreset')
    },
    {times: 1},
  )
