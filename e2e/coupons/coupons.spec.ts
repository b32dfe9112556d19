/*
 * Follows coupons through clipping, unclipping, failures, product lists and scrolling, in a
 * browser against a sandbox server. Links move the app between screens without a restart, so state
 * left over from an earlier screen shows up. Several tests change the server's data or plan its
 * answers, and then check that the app's buttons and counts agree with it.
 */
import type {Page} from '@playwright/test'
import {productOf} from '@/test/fixtures'
import {expect, expectScreen, openTab, press, sendLink, shown, stored, test} from '../journey'
import {readBarcode} from '../readBarcode'
import {logIn} from '../signIn/signIn'
import {clippedTab} from './coupons'

const couponsPath = '/coupons-exp-svc/v2/coupons'
/**
 * Tiles share this id, so `buttonOf` first finds a tile by its description, steps up to the parent
 * with '..' and looks for the button there.
 */
const clipButton = 'CouponInfo: KXButtonTestID'

/** The clip button of the grid tile with this description. */
const buttonOf = (page: Page, description: string) =>
  page.getByRole('button', {name: description}).filter({visible: true}).locator('..').getByTestId(clipButton)

test('a guest signs in, clips, finds the coupon among the clipped, unclips and shows the barcode', async ({
  page,
  launch,
  context,
}) => {
  await launch({as: 'guest'})
  await openTab(page, 'Coupons')
  await press(page, 'CouponsCategories:AllCoupons')
  await page.getByRole('button', {name: 'Sign In to Clip Coupon'}).first().click()
  await expectScreen(page, 'Login')
  await logIn(page)
  // The link below must not be sent before the login is stored, or the coupons could open as for a
  // guest.
  await expect.poll(() => stored(page, 'userLoggedIn')).toBe(true)
  await expect(page.getByTestId('Screen:Login')).toHaveCount(0)

  await sendLink(page, 'kxshop://coupons')
  await expect(clippedTab(page)).toBeVisible()
  // `match` returns an array, which `Number` converts through its text: "Clipped (2)" gives ['2']
  // and then 2. Without digits, null becomes 0.
  const count = Number((await clippedTab(page).innerText()).match(/\d+/))

  await sendLink(page, 'kxshop://coupon/500118')
  await press(page, 'couponTile:clipCouponButton')
  await expect(shown(page, 'couponTile:UnclipCouponButton')).toHaveText('Unclip')

  await sendLink(page, 'kxshop://coupons/clipped')
  // Compared with the count read before, so the test doesn't depend on how many coupons the
  // account has clipped at the start.
  await expect(clippedTab(page)).toHaveText(`Clipped (${count + 1})`)
  await expect(shown(page, 'countTestID')).toHaveText(`${count + 1} Coupons`)
  await buttonOf(page, 'any Popperly popcorn').first().click()
  await press(page, 'Alert:Button-1')
  await expect(page.getByText('1 Coupon has been unclipped').last()).toBeAttached()
  await expect(clippedTab(page)).toHaveText(`Clipped (${count})`)
  await expect(buttonOf(page, 'any Popperly popcorn')).toHaveCount(0)

  // There is often no connection at the register.
  await context.route('**/*-exp-svc/**', route => route.abort())
  // With the services cut off, the count and the phone number behind the barcode can come only
  // from what the app already holds.
  await press(page, 'MyBarCode:RedeemCoupons')
  await expect(shown(page, 'DisplayBarcode:ClippedCoupons')).toHaveText(`${count} Coupons Clipped`)
  const {phoneNumber} = await stored(page, 'userProfile')
  // Polls because the barcode may not be drawn at the first reading.
  await expect.poll(() => readBarcode(page)).toBe(`4440${phoneNumber}5`)
  await press(page, 'MyBarCode:CrossButton')
  await expect(page.getByTestId('Barcode')).toHaveCount(0)
})

test('a product offers its coupon again after an unclip on the web site or in another tab, and a restart', async ({
  page,
  launch,
  sandbox,
}) => {
  const popcorn = shown(page, 'ProductTile:ContentContainer:KX10221').locator('..')
  // Without `exact`, a name also matches as part of a longer one: 'Clip Coupon' would find "Sign
  // In to Clip Coupon".
  const clipButtonOf = (name: string) => popcorn.getByRole('button', {name, exact: true})
  const openNuts = () => sendLink(page, 'kxshop://products/nuts')
  const goBack = () => page.getByRole('button', {name: /back/i}).filter({visible: true}).first().click()
  // Ends by going back, so the next `openNuts` enters the list again instead of staying on it.
  const clip = async () => {
    await clipButtonOf('Clip Coupon').click()
    await expect(clipButtonOf('Unclip')).toBeVisible()
    await goBack()
  }
  await launch({as: 'ann@example.com'})
  await openNuts()
  await clip()
  // Empties the clipped list on the server behind the app's back. The second `clip` works only if
  // the reopened list offers "Clip Coupon" again.
  sandbox.patch('users', {'ann@example.com': {clipped: []}})
  await openNuts()
  await clip()

  await sendLink(page, 'kxshop://coupons/clipped')
  await buttonOf(page, 'any Popperly popcorn').first().click()
  await press(page, 'Alert:Button-1')
  await expect(buttonOf(page, 'any Popperly popcorn')).toHaveCount(0)
  // After a reload the app starts from what it has stored, which must not bring the unclipped
  // coupon back as clipped.
  await page.reload()
  await openNuts()
  await expect(clipButtonOf('Clip Coupon')).toBeVisible()
})

for (const [what, answer, title] of [
  ['a coupon clipped elsewhere', {status: 409}, 'Coupon Already Clipped'],
  ['a withdrawn coupon', {status: 410}, 'Coupon Not Available'],
  ['a failing service', {status: 503}, 'Something Has Gone Wrong'],
] as const) {
  test(`the toast tells of ${what}, and the button works again`, async ({page, launch, sandbox}) => {
    await launch({as: 'ann@example.com'})
    await sendLink(page, 'kxshop://coupon/500118')
    // Planned once the coupon is open, and only for the PUT that clips it. The second press below
    // has to succeed, so the failure must not outlast the first one.
    sandbox.answer({method: 'PUT', path: `${couponsPath}/500118`, ...answer})
    await press(page, 'couponTile:clipCouponButton')
    const toast = page.getByRole('alert').filter({hasText: title})
    await expect(toast).toBeVisible()
    await toast.getByRole('button').click()
    await expect(toast).toHaveCount(0)

    await press(page, 'couponTile:clipCouponButton')
    await expect(shown(page, 'couponTile:UnclipCouponButton')).toBeVisible()
  })
}

test('a coupon’s products come to the last, though the store has none for most of its codes', async ({
  page,
  launch,
  sandbox,
}) => {
  const tileOf = (id: string) => shown(page, `ProductTile:ContentContainer:${id}`)
  // Seventy codes from '90' to '969' stand between the two products that the store has. The app
  // must go on past them to find the last one.
  const foreign = Array.from({length: 70}, (_, index) => `9${index}`)
  const qualifyingUpcs = [productOf('KX10221').upc, ...foreign, productOf('KX10222').upc]
  const path = `${couponsPath}/500118/upcs`
  // Without `times: 2`, a second request for the codes would get the sandbox's own list instead of
  // this one.
  sandbox.answer({method: 'GET', path, status: 200, body: {qualifyingUpcs}, times: 2})
  await launch({as: 'ann@example.com'})
  await sendLink(page, 'kxshop://coupon/500118')
  await page.getByRole('button', {name: 'Show All'}).first().click()
  await expect(tileOf('KX10221')).toBeVisible()
  await press(page, 'LoadMore:Button')
  await expect(tileOf('KX10222')).toBeVisible()
  await expect(page.getByTestId('LoadMore:Button')).toHaveCount(0)
})

test('a long list keeps its header in view, and its place while a coupon is looked at', async ({
  page,
  launch,
}) => {
  await launch({as: 'ann@example.com'})
  await openTab(page, 'Coupons')
  await press(page, 'CouponsCategories:AllCoupons')
  await expect(shown(page, clipButton)).toBeVisible()
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 4000)
  const list = shown(page, 'CouponCategoryList:Data')
  // Reads the position anew at each call, for the poll here and for the comparison after the
  // return.
  const scrolled = () => list.evaluate(({scrollTop}) => scrollTop)
  await expect.poll(scrolled).toBeGreaterThan(3000)
  await expect(shown(page, 'SortClick')).toBeInViewport()
  // So far down, a list that kept all its tiles in the page would have more buttons, so this
  // checks that only the tiles near the view are rendered.
  expect(await page.getByTestId(clipButton).count()).toBeLessThan(25)

  await sendLink(page, 'kxshop://coupon/500118')
  await expect(shown(page, 'couponTile:Container')).toBeVisible()
  await page.getByRole('button', {name: /back/i}).filter({visible: true}).first().click()
  await expectScreen(page, 'CouponCategoryListScreen')
  await expect(page.getByTestId('CouponCategoryList:Loader')).toHaveCount(0)
  // Read once and not polled: the place must already be restored when the screen is back and no
  // loader is left.
  expect(await scrolled()).toBeGreaterThan(3000)
})
