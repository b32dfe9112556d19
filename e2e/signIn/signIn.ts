/*
 * Shares the login steps and the signed-in checks, and extends the base test with a guard against
 * leaked secrets. The guard collects console texts and addresses while a test runs, adds the
 * storage and the requests afterwards, and then searches all of it. It applies only to tests that
 * take their test function from here.
 */
import type {Page} from '@playwright/test'
import {ann} from '@/test/fixtures'
import {NO_SHOPPER_TOKEN} from '@/sandbox/accounts'
import {expect, fill, press, shown, stored} from '../journey'
import {test as base} from '../shell/shell'

export const newPassword = 'Changed2026!'

export const loginPath = {KX: '/profile-exp-svc/v3/users/login', ZV: '/profile-exp-svc/v1/users/login'}
export const stepsKey = {KX: 'onboardingStackList', ZV: 'onboardingStackListZV'}

const passwordField = 'KXSecureTextInput:InputText'

export const typePassword = (page: Page, password: string) => fill(page, passwordField, password)

/**
 * Logs Ann in unless other credentials are given. It returns after the press without waiting for
 * an answer, so callers must wait for the result themselves.
 */
export const logIn = async (page: Page, {email, password} = ann) => {
  await fill(page, 'KXLogin:EmailInput', email)
  await typePassword(page, password)
  await press(page, 'KXLogin:NextButton')
}

/** Skips the store finder, which is possible during onboarding. */
export const skipStores = (page: Page) => page.getByRole('button', {name: 'Skip'}).click()

/** Expects the tabs, which show only after the sign-in or onboarding. */
export const expectHome = (page: Page) => expect(shown(page, 'Tab:Home')).toBeVisible()

/**
 * Reads each value once, without polling, so the sign-in must already be stored when this is
 * called.
 */
export const expectSignedIn = async (page: Page, email: string) => {
  expect(await stored(page, 'userLoggedIn')).toBe(true)
  expect(await stored(page, 'userIsGuest')).toBe(false)
  expect(await stored(page, 'userEmail')).toBe(email)
  expect(await stored(page, 'userProfile')).toMatchObject({email})
}

/** These tests also fail if a password or token appears in the console, the URLs, the storage or analytics. */
export const test = base.extend<{secrets: undefined}>({
  actionTimeout: 10_000,
  secrets: [
    async ({page, sandbox}, use) => {
      const readable: string[] = []
      page.on('console', message => readable.push(`console: ${message.text()}`))
      page.on('framenavigated', frame => readable.push(`address: ${frame.url()}`))
      await use(undefined)

      const entries = () => [window.localStorage, window.sessionStorage].flatMap(Object.entries<string>)
      for (const [key, text] of await page.evaluate(entries)) readable.push(`storage: ${key}: ${text}`)
      for (const {path, query, body} of sandbox.requests) {
        // Bodies count only for reports under this path. A login has to carry the password in its
        // body, so checking every body would fail good tests.
        const isReport = path.startsWith('/__vendor/')
        readable.push(`request: ${path}?${query} ${isReport ? JSON.stringify(body) : ''}`)
      }
      // Read after the test, so that accounts created and passwords changed during it are covered
      // too.
      const accounts = sandbox.state.accounts.all()
      const secrets = [
        newPassword,
        'ecomm~',
        ...accounts.flatMap(({password, token, storeLocatorToken}) => [password, token, storeLocatorToken]),
        ...accounts.map(({shopperToken}) => shopperToken).filter(token => token !== NO_SHOPPER_TOKEN),
      ]
      expect(readable.filter(text => secrets.some(secret => text.includes(secret)))).toEqual([])
    },
    {auto: true},
  ],
})

export {expect, fill, press}
