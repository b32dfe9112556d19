/*
 * Pays in the checkout by card and by PayPal, and checks that a failure or a cancellation leaves a
 * way to go on. Before each test the console log is emptied, the app is launched and the checkout
 * is opened. The card tests finish by searching requests, storage, console and page for the card
 * number, which may occur only in requests to the tokenisation path.
 */
import type {Page} from '@playwright/test'
import {gateway} from '@/sandbox/services/paymentGateway'
import {expect, expectScreen, fill, press, shown, test} from '../journey'
import type {Sandbox} from '../launch'
import {countOrders, openCheckout, placeOrder} from './checkout'
import {approvalPage, approvePayPal, cards, fillAddress, fillCard, openAddCard, startPayPal} from './payment'

const TOKENISATION = `/__vendor/payment-gateway${gateway.paymentsPath}`

let logged: string[]

test.beforeEach(async ({page, launch}) => {
  logged = []
  // Attached before `launch`, so that messages from the app's start are collected too.
  page.on('console', message => logged.push(message.text()))
  await launch({as: 'ann@example.com'})
  await openCheckout(page)
})

/** Expects the card's data neither in other requests (analytics included), nor in the storage, console or page. */
const expectNowhereElse = async (page: Page, sandbox: Sandbox, number: string) => {
  const places = {
    requests: JSON.stringify(sandbox.requests.filter(({path}) => path !== TOKENISATION)),
    storage: await page.evaluate(() =>
      JSON.stringify([{...localStorage}, {...sessionStorage}, document.cookie]),
    ),
    console: logged.join('\n'),
    page: await page.content(),
  }
  // The security code is searched for by its field name, because a few digits such as 123 could
  // occur elsewhere by chance.
  const secrets = [number, 'securityCode', gateway.secret]
  const leaks = Object.entries(places).filter(([, text]) => secrets.some(secret => text.includes(secret)))
  // Compares the names of the places only, so a failure reads like ['storage'] instead of printing
  // whole pages.
  expect(leaks.map(([place]) => place)).toEqual([])
}

test('a card typed with the keyboard, with a completed address, pays the order', async ({page, sandbox}) => {
  await openAddCard(page)
  await press(page, 'Address:Save')
  await expect(shown(page, 'Address:Sheet').getByText(/is required$/)).toHaveCount(11)
  await expect(shown(page, 'Card:NameOnCard')).toBeFocused()
  await expect(shown(page, 'Card:NameOnCard')).toBeInViewport()

  // Each Enter has to move on to the next field: name, number, expiry, code, first name, last
  // name, street. The 2 in "Ann2" must be dropped, as the request below carries "Ann".
  await page.keyboard.type(`Ann Miller\n${cards.amex}\n1249\n7391\nAnn2\nMiller\n45 map`)
  await press(page, 'Address:SearchSuggestion_a3')
  await expect(shown(page, 'Address:State')).toHaveText('Virginia')
  await press(page, 'Address:Save')
  // The suggestion has filled in the rest of the address, so the phone is the first field still
  // missing.
  await expect(shown(page, 'Address:Phone')).toBeFocused()
  // Eleven digits are typed, and the form must keep the first ten: 7575550100.
  await page.keyboard.type('75755501007')
  await press(page, 'Address:Save')

  await expect(page.getByText('Amex *0005')).toBeVisible()
  // The array has to match in length, so the two incomplete saves must not have sent anything.
  expect(sandbox.requests.filter(({path}) => path === TOKENISATION)).toMatchObject([
    {
      body: {
        paymentInformation: {card: {number: cards.amex, securityCode: '7391'}},
        orderInformation: {billTo: {firstName: 'Ann', postalCode: '23320-2210', phoneNumber: '7575550100'}},
      },
    },
  ])
  await placeOrder(page)
  await expectScreen(page, 'orderConfirmation')
  expect(countOrders(sandbox)).toBe(1)
  await expectNowhereElse(page, sandbox, cards.amex)
})

test('a gateway that is down and a declined card leave the form for another try', async ({page, sandbox}) => {
  await openAddCard(page)
  await fillCard(page, cards.declined)
  await fillAddress(page)
  // Fails one request only, so the second save reaches the gateway and gets the refusal.
  await page.route(`**${TOKENISATION}`, route => route.abort(), {times: 1})
  await press(page, 'Address:Save')
  await expect(page.getByText('Unable to validate payment details, please try again later.')).toBeVisible()

  await press(page, 'Address:Save')
  await expect(page.getByText('The card was declined by the bank.')).toBeVisible()

  // Only the number is replaced, so this save succeeds only if the form has kept the other fields.
  await fill(page, 'Card:CardNumber', cards.visa)
  await press(page, 'Address:Save')
  await expect(page.getByText('Visa *1111')).toBeVisible()
  await expectNowhereElse(page, sandbox, cards.declined)
})

test('PayPal is cancelled, swiped away, and then approved', async ({page, sandbox}) => {
  const message = page.getByText('Payment Information Needed')
  await startPayPal(page)
  await approvalPage(page).locator('#cancel').click()
  await expect(message).toBeVisible()
  await expect(shown(page, 'KXSubTotalItemButton:Button')).toBeDisabled()

  await startPayPal(page)
  await shown(page, 'PayPalComponent:Header').hover()
  const {x, y, height} = (await shown(page, 'PayPalComponent:Header').boundingBox())!
  await page.mouse.down()
  // Hovering has put the pointer on the header's centre, so this drags level to the left: with x
  // at 0 and a width of 390, from 195 to 20.
  await page.mouse.move(x + 20, y + height / 2, {steps: 5})
  await page.mouse.up()
  // The sheet has to be gone before `startPayPal` opens it again.
  await expect(page.getByTestId('PaymentOptionModal:Sheet')).toBeHidden()

  await startPayPal(page)
  await approvePayPal(page)
  await expect(message).toBeHidden()
  await placeOrder(page)
  await expectScreen(page, 'orderConfirmation')
  expect(countOrders(sandbox)).toBe(1)
})

test('a PayPal start for a lost cart leads back to the cart', async ({page, sandbox}) => {
  sandbox.answer({method: 'POST', path: '/payment-exp-svc/*', status: 404})
  await startPayPal(page)
  await expectScreen(page, 'Cart')
  await expect(shown(page, 'PdpCartScreen:RequestFailed')).toBeVisible()
})
