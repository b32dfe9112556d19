import {AxeBuilder} from '@axe-core/playwright'
import type {Page} from '@playwright/test'

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

const brandOrange = '#f55a00,#ffffff'
const successGreen = '#24a148,#ffffff'

/** By the start of their test ids: the texts that the design sets in the success green, or on it. */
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

/** A sheet under another is out of reach. In a browser it loses its role then, but keeps its label. */
const coveredSheet = '[aria-modal]:not([role])'

type Finding = {target: unknown[]; any: {data?: {fgColor?: string; bgColor?: string}}[]}

/** White on the brand's orange, or the other way round, passes everywhere; the green only in its own texts. */
const isBrandPair = async (page: Page, {target, any}: Finding) => {
  const pair = [any[0]?.data?.fgColor, any[0]?.data?.bgColor].sort().join()
  if (pair !== successGreen) return pair === brandOrange
  const testId = await page.evaluate(
    selector => document.querySelector(selector)?.getAttribute('data-testid'),
    String(target[0]),
  )
  return successTexts.some(start => testId?.startsWith(start))
}

/** What the accessibility rules find in a part of the page. */
export const findBarriers = async (page: Page, part = 'body') => {
  // Without frames of other sites there is no need for the slower way.
  const look = new AxeBuilder({page}).setLegacyMode().include(part).exclude('iframe').withTags(rules)
  const {violations} = await look.exclude(coveredSheet).analyze()
  const findings = violations.flatMap(({help, nodes}) => nodes.map(node => ({...node, help})))
  const isExcepted = await Promise.all(findings.map(finding => isBrandPair(page, finding)))
  return findings.filter((_, index) => !isExcepted[index])
}
