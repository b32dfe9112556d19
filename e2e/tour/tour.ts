import {readdirSync} from 'node:fs'
import {basename, join} from 'node:path'
import type {Page, Request} from '@playwright/test'
import {expect, expectScreen, openTab, press, sendLink, shown} from '../journey'
import {type Brand, launchApp, type Sandbox} from '../launch'
import type {TourRow} from './row'

const folder = join(__dirname, 'rows')

/** The rows of every file in rows/, each named "feature-row". TOUR_FEATURES narrows down the files that are read. */
export const rows: TourRow[] = readdirSync(folder)
  .map(file => basename(file, '.ts'))
  .filter(feature => process.env.TOUR_FEATURES?.split(',').includes(feature) ?? true)
  .flatMap(feature =>
    (require(join(folder, feature)).rows as TourRow[]).map(row => ({...row, name: `${feature}-${row.name}`})),
  )

export const brandsOf = ({only}: TourRow): Brand[] => (only ? [only] : ['KX', 'ZV'])

const quietTime = 300
// A page with autoplay never becomes idle.
const longestWait = 6000

/** Returns a function that waits until there are no pending requests and no running transitions. */
const watchRest = (page: Page) => {
  const open = new Set<Request>()
  let lastChange = Date.now()
  const close = (request: Request) => {
    if (open.delete(request)) lastChange = Date.now()
  }
  page.on('request', request => {
    if (!request.url().includes('/__vendor/')) open.add(request)
  })
  page.on('requestfinished', close)
  page.on('requestfailed', close)

  const isMoving = () =>
    document
      .getAnimations()
      .some(
        ({playState, effect}) =>
          playState === 'running' && Number(effect?.getComputedTiming().endTime) < 1000,
      )

  return async () => {
    lastChange = Date.now()
    const end = lastChange + longestWait
    while (Date.now() < end) {
      await page.waitForTimeout(100)
      if (open.size === 0 && Date.now() - lastChange > quietTime && !(await page.evaluate(isMoving))) return
    }
  }
}

/** Starts the app and goes to the row's screen. */
export const visit = async (page: Page, sandbox: Sandbox, row: TourRow, brand: Brand) => {
  const rest = watchRest(page)
  page.setDefaultTimeout(15_000)
  row.prepare?.(sandbox)
  await launchApp(page, sandbox, {...row, brand})
  await expectScreen(page, row.as ? 'Home' : 'OnBoarding')
  if (row.tab) await openTab(page, row.tab)
  if (row.link) await sendLink(page, row.link)
  for (const testId of row.press ?? []) await press(page, testId)
  await row.steps?.(page, brand)
  await expectScreen(page, row.screen)
  if (row.shows) await expect(shown(page, row.shows)).toBeVisible()
  await rest()
  return {rest}
}

/** Texts and controls that are cut off at the sides of the window, except in rows that scroll or slide sideways. */
export const findTooWide = (page: Page) =>
  page.evaluate(() => {
    const movesSideways = (element: Element | null): boolean => {
      if (!element) return false
      const {overflowX, transform} = getComputedStyle(element)
      const moves = overflowX === 'auto' || overflowX === 'scroll' || new DOMMatrix(transform).e !== 0
      return moves || movesSideways(element.parentElement)
    }
    const width = document.documentElement.clientWidth
    const found = [...document.querySelectorAll('div[dir], h1, h2, h3, input, button, [role=button]')]
      .filter(element => {
        const {left, right} = element.getBoundingClientRect()
        const isSeen = element.checkVisibility({visibilityProperty: true, opacityProperty: true})
        return isSeen && (left < -1 || right > width + 1) && !movesSideways(element)
      })
      .map(
        element =>
          `${element.getAttribute('data-testid') ?? element.tagName} "${element.textContent?.slice(0, 60)}"`,
      )
    return document.documentElement.scrollWidth > width ? ['the page', ...found] : found
  })
