import type {Page} from '@playwright/test'
import {test as base, expect, sendLink, shown} from '../journey'

type Options = {
  brand?: 'KX' | 'ZV'
  /** Without one the shopper looks around as a guest. */
  email?: string | null
  /** Values of the remote configuration, which this start then fetches anew. */
  configuration?: Record<string, string>
  device?: Record<string, unknown>
}

type Storage = Record<string, string>

const storePrefix = 'kxzv-store:'

export const typePassword = async (page: Page) => {
  await shown(page, 'KXSecureTextInput:InputText').fill('Kovex2026!')
  await shown(page, 'KXLogin:NextButton').click()
}

const stepsDone = {
  [`${storePrefix}onboardingStackList`]: '[]',
  [`${storePrefix}onboardingStackListZV`]: '[]',
}

/** Signs in once on a phone of its own and takes along what that phone keeps. */
const signIn = async (page: Page, email: string): Promise<Storage> => {
  await shown(page, 'Onboarding:LoginBtn').click()
  await shown(page, 'KXLogin:EmailInput').fill(email)
  await typePassword(page)
  await expect(shown(page, 'Biometric:NotNowLink')).toBeVisible()
  return page.evaluate(() => ({...window.localStorage}))
}

const guest = {[`${storePrefix}userIsGuest`]: 'true'}

type Shell = {
  /** Starts the app where the shopper has been before, so that it opens with the tabs. */
  enter: (options?: Options) => Promise<void>
}

export const test = base.extend<Shell, {phones: Map<string, Storage>}>({
  phones: [
    // biome-ignore lint/correctness/noEmptyPattern: the form that fixtures need
    async ({}, use) => use(new Map()),
    {scope: 'worker'},
  ],
  enter: async ({browser, page, launch, sandbox, phones}, use) => {
    await use(async ({brand = 'KX', email = 'ann@example.com', configuration, device} = {}) => {
      const name = `${brand} ${email}`
      if (email && !phones.has(name)) {
        const other = await browser.newPage()
        await other.goto(`${sandbox.url}/?brand=${brand}`)
        phones.set(name, await signIn(other, email))
        await other.close()
        sandbox.forgetRequests()
      }
      const storage: Storage = {...(email ? phones.get(name) : guest), ...stepsDone}
      if (configuration) {
        sandbox.configure(configuration)
        delete storage[`${storePrefix}isRemoteConfigDownloaded`]
      }
      await page.addInitScript(kept => {
        if (window.localStorage.length === 0) Object.assign(window.localStorage, kept)
      }, storage)
      await launch({brand, device})
      await expect(shown(page, 'Tab:Home')).toBeVisible()
    })
  },
})

export {expect, sendLink, shown}

/** The screen on top, by the name of its route. */
export const expectScreen = (page: Page, name: string) =>
  expect(
    page
      .getByTestId(/^Screen:/)
      .filter({visible: true})
      .last(),
  ).toHaveAttribute('data-testid', `Screen:${name}`)

/** The shown tab goes back to its first screen, one frame after the press. */
export const openTab = async (page: Page, name: string) => {
  await shown(page, `Tab:${name}`).click()
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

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
    [`${storePrefix}userSessionTimestamp`, JSON.stringify(String(Date.now() - milliseconds))],
  )
  await returnToApp(page)
}
