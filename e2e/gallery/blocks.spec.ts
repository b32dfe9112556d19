/*
 * Exercises sheets, alerts, swipeable rows and a long grid on the gallery page, which is opened
 * afresh before each test. The gestures exist for a mouse and for a finger with the same
 * signature, so the drag tests run once with each. Both start at the middle of an element that has
 * come to rest and travel a distance in pixels.
 */
import type {Locator} from '@playwright/test'
import {expect, type Page, test} from './gallery'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const sheet = (page: Page, name: string) => page.getByRole('dialog', {name})

const centreOf = async (target: Locator) => {
  // A trial click presses nothing, but scrolls the target into view and waits until it stands
  // still and nothing covers it. Measured earlier, the box of a sheet that is still sliding in
  // would give a stale point.
  await target.click({trial: true})
  const box = (await target.boundingBox())!
  return {x: box.x + box.width / 2, y: box.y + box.height / 2}
}

const drags = {
  mouse: async (target: Locator, dx: number, dy: number) => {
    const {mouse} = target.page()
    const {x, y} = await centreOf(target)
    await mouse.move(x, y)
    await mouse.down()
    await mouse.move(x + dx, y + dy, {steps: 10})
    await mouse.up()
  },
  finger: async (target: Locator, dx: number, dy: number) => {
    const {x, y} = await centreOf(target)
    // Playwright's touchscreen can only tap, so the moves go through the DevTools protocol, which
    // only Chromium has.
    const browser = await target.page().context().newCDPSession(target.page())
    await browser.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x, y}]})
    for (let step = 1; step <= 10; step++) {
      const touchPoints = [{x: x + (dx * step) / 10, y: y + (dy * step) / 10}]
      await browser.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints})
    }
    await browser.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
  },
}

test.use({trace: 'off', hasTouch: true})
test.beforeEach(({open}) => open())

test('Escape closes only what lies on top, and the focus comes back', async ({page}) => {
  await button(page, 'Name a list').click()
  await page.getByLabel('List name').fill('Party')
  await button(page, 'Sheet above').click()
  await expect(sheet(page, 'Above')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('keeps what was typed')).toBeHidden()
  await button(page, 'Alert above').click()
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('Alert')).toBeHidden()
  // The sheet below must have survived both Escapes with its text before the next one may close
  // it.
  await page.getByLabel('List name').click()
  await expect(page.getByLabel('List name')).toHaveValue('Party')
  await page.keyboard.press('Escape')
  await expect(button(page, 'Name a list')).toBeFocused()
})

test('a sheet hands over to the next, which its backdrop closes', async ({page}) => {
  await button(page, 'Name a list').click()
  await button(page, 'Next sheet').click()
  await expect(sheet(page, 'Next')).toBeVisible()
  const backdrop = page.getByTestId('BottomSheet:Backdrop')
  // The second click of a double click on the button that opened it.
  await backdrop.click()
  await expect(sheet(page, 'Next')).toBeVisible()
  // A backdrop that ignores early clicks gives no sign of when it starts to listen, so click and
  // check repeat together.
  await expect(async () => {
    await backdrop.click({timeout: 500})
    await expect(page.getByTestId('BottomSheet')).toBeHidden({timeout: 500})
  }).toPass()
})

for (const [name, drag] of Object.entries(drags)) {
  test(`a long drag closes a sheet, a short one does not (${name})`, async ({page}) => {
    await button(page, 'Name a list').click()
    // This short drag has no check of its own: if it closed the sheet, the next drag would find no
    // title to grab.
    await drag(page.getByTestId('BottomSheet:Title'), 0, 30)
    await drag(page.getByTestId('BottomSheet:Title'), 0, 120)
    await expect(page.getByTestId('BottomSheet')).toBeHidden()
  })

  test(`a swipe uncovers the delete button and presses nothing (${name})`, async ({page}) => {
    const rows = page.getByTestId('Section:SwipeToDeleteRow')
    await drag(rows.getByRole('button', {name: /^Dish Soap/}), -90, 0)
    await button(page, 'Delete Dish Soap').click()
    await expect(rows.getByText('Dish Soap')).toBeHidden()
    // Shows that a plain click on a row does raise an alert, which the swipe must not do.
    await rows.getByText('Batteries').click()
    await expect(page.getByTestId('Alert:Title')).toHaveText('Batteries')
  })
}

test('a grid loads more at its end and keeps few rows mounted', async ({page}) => {
  const grid = page.getByTestId('Blocks:Grid')
  // The wheel scrolls whatever lies under the pointer.
  await grid.hover()
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(grid.getByText('Ad 200')).toBeVisible({timeout: 100})
  }).toPass({intervals: [0]})
  // Tiles that have scrolled far away must be unmounted again, or the count would grow with each
  // page loaded.
  expect(await grid.getByText(/^Tile/).count()).toBeLessThan(60)
})
