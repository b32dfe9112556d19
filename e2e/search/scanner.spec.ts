/*
 * Tests the scanner with a camera picture made on the spot: a code is drawn as a barcode,
 * photographed in a separate page and handed to the camera that the browser was launched with. The
 * picture has to be set before the scanner opens, so `holdUp` comes before `openScanner`. One test
 * goes on to drag the result sheet, and the last passes its code in directly, without a picture.
 */
import {readFileSync} from 'node:fs'
import type {Page} from '@playwright/test'
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer'
import {productOf} from '@/test/fixtures'
import {createCamera} from '../camera'
import {expect, expectScreen, press, shown, test} from '../journey'
import {paperCoupon, paperTowels, sheetTop, showCode, swipe, withCamera} from './steps'

const camera = createCamera('scanner')

/**
 * The encoder comes from the installed package, so drawing a code needs no download.
 */
const writer = new Uint8Array(readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm')))
prepareZXingModule({overrides: {wasmBinary: writer.buffer}})

/** Sets the image that the camera shows when it is next switched on, with the code inside the viewfinder. */
const holdUp = async (page: Page, text: string, format: 'EAN13' | 'QRCode') => {
  const {svg} = await writeBarcode(text, {format})
  // Both sizes are centred on the point 640, 384. For an EAN13 code that gives left 640 - 226 =
  // 414 and top 384 - 120 = 264.
  const [width, height] = format === 'EAN13' ? [452, 240] : [246, 246]
  // A page of its own, at scale 1 and without phone emulation, makes the screenshot exactly 1280
  // by 960 pixels whatever device the test imitates.
  const studio = await page
    .context()
    .browser()!
    .newPage({viewport: {width: 1280, height: 960}, isMobile: false, deviceScaleFactor: 1})
  const place = `left:${640 - width / 2}px;top:${384 - height / 2}px;width:${width}px;height:${height}px`
  await studio.setContent(
    `<img style="position:absolute;${place}" src="data:image/svg+xml,${encodeURIComponent(svg)}">`,
  )
  const picture = await studio.screenshot({type: 'jpeg', quality: 90})
  await studio.close()
  camera.show(picture)
}

const openScanner = async (page: Page) => {
  await expectScreen(page, 'Home')
  await press(page, 'KXPlpSearchHeader:scan')
  await expectScreen(page, 'ScanProductScreen')
}

test.use({
  permissions: ['camera'],
  launchOptions: ({launchOptions}, use) => use(camera.launchWith(launchOptions)),
})

test('the camera reads a product and a coupon', async ({page, launch}) => {
  const decoderLoads: string[] = []
  // Listening starts before launch, so the check below proves that the decoder is not fetched
  // while the app merely starts.
  page.on('request', request => request.url().endsWith('.wasm') && decoderLoads.push(request.url()))
  await holdUp(page, paperTowels, 'EAN13')
  await launch({as: 'ann@example.com'})
  expect(decoderLoads).toEqual([])

  await openScanner(page)
  await expect(shown(page, 'ScanResult:productDetailTile')).toContainText(productOf('KX10001').name)
  await press(page, 'KXScanUI:backPress')
  // No video element is left once the scanner is closed. The next picture counts only when the
  // camera is switched on again.
  await expect(page.locator('video')).toHaveCount(0)

  await holdUp(page, paperCoupon, 'QRCode')
  await openScanner(page)
  await expect(shown(page, 'ScanSheet:Panel')).toContainText('Save $1.00 on any Plumefold paper product')
  await expect(shown(page, 'ScanSheet:Panel')).toContainText('Qualifying Products')
})

test('a drag moves the sheet until it is open, then its content', async ({page, launch}) => {
  await holdUp(page, paperTowels, 'EAN13')
  await launch({as: 'guest'})
  await openScanner(page)
  // The lower content has to be there before the drags, or the open sheet would have nothing to
  // scroll.
  await expect(page.getByText('Customers Also Bought')).toBeAttached()
  const scrolled = () => shown(page, 'ScanSheet:Content').evaluate(content => content.scrollTop)
  await expect.poll(() => sheetTop(page)).toBe(484)

  await swipe(page, 600, 500)
  // A pull of 100 pixels takes the sheet from 484 to about 384. The range leaves room for the part
  // of the movement that only starts the drag.
  await expect.poll(() => sheetTop(page)).toBeLessThan(420)
  expect(await sheetTop(page)).toBeGreaterThan(370)

  await swipe(page, 500, 300)
  // Another 200 pixels would end near 184, but the sheet goes on to its open position at 76.
  await expect.poll(() => sheetTop(page)).toBe(76)
  await swipe(page, 150, 700)
  await expect.poll(() => sheetTop(page)).toBe(484)
  // The downward drag moved the sheet alone and left its content unscrolled.
  expect(await scrolled()).toBe(0)

  await swipe(page, 600, 150)
  await expect.poll(() => sheetTop(page)).toBe(76)
  await swipe(page, 600, 400)
  // At 76 the sheet can rise no further, so the same kind of drag now scrolls the content.
  await expect.poll(scrolled).toBeGreaterThan(100)
  expect(await sheetTop(page)).toBe(76)
  await expectScreen(page, 'ScanProductScreen')
})

test('a small phone shows the price of a scanned product', async ({page, launch}) => {
  await page.setViewportSize({width: 320, height: 568})
  await launch({as: 'guest', device: withCamera})
  await openScanner(page)
  await showCode(page, paperTowels)
  // A ratio of 1 demands that the whole price is in view, not just its edge.
  await expect(shown(page, 'ProductTile:SalePrice')).toBeInViewport({ratio: 1})
})
