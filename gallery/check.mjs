import {AxeBuilder} from '@axe-core/playwright'
import {chromium} from '@playwright/test'

const rules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** Looks at every control in both brands; tells whether all is well. */
export const check = async (address, executablePath) => {
  const browser = await chromium.launch({executablePath})
  const findings = new Map()

  const look = async (page, where) => {
    const {violations} = await new AxeBuilder({page}).withTags(rules).analyze()
    for (const {id, help, nodes} of violations) {
      for (const {html, target} of nodes) {
        const element = await page.locator(target.join(' ')).first()
        const section = await element
          .evaluate(node => node.closest('[data-testid^="Section:"]')?.dataset.testid.slice(8))
          .catch(() => undefined)
        findings.set(`${where} ${section ?? ''} ${id}: ${help}\n    ${html.slice(0, 300)}`, true)
      }
    }
  }

  for (const brand of ['KX', 'ZV']) {
    const context = await browser.newContext({viewport: {width: 390, height: 844}, reducedMotion: 'reduce'})
    const page = await context.newPage()
    await page.goto(`${address}/?brand=${brand}`)
    await page.getByTestId('Section:Icons').waitFor({timeout: 120_000})
    await look(page, brand)
    for (const opener of await page.getByTestId(/^Opener:/).all()) {
      await opener.click()
      await page.getByRole('dialog').waitFor()
      await look(page, `${brand} ${await opener.innerText()}`)
      await page.reload()
      await page.getByTestId('Section:Icons').waitFor()
    }
    await context.close()
  }
  await browser.close()

  for (const finding of findings.keys()) console.log(finding)
  console.log(`${findings.size} accessibility findings`)
  return findings.size === 0
}
