/*
 * Compares two web builds by script size, time to the first screen, main-thread time and memory.
 * `measure` starts one server for each build, loads both in turn in fresh browser contexts, and
 * takes medians. Memory is measured afterwards, for both at the same time. The figures come
 * through a DevTools session, so the browser must be Chromium.
 */
import {type Browser, type CDPSession, chromium, devices, type Page} from '@playwright/test'
import {startSandbox} from '../sandbox/server'

/**
 * `name` becomes a column of the result, so the two subjects need different names. `use` is
 * repeated during the memory measurement only.
 */
type Subject = {name: string; webRoot: string; firstScreen: string; use?: (page: Page) => Promise<void>}
type Load = {scriptKB: number; firstScreenMs: number; mainThreadMs: number}

/**
 * Runs that count. The loop in `measure` makes one more, so each page is loaded 21 times.
 */
const RUNS = 20
const SLOWER = 4

/**
 * Sorts a copy, because `sort` changes its array. For an even number of values it takes the upper
 * of the middle two: of 20, the 11th smallest.
 */
const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]

const metric = async (session: CDPSession, name: string) => {
  const {metrics} = await session.send('Performance.getMetrics')
  return metrics.find(entry => entry.name === name)?.value ?? 0
}

/**
 * A new context has an empty cache, so each load is a first visit. The session is set up before
 * any navigation, otherwise the first requests would be missed and run at full speed.
 */
async function open(browser: Browser, url: string) {
  const context = await browser.newContext({...devices['Pixel 7'], viewport: {width: 390, height: 844}})
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Performance.enable')
  await session.send('Network.enable')
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER})
  return {context, page, session, url}
}

async function load(browser: Browser, url: string, firstScreen: string): Promise<Load> {
  const {context, page, session} = await open(browser, url)
  const scripts = new Set<string>()
  let bytes = 0
  // The type of a request is known when its response begins, its full size only when loading ends.
  // The request id connects the two events.
  session.on('Network.responseReceived', ({requestId, type}) => {
    if (type === 'Script') scripts.add(requestId)
  })
  session.on('Network.loadingFinished', ({requestId, encodedDataLength}) => {
    if (scripts.has(requestId)) bytes += encodedDataLength
  })
  const started = performance.now()
  // `commit` returns as soon as the navigation is under way, so the wait for the first screen
  // decides the time and not the page's load event.
  await page.goto(url, {waitUntil: 'commit'})
  await page.locator(firstScreen).first().waitFor({state: 'visible', timeout: 60_000})
  const firstScreenMs = performance.now() - started
  // Read right after the first screen shows, so a script that finishes later doesn't count.
  const scriptKB = bytes / 1000
  // Chromium gives `TaskDuration` in seconds.
  const mainThreadMs = (await metric(session, 'TaskDuration')) * 1000
  await context.close()
  return {scriptKB, firstScreenMs, mainThreadMs}
}

/** Memory in MB after a minute of use, rubbish collected. */
async function memory(browser: Browser, url: string, {firstScreen, use}: Subject) {
  const {context, page, session} = await open(browser, url)
  // Takes back the slowdown set by `open`, since no time is measured here.
  await session.send('Emulation.setCPUThrottlingRate', {rate: 1})
  await page.goto(url)
  await page.locator(firstScreen).first().waitFor({state: 'visible', timeout: 60_000})
  const end = Date.now() + 60_000
  while (Date.now() < end) {
    await use?.(page)
    await page.waitForTimeout(500)
  }
  await session.send('HeapProfiler.collectGarbage')
  const used = (await metric(session, 'JSHeapUsedSize')) / 1e6
  await context.close()
  return used
}

/** Opens both pages in turn, so that what else the machine does meets both alike. */
export async function measure(subjects: [Subject, Subject], executablePath?: string) {
  const browser = await chromium.launch({executablePath})
  const servers = await Promise.all(subjects.map(({webRoot}) => startSandbox({port: 0, webRoot})))
  const loads: Load[][] = [[], []]
  for (let run = 0; run <= RUNS; run++) {
    for (const [index, {firstScreen}] of subjects.entries()) {
      const result = await load(browser, servers[index].url, firstScreen)
      // The first run only warms up.
      if (run > 0) loads[index].push(result)
    }
  }
  const used = await Promise.all(
    subjects.map((subject, index) => memory(browser, servers[index].url, subject)),
  )
  await browser.close()
  await Promise.all(servers.map(server => server.stop()))

  // The ratio is first by second: 300 and 200 give 1.50, and a value below 1 means that the first
  // subject needs less.
  const row = (title: string, values: number[], digits = 0) => ({
    '': title,
    [subjects[0].name]: values[0].toFixed(digits),
    [subjects[1].name]: values[1].toFixed(digits),
    ratio: (values[0] / values[1]).toFixed(2),
  })
  const medians = (key: keyof Load) => loads.map(results => median(results.map(result => result[key])))
  return [
    row('compressed script before the first screen, kB', medians('scriptKB')),
    row('time to the first screen, ms', medians('firstScreenMs')),
    row('main-thread time, ms', medians('mainThreadMs')),
    row('memory after a minute of use, MB', used, 1),
  ]
}
