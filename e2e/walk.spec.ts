/*
 * Walks one shopper through the app in a single browser page, from the first login over a coupon,
 * a product, payment and pickup to signing out, and then logs in a second shopper. The steps share
 * the page and the sandbox and run in order. Each starts from the screen and the data that the one
 * before left, so none can run alone or change places. Errors from the page are gathered all the
 * while and must add up to none at the end.
 */
import {ann, productOf} from '@/test/fixtures'
import {expectCheckout, placeOrder} from './checkout/checkout'
import {addCard} from './checkout/payment'
import {clippedTab} from './coupons/coupons'
import {expect, expectScreen, openTab, press, shown, test} from './journey'
import {openHistory} from './orders/orders'
import {readBarcode} from './readBarcode'
import {searchFor, searchInput} from './search/steps'
import {logIn, skipStores} from './signIn/signIn'

/**
 * The first order placed here has to get this number. The pickup step uses it as a key into the
 * sandbox, and the last check as a text that must be gone.
 */
const orderId = 'KX950001'

// Each action, such as a click, may wait up to 20 seconds. Assertions keep a timeout of their own.
test.use({actionTimeout: 20_000})

test('the README’s walk to a placed order, and the next shopper finds nothing of it', async ({
  page,
  sandbox,
}) => {
  // Triples the test's timeout, which all the steps share.
  test.slow()
  const complaints: string[] = []
  // Both listeners are set before `goto`, so that errors during the first load count too.
  page.on('pageerror', error => complaints.push(error.message))
  page.on('console', message => {
    if (message.type() === 'error') complaints.push(message.text())
  })

  await test.step('log in on a first run', async () => {
    // Not `launch`, which prevents the savings card.
    await page.goto(sandbox.url)
    await press(page, 'Onboarding:LoginBtn')
    await logIn(page)
    await press(page, 'Biometric:NotNowLink')
    await press(page, 'WelcomeScreen:StartSavingButton')
    await press(page, 'EnableMyLocation:HandleShareMyLocation')
    await skipStores(page)
    await press(page, 'EnableNotification:NotNow')
  })

  await test.step('clip a coupon and show the barcode', async () => {
    await press(page, 'savingsMilestoneModalHeader:OpenCouponButton')
    // Checking the 5 first makes the 6 after the click prove that this click added one coupon.
    await expect(clippedTab(page)).toHaveText('Clipped (5)')
    await shown(page, 'Screen:coupons').getByRole('button', {name: 'Clip Coupon'}).first().click()
    await expect(clippedTab(page)).toHaveText('Clipped (6)')
    await press(page, 'MyBarCode:RedeemCoupons')
    await expect(shown(page, 'DisplayBarcode:BarcodeImage')).toBeVisible()
    await press(page, 'MyBarCode:CrossButton')
  })

  await test.step('find a product and add it', async () => {
    await openTab(page, 'Home')
    await expectScreen(page, 'Home')
    await press(page, searchInput)
    await searchFor(page, 'cola')
    await shown(page, 'Screen:PlpSearchResultScreen').getByText(productOf('KX10101').name).click()
    await page.getByTestId('addToCart:Action').first().click()
    await page.getByRole('button', {name: 'View Cart'}).click()
    await expect(shown(page, 'Screen:Cart')).toContainText(productOf('KX10101').name)
  })

  await test.step('pay', async () => {
    await press(page, 'KXButton:Checkout')
    await expectCheckout(page)
    await addCard(page)
    await placeOrder(page)
    await expect(shown(page, 'KXOrderConfirmation:OrderId')).toHaveText(`Order #${orderId}`)
  })

  await test.step('pick the order up two minutes later', async () => {
    // Sets the order's time back by 2 * 60,000 ms, two minutes, instead of waiting that long. It
    // comes before the history opens, so that the screen finds the older order.
    sandbox.state.placedOrders.set(orderId, Date.now() - 2 * 60_000)
    await openHistory(page)
    await page.getByTestId('OrderTile:Container').filter({hasText: orderId}).click()
    await press(page, 'OrderStatusHeader:PickupButton')
    await expect.poll(() => readBarcode(page)).toBe(sandbox.state.orders.get(orderId)?.receiptNumber)
    await press(page, 'BarcodeBottomSheet:Close')
  })

  await test.step('sign out, and in as somebody else', async () => {
    await openTab(page, 'More')
    await press(page, 'MoreTopTabsProfileContainer:TestID')
    await press(page, 'ProfileView:SignOutButtonTestId')
    await press(page, 'Onboarding:LoginBtn')
    // Spreads `ann` so that the login changes in nothing but the email.
    await logIn(page, {...ann, email: 'bob@example.com'})
    await expect(page.getByText('Hi Bob')).toBeVisible()

    // Opens the cart, the coupons and the account for Bob before the search for Ann's traces,
    // since a missing text proves little about a screen that was never drawn.
    await openTab(page, 'Cart')
    await expect(shown(page, 'PlpNoItems:Title')).toBeVisible()
    await openTab(page, 'Coupons')
    await expect(shown(page, 'CompleteProfileGuestButtonTestId')).toBeVisible()
    await openTab(page, 'More')
    await expect(shown(page, 'AccountSettings:UserInfo')).toHaveText('Hello, Bob')
    // Includes the hidden screens.
    await expect(page.getByText(new RegExp(`\\bAnn\\b|${orderId}|Visa|Clipped \\(6\\)`))).toHaveCount(0)
  })

  // Comparing the list itself, not its length, makes a failure print the messages.
  expect(complaints).toEqual([])
})
