import type {BrowserContext} from '@playwright/test'
import {test as journey} from '../journey'

/**
 * The tour starts the app some hundred times. Each start gets a new page, an empty storage and a server as new, but
 * finds the app's files loaded and compiled. What is set on the context (clock, permissions, being offline) would
 * reach the next row: that is for a journey.
 */
export const test = journey.extend<object, {warmContext: BrowserContext}>({
  warmContext: [
    async ({playwright, launchOptions, server}, use, {project}) => {
      const {hasTouch, isMobile, serviceWorkers} = project.use
      // Only a context with a profile keeps compiled code. Without a folder's name the profile is a temporary one.
      const context = await playwright.chromium.launchPersistentContext('', {
        ...launchOptions,
        args: [...(launchOptions.args ?? []), '--process-per-site'],
        hasTouch,
        isMobile,
        serviceWorkers,
        // Sizes follow the window at the start: what fits the narrowest one fits all.
        viewport: {width: 320, height: 693},
        deviceScaleFactor: 1,
        reducedMotion: 'reduce',
      })
      // The first page stays on the app's site, without the app: the site's process lives on between the rows.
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
    // Left to itself the process keeps every closed page, some 50 MB each.
    await firstPage.requestGC()
    await use(warmContext)
    for (const page of warmContext.pages()) if (page !== firstPage) await page.close()
  },
})
