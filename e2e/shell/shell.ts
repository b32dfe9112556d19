import type {Page} from '@playwright/test'
import {test as base, expect, expectScreen, openTab, sendLink, shown} from '../journey'
import {storePrefix} from '../launch'

type Options = {
  brand?: 'KX' | 'ZV'
  /** By default Ann's. Null for a guest. */
  email?: string | null
  /** Values of the remote configuration for this start. */
  configuration?: Record<string, string>
  device?: Record<string, unknown>
}

/** The back arrow of a header or of a search bar. */
export const backArrow = (page: Page) =>
  page
    .getByTestId(/^(KxAppHeader:BackIcon|KXPlpSearchHeader:backIcon)$/)
    .filter({visible: true})
    .last()

type Shell = {
  /** Starts the app for a returning shopper, so that it opens with the tabs. */
  enter: (options?: Options) => Promise<void>
}

export const test = base.extend<Shell>({
  enter: async ({launch}, use) => {
    await use(({brand, email = 'ann@example.com', configuration, device} = {}) =>
      launch({brand, as: email ?? 'guest', storeId: null, config: configuration, device}),
    )
  },
})

export {expect, expectScreen, openTab, sendLink, shown}

const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', {configurable: true, get: () => value})
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

export const leaveApp = (page: Page) => setVisibility(page, 'hidden')
export const returnToApp = (page: Page) => setVisibility(page, 'visible')

const minute = 60_000
export const time = {minute, day: 24 * 60 * minute}

/** Leaves the app and comes back when this time has passed since the session was last renewed. */
export const stayAway = async (page: Page, milliseconds: number) => {
  await leaveApp(page)
  await page.evaluate(
    ([key, value]) => window.localStorage.setItem(key, value),
    [`${storePrefix(page)}userSessionTimestamp`, JSON.stringify(String(Date.now() - milliseconds))],
  )
  await returnToApp(page)
}
