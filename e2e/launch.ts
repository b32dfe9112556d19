import type {AddressInfo} from 'node:net'
import type {Browser, Page} from '@playwright/test'
import {createSandbox} from '@/sandbox/server'
import {findStore, storeRecord} from '@/sandbox/services/stores'

export type Brand = 'KX' | 'ZV'
export type Sandbox = ReturnType<typeof createSandbox>['control'] & {url: string}

export type LaunchOptions = {
  brand?: Brand
  system?: 'ios' | 'android'
  /** Who has been here before and lands on Home: an account's address or "guest". Without it, a first run. */
  as?: string
  /** The store that a guest has chosen; `null` for none. */
  storeId?: string | null
  /** Values of the remote configuration. */
  config?: Record<string, string>
  /** What the device keeps already, by storage key. */
  storage?: Record<string, unknown>
  device?: Record<string, unknown>
}

type Kept = Record<string, string>

const storePrefixes = {KX: 'kxzv-store:', ZV: 'kxzv-store-zv:'}
/** What stands before the names under which the page's brand keeps its values. */
export const storePrefix = (page: Page) => storePrefixes[page.url().includes('brand=ZV') ? 'ZV' : 'KX']
const serverMark = '{server}'

/** Another build than dist/ can be looked at: JOURNEY_WEB_ROOT names its folder. */
export const startSandbox = async () => {
  const {server, control, stop} = createSandbox({webRoot: process.env.JOURNEY_WEB_ROOT})
  await new Promise<void>(resolve => server.listen(0, resolve))
  const {port} = server.address() as AddressInfo
  return {sandbox: Object.assign(control, {url: `http://localhost:${port}`}), stop}
}

type Recording = {brand: Brand; email?: string; config?: Record<string, string>}

/**
 * What a phone keeps after a first run, or after a sign-in. It has a server of its own, so that the journey's log and
 * planned answers stay untouched.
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

/** A savings card would take Home's place some seconds after a sign-in. */
const milestonesSeen = Object.fromEntries(
  [1, 2, 3, 4].map(band => `ibottaLifetimeSavingsThreshold${band}`).map(key => [key, {[key]: true}]),
)

const asKept = (brand: Brand, values: Record<string, unknown>): Kept =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [storePrefixes[brand] + key, JSON.stringify(value)]),
  )

/** Each start forgets a guest's store: this one outlasts that, as if it had been chosen right afterwards. */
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
    // The configuration of an earlier run: the one that this start fetches comes after the first screen.
    ...(as && config && (await recordedPhone(page, sandbox, {brand, config}))),
    ...(as === 'guest' && asKept(brand, {userIsGuest: true})),
    ...(as === 'guest' && storeId && (await keepStore(page, sandbox, brand, storeId))),
  }
  await page.addInitScript(
    kept => {
      // A reload finds what the app has left.
      if (window === window.top && window.localStorage.length === 0) Object.assign(window.localStorage, kept)
    },
    {...phone, ...asKept(brand, {...milestonesSeen, ...(as && nothingInTheWay), ...storage})},
  )
  await page.goto(`${sandbox.url}/?brand=${brand}&system=${system}`)
  if (as) await page.getByTestId('Tab:Home').waitFor()
}
