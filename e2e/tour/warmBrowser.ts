import type {BrowserContext} from '@playwright/test'
import {test as journey} from '../journey'

/**
 * The tour starts the app hundreds of times. Each start gets a new page, an empty storage and a reset server, but
 * reuses the loaded and compiled files of the app. Rows must not change the context (clock, permissions, offline),
 * because that would affect the next row.
 */
export const test = journey.extend<object, {warmContext: BrowserContext}>({
  warmContext: [
    async ({playwright, launchOptions, server}, use, {project}) => {
      const {hasTouch, isMobile, serviceWorkers} = project.use
      // Only a persistent context caches compiled code. Without a folder name its profile is temporary.
      const context = await playwright.chromium.launchPersistentContext('', {
        ...launchOptions,
        args: [...(launchOptions.args ?? []), '--process-per-site'],
        hasTouch,
        isMobile,
        serviceWorkers,
        // The app scales its sizes to the window at start-up, so what fits the narrowest window fits all.
        viewport: {width: 320, height: 693},
        deviceScaleFactor: 1,
        reducedMotion: 'reduce',
      })
      // The first page stays open on the app's origin, so that the browser keeps this origin's process between rows.
      await context.pages()[0].goto(`${server.url}/__sandbox/requests`)
      await use(context)
      await context.close()
    },
    {scope: 'worker'},
  ],
  context: async ({warmContext}, use) => {
    const [firstPage] = warmContext.pages()
    await firstPage.evaluate(() => window.localStorage.clear())
    await warmContext.clearCookies()
    // Otherwise the process keeps the memory of every closed page, about 50 MB each.
    await firstPage.requestGC()
    await use(warmContext)
    for (const page of warmContext.pages()) if (page !== firstPage) await page.close()
  },
})
