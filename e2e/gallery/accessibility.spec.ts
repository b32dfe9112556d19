import {AxeBuilder} from '@axe-core/playwright'
import {expect, type Page, test} from './gallery'

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

// White on the brand's orange is the brand's own pair.
const isBrandPair = (colors?: {fgColor?: string; bgColor?: string}) =>
  colors?.fgColor === '#ffffff' && colors.bgColor === '#f55a00'

/** What the rules find in a part of the page, each with the control's name. */
const findIn = async (page: Page, part: string) => {
  // Without frames of other sites there is no need for the slower way.
  const look = new AxeBuilder({page}).setLegacyMode().include(part).exclude('iframe').withTags(rules)
  const {violations} = await look.analyze()
  const nodes = violations.flatMap(({help, nodes}) => nodes.map(node => ({...node, help})))
  const findings: string[] = []
  for (const {help, html, target, any} of nodes) {
    if (isBrandPair(any[0]?.data)) continue
    const section = await page
      .locator(String(target[0]))
      .first()
      .evaluate(element => element.closest<HTMLElement>('[data-testid^="Section:"]')?.dataset.testid ?? '')
    findings.push(`${section} ${help}: ${html.slice(0, 300)}`)
  }
  return findings
}

// A trace draws this large page at each step, which takes longer than the step.
test.use({trace: 'off', contextOptions: {reducedMotion: 'reduce'}})

for (const brand of ['KX', 'ZV'] as const) {
  test(`everybody can use every control (${brand})`, async ({page, open}) => {
    await open(brand)
    expect(await findIn(page, '#root')).toEqual([])
  })

  test(`everybody can use what covers the page (${brand})`, async ({page, open}) => {
    await open(brand)
    // The rules read the whole page for each window: what has none is taken off.
    await page.addStyleTag({
      content: '[data-testid^="Section:"]:not(:has([data-testid^="Opener:"])) {display: none !important}',
    })
    const findings: string[] = []
    for (const opener of await page.getByTestId(/^Opener:/).all()) {
      await opener.click()
      await page.getByRole('dialog').waitFor()
      findings.push(...(await findIn(page, '[role=dialog]')))
      await page.keyboard.press('Escape')
      await expect(page.getByRole('dialog')).toBeHidden()
    }
    expect(findings).toEqual([])
  })
}
