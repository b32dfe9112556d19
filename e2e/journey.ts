import {test as base, expect, type Locator, type Page} from '@playwright/test'
import {type LaunchOptions, launchApp, type Sandbox, startSandbox, storePrefix} from './launch'

type Journey = {
  sandbox: Sandbox
  /** Starts the app. `launch({as: 'ann@example.com'})` opens Home, signed in. */
  launch: (options?: LaunchOptions) => Promise<void>
}

/** Each test gets its worker's sandbox server, after a reset, and an app that was never opened. */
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
    // Adds uncaught errors in the page to the test's output.
    page.on('pageerror', error => console.error('error in the page:', error.message))
    await use(options => launchApp(page, sandbox, options))
  },
})

export {expect}

/** The topmost element with this test id, because screens below the current one stay mounted. */
export const shown = (page: Page, testId: string): Locator =>
  page.getByTestId(testId).filter({visible: true}).last()

export const press = (page: Page, testId: string) => shown(page, testId).click()
export const fill = (page: Page, testId: string, text: string) => shown(page, testId).fill(text)

/** Expects the screen of this route on top. */
export const expectScreen = (page: Page, name: string) =>
  expect(
    page
      .getByTestId(/^Screen:/)
      .filter({visible: true})
      .last(),
  ).toHaveAttribute('data-testid', `Screen:${name}`)

export type TabName = 'Home' | 'Shop' | 'AdsAndBooks' | 'Coupons' | 'Cart' | 'MyAccount' | 'More'

/** Waits a frame after the press, because only then does the current tab return to its first screen. */
export const openTab = async (page: Page, name: string) => {
  await press(page, `Tab:${name}`)
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

/** Opens a link in the running app. Retries, because the app listens only a moment after its first screen shows. */
export const sendLink = (page: Page, url: string) =>
  expect
    .poll(() =>
      page.evaluate(
        detail => !window.dispatchEvent(new CustomEvent('device:url', {detail, cancelable: true})),
        url,
      ),
    )
    .toBe(true)

/** The value in the local storage under this key, or null. */
export const stored = (page: Page, key: string) =>
  page.evaluate(name => JSON.parse(window.localStorage.getItem(name) ?? 'null'), storePrefix(page) + key)

/** The next request to this path reaches the server, but the app gets a network error instead of the response. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    url => url.pathname === path,
    async route => {
      await route.fetch()
      await route.abort('connectionreset')
    },
    {times: 1},
  )
