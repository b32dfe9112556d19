import type {AddressInfo} from 'node:net'
import type {Browser, Page} from '@playwright/test'
import {createSandbox} from '../sandbox/server'
import {findStore, storeRecord} from '../sandbox/services/stores'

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

/** Signs in on a phone and a server of its own, so that the journey's log and planned answers stay untouched. */
const recordSignIn = async (browser: Browser, brand: Brand, email: string) => {
  const {sandbox, stop} = await startSandbox()
  const page = await browser.newPage({viewport: {width: 390, height: 844}})
  try {
    await page.goto(`${sandbox.url}/?brand=${brand}`)
    await page.getByTestId('Onboarding:LoginBtn').click()
    await page.getByTestId('KXLogin:EmailInput').fill(email)
    await page.getByTestId('KXSecureTextInput:InputText').fill('Kovex2026!')
    await page.getByTestId('KXLogin:NextButton').click()
    await page.waitForFunction(
      key =>
        window.localStorage.getItem(key) &&
        Object.keys(window.localStorage).some(name => name.includes('secure')),
      `${storePrefixes[brand]}userLoggedIn`,
    )
    await page.getByTestId('KXLogin:NextButton').waitFor({state: 'hidden'})
    const kept = await page.evaluate(() => JSON.stringify({...window.localStorage}))
    return kept.replaceAll(sandbox.url, serverMark)
  } finally {
    await page.close()
    await stop()
  }
}

const signIns = new Map<string, string>()

const signedInPhone = async (page: Page, sandbox: Sandbox, brand: Brand, email: string): Promise<Kept> => {
  const name = `${brand} ${email}`
  const recorded = signIns.get(name) ?? (await recordSignIn(page.context().browser()!, brand, email))
  signIns.set(name, recorded)
  const kept = JSON.parse(recorded.replaceAll(serverMark, sandbox.url))
  // The journey's own configuration is fetched at the start.
  delete kept[`${storePrefixes[brand]}isRemoteConfigDownloaded`]
  return kept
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
const guestPhone = async (
  page: Page,
  sandbox: Sandbox,
  brand: Brand,
  storeId: string | null,
): Promise<Kept> => {
  if (!storeId) return asKept(brand, {userIsGuest: true})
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
  return {...chosen, ...asKept(brand, {userIsGuest: true})}
}

export const launchApp = async (page: Page, sandbox: Sandbox, options: LaunchOptions = {}) => {
  const {brand = 'KX', system = 'ios', as, storeId = '21749', config, storage, device} = options
  if (config) sandbox.configure(config)
  if (device) await page.addInitScript(facts => Object.assign(window, {device: facts}), device)
  const shopper =
    as === 'guest'
      ? await guestPhone(page, sandbox, brand, storeId)
      : as && (await signedInPhone(page, sandbox, brand, as))
  await page.addInitScript(
    kept => {
      // A reload finds what the app has left.
      if (window === window.top && window.localStorage.length === 0) Object.assign(window.localStorage, kept)
    },
    {...shopper, ...asKept(brand, {...milestonesSeen, ...(as && nothingInTheWay), ...storage})},
  )
  await page.goto(`${sandbox.url}/?brand=${brand}&system=${system}`)
  if (as) await page.getByTestId('Tab:Home').waitFor()
}
