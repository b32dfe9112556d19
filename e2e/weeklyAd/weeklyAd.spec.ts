/*
 * Tests the weekly ad: the way through the landing and the viewer to a product, zooming and
 * panning by mouse and by touch, and the reports that a banner sends. The helpers at the top find
 * the viewer and measure it. The tests judge gestures by these measurements: the scroll offset,
 * the viewer's width against the window's and the place of a product's area on its page. Results
 * that take a moment to settle are polled. Each test launches the app for itself.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, expectScreen, press, sendLink, shown, test} from '../journey'

const knob = 'ScrollCircleTouchableOpacityWrapperTestID'
/**
 * Height of one ad page in the unzoomed list, so page n starts at (n - 1) * 340. Page 3, for
 * instance, starts at 680.
 */
const pageHeight = 340
const firstArea = 'AdsAndBookLookBook:Area_700111'

/**
 * `exact` keeps a longer name that contains this one from matching. If several visible buttons
 * share the name, the last in document order is taken.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last()
const viewer = (page: Page) => shown(page, 'RenderListForIOSTestID')
const adPage = (page: Page, number: number) => viewer(page).getByAltText(`Ad page ${number}`)
/**
 * The element must be visible, because `boundingBox` gives null for one that isn't, and `!` checks
 * nothing at run time.
 */
const boxOf = async (element: Locator) => (await element.boundingBox())!
const scrollOffset = (page: Page) => viewer(page).evaluate(list => list.scrollTop)
/**
 * In a window 390 wide, a viewer 780 wide means a zoom of 2.
 */
const zoomOf = async (page: Page) => (await boxOf(viewer(page))).width / page.viewportSize()!.width

const openLanding = async (page: Page) => {
  await sendLink(page, 'kxshop://flyers')
  await expectScreen(page, 'AdsBooks')
  await button(page, 'Weekly Ad').click()
}

const openViewer = async (page: Page) => {
  await openLanding(page)
  await press(page, 'AdsAndBooksCarousel: PageTestId_PageNo_1')
  await expect(adPage(page, 1)).toBeVisible()
}

/** The position and width of the first product's area on its page, in percent of the page's width. */
const areaOnPage = async (page: Page) => {
  const [area, sheet] = [await boxOf(shown(page, firstArea)), await boxOf(adPage(page, 1))]
  // Dividing by the page's own width takes the zoom out: an area 39 wide on a page 390 wide gives
  // 10, and so does 78 on 780. Tests can therefore compare the result before and after a zoom.
  // Rounding to whole percents absorbs small differences.
  return [area.x - sheet.x, area.y - sheet.y, area.width].map(length =>
    Math.round((100 * length) / sheet.width),
  )
}

test('from the list over the landing into the viewer, to the PDF and to a product', async ({
  page,
  launch,
  sandbox,
}) => {
  await launch({as: 'ann@example.com'})
  await openLanding(page)
  await page.getByTestId('AdsAndBooksLanding:TopCategory').nth(1).click()
  await expect(page.getByTestId('AdsAndBooksLanding:TopCategory').nth(1)).toHaveAccessibleName(/selected$/)
  // The expected product and page number come from the sandbox's data, so the test holds no copy
  // of them.
  const secondCategory = sandbox.state.publications.get('7001')!.categories[1].pages[0]
  await expect(
    shown(page, `WeeklyAdsProductInfo: ProductTestID_${secondCategory.products[0].id}`),
  ).toBeVisible()

  const tile = shown(page, `AdsAndBooksCarousel: PageTestId_PageNo_${secondCategory.pageNo}`)
  // The whole tile must be in view, so choosing the category has to bring its first page into
  // sight without a scroll by the test.
  await expect(tile).toBeInViewport({ratio: 1})
  await tile.click()
  await expect.poll(() => scrollOffset(page)).toBe((secondCategory.pageNo - 1) * pageHeight)

  await press(page, knob)
  await press(page, 'flatlistItem-0')
  await expect.poll(() => scrollOffset(page)).toBe(0)

  // The wait starts before the click, because a download that began earlier would be missed.
  const download = page.waitForEvent('download')
  await button(page, 'Share Ad').click()
  expect((await download).suggestedFilename()).toBe('Weekly Ad.pdf')

  await press(page, firstArea)
  await press(page, 'FullViewProductInfo: ProductTestID_700111')
  await expectScreen(page, 'ProductDetail')
})

test('a mouse zooms, pans and drags the knob', async ({page, launch}) => {
  await launch({as: 'guest'})
  await openViewer(page)
  const unzoomed = await areaOnPage(page)
  // Moves in 10 steps, so that the app gets a run of mouse moves instead of one jump.
  const drag = async (x: number, y: number, right: number, down: number) => {
    await page.mouse.move(x, y)
    await page.mouse.down()
    await page.mouse.move(x + right, y + down, {steps: 10})
    await page.mouse.up()
  }

  await page.mouse.dblclick(120, 400)
  await expect.poll(() => zoomOf(page)).toBe(2)
  expect(await areaOnPage(page)).toEqual(unzoomed)
  await drag(60, 400, 300, 0)
  // If the zoom holds the clicked point, the left edge goes from 0 to -120, and a free drag of 300
  // would take it to 180. The expected 20 shows that the pan has a limit.
  await expect.poll(async () => (await boxOf(viewer(page))).x).toBe(20)

  for (const zoom of [4, 1]) {
    await expect(async () => {
      // Double clicks lead from 2 to 4 and then back to 1. `toPass` repeats a click that had no
      // effect, and this check keeps a retry from clicking past a zoom that is already right.
      if ((await zoomOf(page)) !== zoom) await page.mouse.dblclick(120, 400)
      await expect.poll(() => zoomOf(page), {timeout: 2000}).toBe(zoom)
    }).toPass()
  }
  await expect(page.getByTestId('FullAdViewComponent:Modal')).toBeHidden()

  // The second drag goes on where the first one ended.
  const offsets: number[] = []
  for (const _ of [1, 2]) {
    // The knob has moved after the first drag, so its place is measured anew each time.
    const {x, y} = await boxOf(shown(page, knob))
    await drag(x + 20, y + 20, 0, 100)
    offsets.push(await scrollOffset(page))
  }
  expect(offsets[0]).toBeGreaterThan(pageHeight)
  // `toBeCloseTo(2, 1)` allows a difference below 0.05. Offsets of 1000 and 2040 pass, 1000 and
  // 2100 don't. A second drag that began from the top again would give about 1.
  expect(offsets[1] / offsets[0]).toBeCloseTo(2, 1)
  await expect(shown(page, 'flatlistItem-0')).toBeVisible()
})

test.describe('by touch', () => {
  // Holds for this group alone. The `tap` calls need a context with touch.
  test.use({hasTouch: true})

  test('a pinch zooms about the fingers, a swipe scrolls and a tap opens the product', async ({
    page,
    launch,
  }) => {
    await launch({as: 'guest'})
    await openViewer(page)
    const unzoomed = await areaOnPage(page)
    // Playwright's touchscreen offers just a tap, so pinches and swipes go through the DevTools
    // protocol, which ties this test to Chromium.
    const browser = await page.context().newCDPSession(page)
    // Sends a touchStart for step 0, a touchMove for each of the steps 1 to 20 and a touchEnd with
    // no fingers left. `fingersAt` gives the places of all the fingers at a step.
    const touch = async (fingersAt: (step: number) => {x: number; y: number}[]) => {
      for (let step = 0; step <= 20; step++) {
        const type = step === 0 ? 'touchStart' : 'touchMove'
        await browser.send('Input.dispatchTouchEvent', {type, touchPoints: fingersAt(step)})
      }
      await browser.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
    }
    const area = await boxOf(shown(page, firstArea))
    const [x, y] = [area.x + area.width / 2, area.y + area.height / 2]

    // Two fingers start 30 pixels above and below the area's middle and end 90 away from it. Their
    // gap grows from 60 to 180, three times as wide, while the check asks for a zoom above 1.4.
    await touch(step => [-1, 1].map(side => ({x, y: y + side * (30 + 3 * step)})))
    await expect.poll(() => zoomOf(page)).toBeGreaterThan(1.4)
    expect(await areaOnPage(page)).toEqual(unzoomed)
    const zoomed = await boxOf(shown(page, firstArea))
    // The area's middle may move by less than 12 pixels in a straight line: 6 across and 8 down
    // make 10 and pass.
    expect(Math.hypot(zoomed.x + zoomed.width / 2 - x, zoomed.y + zoomed.height / 2 - y)).toBeLessThan(12)

    await expect(async () => {
      await page.touchscreen.tap(x, y)
      await expect(shown(page, 'FullViewProductInfo: ProductTestID_700111')).toBeVisible({timeout: 2000})
    }).toPass()
    await button(page, 'Close Button').tap()
    // The closed sheet's modal still catches touches for a moment.
    await expect(page.getByRole('dialog')).toHaveCount(0)

    const {x: left} = await boxOf(viewer(page))
    // The finger goes 100 pixels to the left, and in the next swipe 400 up, from 650 to 250. The
    // checks ask for just over 50 and 80, which leaves room for a pan that starts late.
    await touch(step => [{x: 300 - 5 * step, y: 500}])
    await expect.poll(async () => (await boxOf(viewer(page))).x).toBeLessThan(left - 50)
    const offset = await scrollOffset(page)
    await touch(step => [{x: 200, y: 650 - 20 * step}])
    await expect.poll(() => scrollOffset(page)).toBeGreaterThan(offset + 80)
  })
})

test('a banner counts once a visit and only in full view, and every click counts', async ({
  page,
  launch,
  sandbox,
}) => {
  // Reads the sandbox's requests anew at each call, so `expect.poll` can take the function itself.
  const reports = () =>
    sandbox.requests
      .filter(({path}) => path.endsWith('/site-4/interactions'))
      .map(({body}) => (body as {eventType: string}).eventType)
  const banner = shown(page, 'BannerAdClickTestID')
  // The app checks ten times a second whether the banner is visible.
  const someLooks = () => page.evaluate(() => new Promise(resolve => setTimeout(resolve, 400)))
  await launch({as: 'ann@example.com'})
  // In a window this low the banner doesn't fit in full, so nothing may be reported. At a height
  // of 400 it does, and the first impression comes.
  await page.setViewportSize({width: 390, height: 245})
  await sendLink(page, 'kxshop://flyers')
  await expectScreen(page, 'AdsBooks')
  // Waits until the banner is in the page. Without it, an empty list of reports would prove
  // nothing.
  await expect(
    shown(page, 'AdaAndBooksComponent: component').getByTestId('BannerAdClickTestID'),
  ).toBeAttached()
  await someLooks()
  expect(reports()).toEqual([])

  await page.setViewportSize({width: 390, height: 400})
  await expect.poll(reports).toEqual(['impression'])
  // Scrolls the banner away and back. A second impression would show up as an extra entry in the
  // comparison after the click.
  for (const top of [1000, 0]) {
    await shown(page, 'AdaAndBooksComponent: component').evaluate((body, y) => {
      body.scrollTop = y
    }, top)
    await someLooks()
  }
  await banner.click()
  await expect.poll(reports).toEqual(['impression', 'click'])
})
