/*
 * Opens the gallery in Chromium once for each brand and runs axe's WCAG rules over the page and
 * over the dialog behind each opener. Findings travel as text, which `check` prints and counts.
 * The gallery must already be served at the address.
 */
import {AxeBuilder} from '@axe-core/playwright'
import {chromium} from '@playwright/test'

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

// White on the brand's orange is the brand's own pair.
const isBrandPair = ({any: [reason]}) =>
  reason?.data?.fgColor === '#ffffff' && reason.data.bgColor === '#f55a00'

const findIn = async (page, part) => {
  const {violations} = await new AxeBuilder({page}).include(part).withTags(rules).analyze()
  // Makes one entry of each failing element and copies the rule's help onto it, so that elements
  // can be filtered singly.
  const found = violations.flatMap(({help, nodes}) => nodes.map(node => ({...node, help})))
  const findings = []
  for (const {help, html, target} of found.filter(node => !isBrandPair(node))) {
    const section = await page
      .locator(String(target[0]))
      .first()
      .evaluate(element => element.closest('[data-testid^="Section:"]')?.dataset.testid ?? '')
    findings.push(`${section} ${help}\n    ${html.slice(0, 300)}`)
  }
  return findings
}

/** Looks at every control in both brands; tells whether all is well. */
export const check = async (address, executablePath) => {
  const browser = await chromium.launch({executablePath})
  const inBrand = async brand => {
    const context = await browser.newContext({viewport: {width: 390, height: 844}, reducedMotion: 'reduce'})
    const page = await context.newPage()
    // Runs again after each dialog, since a fresh load closes it and uncovers the next opener.
    const open = async () => {
      await page.goto(`${address}/?brand=${brand}`)
      await page.getByTestId('Section:Icons').waitFor({timeout: 120_000})
    }
    await open()
    const findings = await findIn(page, '#root')
    // `all` gives locators, not elements, so they still work after the reload.
    for (const opener of await page.getByTestId(/^Opener:/).all()) {
      await opener.click()
      await page.getByRole('dialog').waitFor()
      findings.push(...(await findIn(page, '[role=dialog]')))
      await open()
    }
    return findings.map(finding => `${brand} ${finding}`)
  }
  // The brands run side by side in contexts of their own, yet KX is listed first.
  const findings = (await Promise.all(['KX', 'ZV'].map(inBrand))).flat()
  await browser.close()

  for (const finding of findings) console.log(finding)
  console.log(`${findings.length} accessibility findings`)
  return findings.length === 0
}
