import {findBarriers} from '../accessibility'
import {expect, type Page, test} from './gallery'

/** The accessibility violations in a part of the page, each with the name of its gallery section. */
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

// A trace takes a snapshot of this large page at each step, which takes longer than the step itself.
test.use({trace: 'off', contextOptions: {reducedMotion: 'reduce'}})

for (const brand of ['KX', 'ZV'] as const) {
  test(`everybody can use every control (${brand})`, async ({page, open}) => {
    await open(brand)
    expect(await findIn(page, '#root')).toEqual([])
  })

  test(`everybody can use what covers the page (${brand})`, async ({page, open}) => {
    await open(brand)
    // Each check reads the whole page, so the sections without a modal are hidden to save time.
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
