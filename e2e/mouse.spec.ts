/*
 * Runs the app as a guest under desktop conditions, where input comes from a mouse and a keyboard,
 * and checks what differs from a phone: the room for the layout, dragging, the order of focus,
 * typed codes and a window that regains focus. The device settings hold for the whole file, and
 * `drag` supplies a gesture that a plain click does not cover.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, expectScreen, fill, openTab, press, shown, test} from './journey'

// A desktop computer: a mouse, a keyboard, no camera, and scroll bars that take up space.
test.use({
  isMobile: false,
  hasTouch: false,
  // Playwright hides scroll bars in a headless browser by default, and dropping that argument lets
  // them take up width again. The spread keeps the other launch options.
  launchOptions: ({launchOptions}, use) => use({...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars']}),
})

const drag = async (page: Page, row: Locator, distance: number) => {
  const {x, y, width, height} = (await row.boundingBox())!
  const from = {x: x + width / 2, y: y + height / 2}
  await page.mouse.move(from.x, from.y)
  await page.mouse.down()
  // Five steps give the page a series of move events instead of one jump, so the row can follow
  // the pointer.
  await page.mouse.move(from.x + distance, from.y, {steps: 5})
  await page.mouse.up()
}

test('scroll bars take no room from the screen', async ({page, launch}) => {
  await launch({as: 'guest'})
  await openTab(page, 'Shop')
  const tiles = shown(page, 'MainCategory:featured').getByRole('button')
  await expect(tiles.nth(4)).toBeVisible()
  const tops = await tiles.evaluateAll(all => all.map(tile => tile.getBoundingClientRect().top))
  // The fifth tile is known to be visible, so exactly four tiles at the height of the first mean
  // that the fifth has wrapped to the next row.
  expect(tops.filter(top => top === tops[0])).toHaveLength(4)
})

test('the mouse drags a row sideways, which presses nothing', async ({page, launch}) => {
  await launch({as: 'guest'})
  const shortcut = shown(page, 'hotButtonHomeComponent:TestId').getByRole('button', {name: 'Weekly Ad'})
  const {x} = (await shortcut.boundingBox())!
  await drag(page, shortcut, -100)
  expect((await shortcut.boundingBox())!.x).toBe(x - 100)
  // A click right after the drag must still count: whatever keeps the drag from pressing the
  // button may not outlast it.
  await shortcut.click()
  await expectScreen(page, 'AdsBooks')
  await press(page, 'KxAppHeader:BackIcon')
  await expectScreen(page, 'Home')
})

test('the keyboard passes over the banners beside the screen', async ({page, launch}) => {
  await launch({as: 'guest'})
  const carousel = shown(page, 'carousel')
  await carousel.getByRole('slider').focus()
  const reached: string[] = []
  for (let presses = 0; presses < 3; presses += 1) {
    await page.keyboard.press('Tab')
    // Focus inside the carousel counts 1 and focus elsewhere 0. One banner may take the first Tab;
    // the second must already leave the carousel.
    reached.push((await carousel.locator(':focus').count()) ? 'banner' : 'next')
  }
  expect(reached).toEqual(['banner', 'next', 'next'])
})

test('without a camera the scanner still takes a typed code', async ({page, launch}) => {
  await launch({as: 'guest'})
  await press(page, 'KXPlpSearchHeader:scan')
  await press(page, 'KXScanOptionComponent:EnterCodeButton')
  await fill(page, 'KXScanOptionComponent:EnterBarCodeInput', '2000101101017')
  await page.getByRole('button', {name: 'Submit'}).click()
  await expect(shown(page, 'ScanResult:productDetailTile')).toContainText('Cola')
})

test('a changed switch counts once the window comes to the front again', async ({page, launch, sandbox}) => {
  // The clock has to be in place before the app starts, so that the app's timers and dates follow
  // it.
  await page.clock.install()
  await launch({as: 'guest'})
  await expect(shown(page, 'Tab:Cart')).toBeVisible()
  sandbox.configure({IS_ECOMMERCE_ENABLED: 'false'})
  // The remote configuration is cached for ten seconds.
  await page.clock.fastForward(11_000)
  await page.evaluate(() => ['blur', 'focus'].map(name => window.dispatchEvent(new Event(name))))
  await expect(shown(page, 'Tab:MyAccount')).toBeVisible()
})
