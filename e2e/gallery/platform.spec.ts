/*
 * Checks the parts of the gallery that stand in for device features: alerts, a date field, pull to
 * refresh, a map, a web page and a picture. Each test opens the gallery, acts on one part and
 * reads the outcome from the page, often from a text element beside it.
 */
import {expect, type Page, test} from './gallery'

const platform = (page: Page, name: string) => page.getByTestId(`Platform:${name}`)

test('an alert asks and tells the answer', async ({page, open}) => {
  await open()
  await platform(page, 'Ask').click()
  await expect(page.getByRole('alertdialog', {name: 'Delete this list?'})).toBeVisible()
  await page.getByTestId('Alert:Button-1').click()
  await expect(platform(page, 'Answer')).toHaveText('Deleted')
})

test('a date field reports each typed day, also one that is too late', async ({page, open}) => {
  await open()
  await platform(page, 'DateField').fill('2001-02-28')
  await expect(platform(page, 'Date')).toHaveText('Wed Feb 28 2001')
  await platform(page, 'DateField').fill('2009-01-01')
  // Leaving the field must not undo or correct the day that was typed.
  await platform(page, 'DateField').blur()
  await expect(platform(page, 'Date')).toHaveText('Thu Jan 01 2009')
})

test('a list pulled down refreshes', async ({page, open}) => {
  await open()
  await platform(page, 'List').scrollIntoViewIfNeeded()
  // The box is relative to the viewport, as mouse positions are, so it is measured after the
  // scrolling. The pull then runs from 8 to 120 pixels below its top edge.
  const {x, y} = (await platform(page, 'Refreshes').boundingBox()) ?? {x: 0, y: 0}
  await page.mouse.move(x + 20, y + 8)
  await page.mouse.down()
  await page.mouse.move(x + 20, y + 120, {steps: 6})
  await page.mouse.up()
  await expect(platform(page, 'Refreshes')).toHaveText('Refreshed 1 times')
})

test('what comes from a server shows: a map, a web page, a picture behind a key', async ({page, open}) => {
  await open()
  await expect(page.locator('.leaflet-tile-loaded').first()).toBeAttached()
  await expect(platform(page, 'Map').locator('.leaflet-marker-icon')).toBeAttached()
  const webPage = platform(page, 'WebPage').locator('iframe').contentFrame()
  await expect(webPage.getByRole('heading', {level: 1})).toBeVisible()
  const picture = platform(page, 'Picture').getByRole('img', {name: 'Deals'})
  // An image element is visible even when its file fails to load. Its natural width stays 0 until
  // the picture has really arrived.
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0)
})
