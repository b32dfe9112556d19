/*
 * Takes shoppers through a product's page: reviews, adding to the cart, coupons, stock by store
 * and the layout of a long name. The tests reach the page by a link or a push message, and steer
 * the sandbox by changing its products or delaying its answers. That way they can tell old data
 * from new and provoke requests that overlap. Steps inside `toPass` are repeated as a whole until
 * they succeed.
 */
import {expect, expectScreen, fill, openTab, press, sendLink, shown, test} from '../journey'
import {logIn} from '../signIn/signIn'
import {inChesapeake, shopFrom} from '../stores/stores'

const stickyBar = 'ProductCounterBottomStickyView:Container'
const sheet = 'PDPAddToCartModal:TestID'

test.use({actionTimeout: 15_000})

test('a shopper follows a link, reads the reviews and adds from the sticky bar', async ({
  page,
  launch,
  sandbox,
}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, 'kxshop://product/KX10002')
  // Raises the quantity to 2, which the sticky bar must send later although it was set elsewhere
  // on the page.
  await press(page, 'CountAction:AddButton')
  await expect(page.getByTestId(stickyBar)).toBeHidden()

  const count = shown(page, 'Reviews:Count')
  await press(page, 'NextPage:TestID')
  // Pages hold eight reviews, so the second runs from 9 to 16. The count staying in view shows
  // that the shopper is not left further down the page.
  await expect(count).toHaveText('9 - 16 of 22 reviews')
  await expect(count).toBeInViewport()

  await press(page, 'sortDropdownTestID')
  await page.getByText('Most Recent').click()
  await page.getByText('Show Results').click()
  // A new sort order starts over at the first page, from 1 to 8.
  await expect(count).toHaveText('1 - 8 of 22 reviews')

  const yes = page.getByTestId('KX:FEEDBACK_POSITIVE').first()
  // The votes are read from the label, so the test does not depend on the starting number: a label
  // with 5 must show 6 after the click.
  const votes = Number((await yes.innerText()).match(/\d+/)?.[0])
  await yes.click()
  await expect(yes).toHaveText(`( ${votes + 1} ) Yes`)

  await fill(page, 'ReviewSearchTestID', 'no such words')
  await expect(count).toHaveText('0 Reviews')
  await expect(shown(page, 'ReviewSearchTestID')).toBeInViewport()
  // The search narrows the list only; the overall rating still counts all 22 reviews.
  await expect(shown(page, 'OverallRating:TotalReviews')).toHaveText('22 reviews')

  // Half a second keeps the first request open while the second click of the double click lands.
  // Both methods are delayed, since an add can go out as either.
  sandbox.answer({method: 'POST', path: '/cart-exp-svc/v1/cart', delay: 500})
  sandbox.answer({method: 'PUT', path: '/cart-exp-svc/v1/cart/*', delay: 500})
  await shown(page, stickyBar).getByTestId('addToCart:Action').dblclick()
  await expect(shown(page, sheet)).toContainText('Added to Cart')
  const adds = sandbox.requests.filter(
    ({method, path}) => /POST|PUT/.test(method) && path.startsWith('/cart-exp-svc'),
  )
  // Matching against an array also checks its length, so a second request to the cart would fail
  // here.
  expect(adds.map(({body}) => body)).toMatchObject([{cart: {items: [{productId: 'KX10002', quantity: 2}]}}])

  await press(page, 'PDPAddToCartModalAddToCartBtn:TestID')
  await expectScreen(page, 'Cart')
})

test('a guest signs in from the page and can add at once', async ({page, launch}) => {
  await launch({as: 'guest'})
  await sendLink(page, 'kxshop://product/KX10002')
  await press(page, 'addToCart:Action')
  await press(page, 'PDPAddToCartModalLoginBtn:TestID')
  await logIn(page)
  await expectScreen(page, 'ProductDetail')
  // The sheet that asked the guest to sign in must be gone, or it would cover the button pressed
  // next.
  await expect(page.getByTestId(sheet)).toBeHidden()
  await press(page, 'addToCart:Action')
  await expect(shown(page, sheet)).toContainText('Added to Cart')
})

test('a pushed link leads to the coupons, and a pull reads the product again', async ({
  page,
  launch,
  sandbox,
}) => {
  await launch({as: 'ann@example.com'})
  // Waits until the app has asked for push messages, since one sent earlier might find no
  // receiver.
  await expect.poll(() => sandbox.requests.some(({path}) => path === '/__vendor/push/start')).toBe(true)
  sandbox.push({type: 'link', link: 'kxshop://product/KX10217?scrollToDestination=4'})
  await shown(page, 'Pdp:AllSectionsList').waitFor({timeout: 30_000})
  await expect(page.getByText('Available Coupons')).toBeInViewport()
  await expect(shown(page, stickyBar)).toBeVisible()

  // The name changes after the page has loaded, so only a fresh read of the product can show it.
  sandbox.patch('products', {KX10217: {name: 'Under a New Name'}})
  // Pull to refresh works only at the very top, and smooth scrolling or a late banner can still move the page.
  await expect(async () => {
    await shown(page, 'Pdp:AllSectionsList').evaluate(list => list.scroll({top: 0}))
    // The sticky bar hides near the top, so its absence confirms that the scroll has arrived
    // before the pull begins.
    await expect(page.getByTestId(stickyBar)).toBeHidden({timeout: 2000})
    const title = await shown(page, 'ProductTile:Title').boundingBox()
    await page.mouse.move(40, title!.y)
    await page.mouse.down()
    await page.mouse.move(40, title!.y + 120, {steps: 6})
    await page.mouse.up()
    await expect(shown(page, 'ProductTile:Title')).toHaveText('Under a New Name', {timeout: 3000})
  }).toPass()
})

test('another store’s stock shows after a change of store, even if the old one’s response is late', async ({
  page,
  launch,
  sandbox,
}) => {
  // The two stores differ in stock, so the status text tells whose answer is on the screen.
  sandbox.patch('products', {KX10217: {stock: {21749: 'OUT_OF_STOCK', 21750: 'IN_STOCK'}}})
  await launch({as: 'guest', device: inChesapeake})
  await sendLink(page, 'kxshop://product/KX10217')
  const status = shown(page, 'BopisFulfilmentContainer:StockStatusText')
  await expect(status).toHaveText('Out of Stock')
  await openTab(page, 'Shop')
  // The old store's answer is held for thirty seconds. The delay is set while another tab is open,
  // after the first status has been read and before the product comes back to the front.
  sandbox.answer({method: 'GET', path: '/product-exp-svc/v1/products/KX10217', delay: 30_000})
  await openTab(page, 'Home')
  await press(page, 'BopisFulfilmentContainer:CheckNearbyStores')
  await shopFrom(page, 'Norfolk')
  // The status must follow the new store without waiting for the delayed answer.
  await expect(status).toHaveText('In Stock')
  await expect(shown(page, 'addToCart:Action')).toBeVisible()

  await shown(page, 'CouponBottomStickyView:Container').getByRole('button', {name: 'View Coupons'}).click()
  await expect(shown(page, 'weeklyDealsHeader:titleTestID')).toBeInViewport()
  await expect(shown(page, stickyBar)).toBeVisible()
})

test('the rating stays beside a long name, which is whole also on a small phone', async ({page, launch}) => {
  await launch({as: 'guest'})
  await sendLink(page, 'kxshop://product/KX10307')
  const placeOf = async (testId: string) => (await shown(page, testId).boundingBox())!
  for (const width of [390, 320]) {
    await page.setViewportSize({width, height: 844})
    // Layout settles some time after the resize, so all measurements are taken again on each
    // attempt.
    await expect(async () => {
      const title = await placeOf('ProductTile:Title')
      const rating = await placeOf('ProductTile:Rating')
      // At least 8 pixels must separate the name from the rating, and the rating must end 20
      // pixels before the edge: at a width of 320, no further than 300.
      expect(rating.x).toBeGreaterThanOrEqual(title.x + title.width + 8)
      expect(rating.x + rating.width).toBeLessThanOrEqual(width - 20)
      // Text taller than its box is cut off, which the visible text alone would not reveal.
      const isCut = await shown(page, 'ProductTile:Title').evaluate(
        text => text.scrollHeight > text.clientHeight,
      )
      expect(isCut).toBe(false)
    }).toPass()
  }
})
