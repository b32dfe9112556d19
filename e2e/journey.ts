import {test as base, expect, type Locator, type Page} from '@playwright/test'
import {createSandbox} from '../sandbox/server'

type Brand = 'KX' | 'ZV'
type Device = Record<string, unknown>

type Sandbox = ReturnType<typeof createSandbox>['control'] & {url: string}

type Journey = {
  sandbox: Sandbox
  /** Opens the app as a launch does, on a device with these facts. */
  launch: (options?: {brand?: Brand; system?: 'ios' | 'android'; device?: Device}) => Promise<void>
}

/** A journey gets a server of its own worker, as new, and an app that was never opened. */
export const test = base.extend<Journey, {server: Sandbox}>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the form that fixtures need
    async ({}, use) => {
      // Another build than dist/ can be looked at: JOURNEY_WEB_ROOT names its folder.
      const {server, control, stop} = createSandbox({webRoot: process.env.JOURNEY_WEB_ROOT})
      await new Promise<void>(resolve => server.listen(0, resolve))
      const {port} = server.address() as {port: number}
      await use(Object.assign(control, {url: `http://localhost:${port}`}))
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
    await use(async ({brand = 'KX', system = 'ios', device} = {}) => {
      if (device) await page.addInitScript(facts => Object.assign(window, {device: facts}), device)
      await page.goto(`${sandbox.url}/?brand=${brand}&system=${system}`)
    })
  },
})

export {expect}

/** The topmost of the elements with a test id: screens below the shown one stay mounted. */
export const shown = (page: Page, testId: string): Locator =>
  page.getByTestId(testId).filter({visible: true}).last()

/** A link reaches the running app. */
export const sendLink = (page: Page, url: string) =>
  page.evaluate(link => window.dispatchEvent(new CustomEvent('device:url', {detail: link})), url)

/** What the device keeps under a storage key; null for nothing. */
export const stored = (page: Page, key: string) =>
  page.evaluate(name => JSON.parse(window.localStorage.getItem(`kxzv-store:${name}`) ?? 'null'), key)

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
