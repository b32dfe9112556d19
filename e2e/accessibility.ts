import {readFileSync} from 'node:fs'
import type {Page} from '@playwright/test'
import type {RunOptions, run} from 'axe-core'

const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

const options: RunOptions = {
  runOnly: {type: 'tag', values: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']},
  // Describing every element that passes takes longer than checking it.
  resultTypes: ['violations'],
}

const brandOrange = '#f55a00,#ffffff'
const successGreen = '#24a148,#ffffff'

/** Test id prefixes of the texts that the design shows in the success green, or white on this green. */
const successTexts = [
  'StoreListRow:Status',
  'StoreListTileContainer:TestID',
  'StoreOpenCloseTime:Open',
  'StoreAddress:MyStore',
  'BopisFulfilmentContainer:StockStatusText',
  'bopisInStorePickup:orderWithinData',
  'ProductTile:SnapEligibleTextTestID',
  'CouponInfo: redeemedCouponTestID',
  'CouponGridTile: RedeemedCouponTestID',
  'PhoneVerificationBannerHeader:TestID',
]

/** A sheet covered by another one can't be reached. In browsers it has no role then, but keeps its label. */
const coveredSheet = '[aria-modal]:not([role])'

type Finding = {target: unknown[]; any: {data?: {fgColor?: string; bgColor?: string}}[]}

/** Accepts the contrast of white and the brand's orange everywhere, but that of the green only in `successTexts`. */
const isBrandPair = async (page: Page, {target, any}: Finding) => {
  const pair = [any[0]?.data?.fgColor, any[0]?.data?.bgColor].sort().join()
  if (pair !== successGreen) return pair === brandOrange
  const testId = await page.evaluate(
    selector => document.querySelector(selector)?.getAttribute('data-testid'),
    String(target[0]),
  )
  return successTexts.some(start => testId?.startsWith(start))
}

/** Returns the accessibility violations in a part of the page. */
export const findBarriers = async (page: Page, part = 'body') => {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axeSource)
  const findings = await page.evaluate(
    async ({context, options}) => {
      const {axe} = window as unknown as {axe: {run: typeof run}}
      const {violations} = await axe.run(context, options)
      return violations.flatMap(({help, nodes}) => nodes.map(node => ({...node, help})))
    },
    {context: {include: [part], exclude: ['iframe', coveredSheet]}, options},
  )
  const isExcepted = await Promise.all(findings.map(finding => isBrandPair(page, finding)))
  return findings.filter((_, index) => !isExcepted[index])
}
