/*
 * Saves one picture per tour row, with the brands side by side, in the folder that TOUR_PICTURES
 * names. Each brand gets a fresh page, which visit brings to the screen; the screenshots are then
 * placed on a simple HTML sheet, and that is photographed.
 */
import {join} from 'node:path'
import type {Browser, Page} from '@playwright/test'
import {test} from '../journey'
import {brandsOf, rows, visit} from './tour'

const folder = process.env.TOUR_PICTURES
const longest = 7500

/** Makes the window as high as its scrolling content. */
const unroll = async (page: Page) => {
  // Finds the most that any visible scrolling area hides: 3000 of content in 700 of height gives
  // 2300. Without such an area it is 0 and the window keeps its size.
  const hidden = await page.evaluate(() =>
    [...document.querySelectorAll('div')]
      .filter(element => /auto|scroll/.test(getComputedStyle(element).overflowY))
      .filter(element => element.checkVisibility({visibilityProperty: true}))
      .reduce((most, {scrollHeight, clientHeight}) => Math.max(most, scrollHeight - clientHeight), 0),
  )
  const {width, height} = page.viewportSize()!
  // With 2300 hidden, a window of 800 grows to 3100. The limit cuts off anything beyond 7500.
  await page.setViewportSize({width, height: Math.min(height + hidden, longest)})
}

const saveSideBySide = async (browser: Browser, pictures: Buffer[], path: string) => {
  const sheet = await browser.newPage({isMobile: false, deviceScaleFactor: 1})
  const images = pictures.map(
    picture => `<img width="390" src="data:image/png;base64,${picture.toString('base64')}">`,
  )
  await sheet.setContent(
    `<main style="display: flex; align-items: start; gap: 12px; padding: 12px; width: max-content; background: gray">${images.join('')}</main>`,
  )
  await sheet.locator('main').screenshot({path})
  await sheet.close()
}

// Only `npm run tour` takes pictures.
if (folder) {
  for (const row of rows) {
    test(`${row.name} as a picture`, async ({browser, sandbox}) => {
      test.slow()
      const pictures: Buffer[] = []
      for (const brand of brandsOf(row)) {
        // Undoes what the row's preparation changed for the previous brand.
        sandbox.reset()
        const page = await browser.newPage()
        try {
          const {rest} = await visit(page, sandbox, row, brand)
          if (row.isLong) await unroll(page).then(rest)
        } catch (error) {
          // The screenshot shows how far the steps got.
          test.expect.soft(error, `the way there (${brand})`).toBeUndefined()
        }
        // Also reached after a failed visit: the soft expectation marks the test as failed but
        // lets it go on to the next brand.
        pictures.push(await page.screenshot())
        await page.close()
      }
      const path = join(folder, `${row.name}.png`)
      await saveSideBySide(browser, pictures, path)
      console.log(`picture: ${path}`)
    })
  }
}
