/*
 * Turns each row into one test per brand, which visits the screen and then checks it for errors,
 * overflow and accessibility. The checks are soft, so one run reports all problems of a screen.
 */
import {findBarriers} from '../accessibility'
import {expect} from '../journey'
import {brandsOf, findTooWide, rows, visit} from './tour'
import {test} from './warmBrowser'

for (const row of rows) {
  for (const brand of brandsOf(row)) {
    test(`${row.name} is whole (${brand})`, async ({page, sandbox}) => {
      // Listening starts before the visit, so errors during the launch count too.
      const errors: string[] = []
      page.on('pageerror', error => errors.push(error.message))
      page.on('console', message => {
        // The only sign that a row of a feed failed to render.
        if (message.text().startsWith('Rendering failed')) errors.push(message.text())
      })
      await visit(page, sandbox, row, brand)

      expect.soft(errors, 'errors in the page').toEqual([])
      expect.soft(await page.getByTestId('ErrorBoundary').count(), 'error boundaries').toBe(0)
      expect.soft(await findTooWide(page), 'wider than the window').toEqual([])
      // Classes and styles are removed before the cut to 200 characters, which leaves room for the
      // telling attributes.
      const barriers = (await findBarriers(page)).map(
        ({help, html, any}) =>
          `${help}: ${any[0]?.message ?? ''} ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`,
      )
      expect.soft(barriers, 'accessibility').toEqual([])
    })
  }
}
