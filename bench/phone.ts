/*
 * Opens the emulated phone for the benchmarks and gives access to the probe that runs inside its
 * page. `openPhone` installs the probe before the app's code, and the small functions at the end
 * call it through `page.evaluate`. They therefore work only on pages opened here. All phones share
 * one sandbox, which `openPhone` resets, so finish with one phone before opening the next.
 */
import {join} from 'node:path'
import {type Browser, devices, type Page} from '@playwright/test'
import {type LaunchOptions, launchApp, type Sandbox} from '@/e2e/launch'

export type Bench = {browser: Browser; sandbox: Sandbox; emptyPageUrl: string; runs: number}
/**
 * Without `isReached` a row is information only: the report marks a miss only if it is `false`.
 */
export type Row = {what: string; measured: string; target: string; isReached?: boolean}
export type Start = {ms: number; kB: number}
type Fling = {list: string; tile: string; pointsPerSecond: number}

/** See probe.js. */
declare const probe: {
  start(): Promise<Start>
  sinceTap(selector: string): Promise<number>
  isShown(selector: string): Promise<boolean>
  settle(): Promise<number>
  fling(fling: Fling): Promise<{frames: number; blankFrames: number; tiles: number}>
}

/**
 * Matches the beginning of a test id: `Pdp:Section` would also find `Pdp:Section:9`.
 */
export const byId = (testId: string) => `[data-testid^="${testId}"]`
/** The topmost match, because screens below the current one stay mounted. */
export const withText = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true}).last()
/**
 * For an even number of values, the upper of the middle two: 9, 3, 5, 7 give 7.
 */
export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]

/** Opens a page with an empty cache. The probe waits for the selector `firstScreen` from the start. */
export const openPhone = async ({browser, sandbox}: Bench, firstScreen?: string) => {
  sandbox.reset()
  const context = await browser.newContext({...devices['Pixel 7'], viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  // The probe reads `window.firstScreen` once, as it starts, so the selector has to be there by
  // then.
  await page.addInitScript(selector => Object.assign(window, {firstScreen: selector}), firstScreen)
  await page.addInitScript({path: join(__dirname, 'probe.js')})
  const session = await context.newCDPSession(page)
  return {
    page,
    close: () => context.close(),
    slowDown: () => session.send('Emulation.setCPUThrottlingRate', {rate: 4}),
    // A returning shopper, so the configuration of the last visit is stored.
    launchSignedIn: (options?: LaunchOptions) =>
      launchApp(page, sandbox, {
        as: 'ann@example.com',
        ...options,
      }),
    async usedMB() {
      // Collects garbage first, so that only objects still in use are counted.
      await session.send('HeapProfiler.collectGarbage')
      return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6
    },
  }
}

export const readStart = (page: Page) => page.evaluate(() => probe.start())
/**
 * Returns the number of components rendered since the previous call and starts a new count. Call
 * it once before an action to clear the count and once after it to read the result.
 */
export const settle = (page: Page) => page.evaluate(() => probe.settle())
/**
 * The callback runs in the browser and can't see variables of this module, so the selector is
 * passed as an argument.
 */
export const isShown = (page: Page, selector: string) => page.evaluate(one => probe.isShown(one), selector)
export const sinceTap = (page: Page, selector: string) => page.evaluate(one => probe.sinceTap(one), selector)
export const fling = (page: Page, how: Fling) => page.evaluate(one => probe.fling(one), how)
