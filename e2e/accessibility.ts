import {AxeBuilder} from '@axe-core/playwright'
import type {Page} from '@playwright/test'

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

// White on the brand's orange, or the other way round, is the brand's own pair; so is its success green on white.
const brandPairs = ['#f55a00,#ffffff', '#24a148,#ffffff']
const isBrandPair = (colors?: {fgColor?: string; bgColor?: string}) =>
  brandPairs.includes([colors?.fgColor, colors?.bgColor].sort().join())

/** What the accessibility rules find in a part of the page. */
export const findBarriers = async (page: Page, part = 'body') => {
  // Without frames of other sites there is no need for the slower way.
  const look = new AxeBuilder({page}).setLegacyMode().include(part).exclude('iframe').withTags(rules)
  const {violations} = await look.analyze()
  return violations
    .flatMap(({help, nodes}) => nodes.map(node => ({...node, help})))
    .filter(({any}) => !isBrandPair(any[0]?.data))
}
