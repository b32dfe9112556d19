import type {AddressInfo} from 'node:net'
import type {Browser, Page} from '@playwright/test'
import {createSandbox} from '@/sandbox/server'
import {findStore, storeRecord} from '@/sandbox/services/stores'

export type Brand = 'KX' | 'ZV'
export type Sandbox = ReturnType<typeof createSandbox>['control'] & {url: string}

export type LaunchOptions = {
  brand?: Brand
  system?: 'ios' | 'android'
  /** For a returning shopper, who starts on Home: an account's e-mail address or "guest". By default a first run. */
  as?: string
  /** The store that a guest has chosen; `null` for none. */
  storeId?: string | null
  /** Values of the remote configuration. */
  config?: Record<string, string>
  /** Values that are already in the local storage, by key. */
  storage?: Record<string, unknown>
  device?: Record<string, unknown>
}

type Kept = Record<string, string>

const storePrefixes = {KX: 'kxzv-store:', ZV: 'kxzv-store-zv:'}
/** The prefix of the local storage keys, which depends on the page's brand. */
export const storePrefix = (page: Page) => storePrefixes[page.url().includes('brand=ZV') ? 'ZV' : 'KX']
const serverMark = '{server}'

/** JOURNEY_WEB_ROOT selects the folder of another build than dist/. */
export const startSandbox = async () => {
  const {server, control, stop} = createSandbox({webRoot: process.env.JOURNEY_WEB_ROOT})
  await new Promise<void>(resolve => server.listen(0, resolve))
  const {port} = server.address() as AddressInfo
  return {sandbox: Object.assign(control, {url: `http://localhost:${port}`}), stop}
}

type Recording = {brand: Brand; email?: string; config?: Record<string, string>}

/**
 * Returns the local storage after a first start, or after a sign-in. Uses its own server, so that the test's request
 * log and planned responses don't change.
 */
const recordPhone = async (browser: Browser, {brand, email, config = {}}: Recording) => {
  const {sandbox, stop} = await startSandbox()
  sandbox.configure(config)
  const page = await browser.newPage({viewport: {width: 390, height: 844}})
  const isStored = (...keys: string[]) =>
    page.waitForFunction(
      names => names.every(name => Object.keys(window.localStorage).some(key => key.includes(name))),
      keys,
    )
  try {
    await page.goto(`${sandbox.url}/?brand=${brand}`)
    await isStored(`${storePrefixes[brand]}isRemoteConfigDownloaded`)
    if (email) {
      await page.getByTestId('Onboarding:LoginBtn').click()
      await page.getByTestId('KXLogin:EmailInput').fill(email)
      await page.getByTestId('KXSecureTextInput:InputText').fill('Kovex2026!')
      await page.getByTestId('KXLogin:NextButton').click()
      await isStored(`${storePrefixes[brand]}userLoggedIn`, 'secure')
      await page.getByTestId('KXLogin:NextButton').waitFor({state: 'hidden'})
    }
    const kept = await page.evaluate(() => JSON.stringify({...window.localStorage}))
    return kept.replaceAll(sandbox.url, serverMark)
  } finally {
    await page.close()
    await stop()
  }
}

const recordings = new Map<string, string>()

const recordedPhone = async (page: Page, sandbox: Sandbox, recording: Recording): Promise<Kept> => {
  const name = JSON.stringify(recording)
  const recorded = recordings.get(name) ?? (await recordPhone(page.context().browser()!, recording))
  recordings.set(name, recorded)
  return JSON.parse(recorded.replaceAll(serverMark, sandbox.url))
}

const nothingInTheWay = {
  onboardingStackList: [],
  onboardingStackListZV: [],
  isFirstTimeLogin: 'false',
  isCouponsTabToolTipVisible: 'false',
  isRedeemCouponsToolTipVisible: 'false',
}

/** Otherwise a savings card would replace Home a few seconds after a sign-in. */
const milestonesSeen = Object.fromEntries(
  [1, 2, 3, 4].map(band => `ibottaLifetimeSavingsThreshold${band}`).map(key => [key, {[key]: true}]),
)

const asKept = (brand: Brand, values: Record<string, unknown>): Kept =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [storePrefixes[brand] + key, JSON.stringify(value)]),
  )

/** Each start removes a guest's store. This one is kept, as if it had been chosen right after the start. */
const keepStore = async (page: Page, sandbox: Sandbox, brand: Brand, storeId: string): Promise<Kept> => {
  const store = findStore(sandbox.state, storeId)
  if (!store) throw new Error(`There is no store ${storeId}`)
  const chosen = asKept(brand, {storeId, userCurrentStore: storeRecord(store, 'details')})
  await page.addInitScript(keys => {
    const spared = new Set(keys)
    const {removeItem} = Storage.prototype
    Storage.prototype.removeItem = function (key) {
      if (!spared.delete(key)) removeItem.call(this, key)
    }
  }, Object.keys(chosen))
  return chosen
}

export const launchApp = async (page: Page, sandbox: Sandbox, options: LaunchOptions = {}) => {
  const {brand = 'KX', system = 'ios', as, storeId = '21749', config, storage, device} = options
  if (config) sandbox.configure(config)
  if (device) await page.addInitScript(facts => Object.assign(window, {device: facts}), device)
  const email = as === 'guest' ? undefined : as
  const phone = {
    ...(as && (await recordedPhone(page, sandbox, {brand, email}))),
    // The configuration of an earlier run, because the new one arrives only after the first screen shows.
    ...(as && config && (await recordedPhone(page, sandbox, {brand, config}))),
    ...(as === 'guest' && asKept(brand, {userIsGuest: true})),
    ...(as === 'guest' && storeId && (await keepStore(page, sandbox, brand, storeId))),
  }
  await page.addInitScript(
    kept => {
      // Not after a reload, which must find the values that the app has stored.
      if (window === window.top && window.localStorage.length === 0) Object.assign(window.localStorage, kept)
    },
    {...phone, ...asKept(brand, {...milestonesSeen, ...(as && nothingInTheWay), ...storage})},
  )
  await page.goto(`${sandbox.url}/?brand=${brand}&system=${system}`)
  if (as) await page.getByTestId('Tab:Home').waitFor()
}
