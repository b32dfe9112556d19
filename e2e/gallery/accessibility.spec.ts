import {findBarriers} from '../accessibility'
import {expect, type Page, test} from './gallery'

/** What the rules find in a part of the page, each with the control's name. */
const findIn = async (page: Page, part: string) => {
  const findings: string[] = []
  for (const {help, html, target} of await findBarriers(page, part)) {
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
