/*
 * Measures how long the app takes to start and to react to taps, and how much script a start
 * loads, and turns the medians into rows with a target. `measureTimes` repeats `runOnce`, which
 * opens three pages in turn: the empty one, a first run and a signed-in start, on which `walk` may
 * go on tapping. Times are judged as multiples of the empty page's time, so a slower machine
 * raises both sides.
 */
import type {Locator, Page} from '@playwright/test'
import {shown} from '@/e2e/journey'
import {listTile} from './lists'
import {
  type Bench,
  byId,
  median,
  openPhone,
  type Row,
  readStart,
  type Start,
  settle,
  sinceTap,
  withText,
} from './phone'

/** Taps made one after the other. Those without `content` aren't measured, they only lead to the next one. */
const taps: {name?: string; target: (page: Page) => Locator; content?: string}[] = [
  {name: 'tab', target: page => shown(page, 'Tab:Shop'), content: byId('MainCategory:featured')},
  {target: page => withText(page, 'Pets')},
  {name: 'category list', target: page => withText(page, 'Dogs'), content: listTile},
  {
    name: 'product page',
    target: page => page.locator(listTile).first(),
    content: byId('Pdp:AllSectionsList'),
  },
  {target: page => shown(page, 'Tab:Coupons')},
  {target: page => shown(page, 'CouponsCategories:AllCoupons')},
  {
    name: 'coupon',
    target: page =>
      shown(page, 'CouponCategoryList:Data')
        .getByTestId(/^Coupon(Info|GridTile): ImageTestID/)
        .first(),
    content: byId('couponTile:Container'),
  },
]

const walk = async (page: Page) => {
  const times: Record<string, number> = {}
  for (const {name, target, content} of taps) {
    await settle(page)
    await target(page).scrollIntoViewIfNeeded()
    // The array is evaluated in order, so `sinceTap` is called before the click is sent. For a tap
    // without `content` the first entry is undefined and just the click is awaited.
    const [time] = await Promise.all([content && sinceTap(page, content), target(page).click()])
    if (name && time) times[name] = time
  }
  return times
}

const startAt = async (bench: Bench, url: string, firstScreen: string) => {
  const {page, slowDown, close} = await openPhone(bench, byId(firstScreen))
  await slowDown()
  await page.goto(url, {waitUntil: 'commit'})
  const start = await readStart(page)
  await close()
  return start
}

/** Each run opens all pages, so that other load on the machine affects them equally. */
const runOnce = async (bench: Bench, withTaps: boolean) => {
  const empty = await startAt(bench, bench.emptyPageUrl, 'FirstScreen')
  const firstRun = await startAt(bench, bench.sandbox.url, 'OnBoarding')
  const {page, slowDown, launchSignedIn, close} = await openPhone(bench, byId('HomeBanner:OnBannerPress'))
  await slowDown()
  await launchSignedIn()
  const signedIn = await readStart(page)
  // A shopper looks at Home before the first tap.
  if (withTaps) await page.waitForTimeout(3000)
  const tapped = withTaps ? await walk(page) : {}
  await close()
  return {empty, firstRun, signedIn, tapped}
}

export const measureTimes = async (bench: Bench, withTaps: boolean): Promise<Row[]> => {
  // Warms up the server and the browser.
  await runOnce(bench, false)
  const runs: Awaited<ReturnType<typeof runOnce>>[] = []
  // The runs follow one another, as parallel ones would slow each other down. `bench.runs` must be
  // at least 1, because the rows below read `runs[0]`.
  while (runs.length < bench.runs) runs.push(await runOnce(bench, withTaps))

  // Takes the median of one figure at a time, so the kB and ms of a row pair may stem from
  // different runs.
  const of = (start: 'empty' | 'firstRun' | 'signedIn', figure: keyof Start) =>
    median(runs.map(run => run[start][figure]))
  const size = (what: string, kB: number, most: number) => ({
    what,
    measured: `${kB.toFixed(1)} kB`,
    target: `at most ${most} kB`,
    isReached: kB <= most,
  })
  // With an empty page of 400 ms and `most` 2, the limit is 800 ms: 900 ms is shown as "2.25 x
  // (900 ms)" and misses it.
  const time = (what: string, ms: number, most: number) => ({
    what,
    measured: `${(ms / of('empty', 'ms')).toFixed(2)} x (${ms.toFixed(0)} ms)`,
    target: `at most ${most.toFixed(1)} x the empty page`,
    isReached: ms <= most * of('empty', 'ms'),
  })
  // The tap rows take their names from the first run. Without taps `tapped` is empty, and these
  // rows are left out.
  return [
    {
      what: 'the empty page',
      measured: `${of('empty', 'kB').toFixed(1)} kB, ${of('empty', 'ms').toFixed(0)} ms`,
      target: '',
    },
    size('compressed script before the first-run screen', of('firstRun', 'kB'), 375),
    time('time to the first-run screen', of('firstRun', 'ms'), 2),
    size('signed in: script before Home’s first tile', of('signedIn', 'kB'), 520),
    time('signed in: time to Home’s first tile', of('signedIn', 'ms'), 3),
    ...Object.keys(runs[0].tapped).map(name =>
      time(`tap to content: ${name}`, median(runs.map(({tapped}) => tapped[name])), 0.5),
    ),
  ]
}
