import type {Page} from '@playwright/test'
import {expect, expectScreen, fill, openTab, press, shown} from '../journey'
import type {Sandbox} from '../launch'

/** Opens the cart tab and waits for its items. Ann's cart has two from the start. */
export const openCart = async (page: Page) => {
  await openTab(page, 'Cart')
  await expect(shown(page, 'CartProduct:List')).toBeVisible()
}

/** Expects the checkout screen, and waits until it has loaded the cart. */
export const expectCheckout = async (page: Page) => {
  await expectScreen(page, 'Checkout')
  await expect(shown(page, 'KXSubTotalItemButton:SubTotal')).toBeVisible()
  await expect(page.getByTestId('CheckoutComponent:Loader')).toBeHidden()
}

export const openCheckout = async (page: Page) => {
  await openCart(page)
  await press(page, 'KXButton:Checkout')
  await expectCheckout(page)
}

export const openPaymentOptions = (page: Page) =>
  shown(page, 'CheckoutComponent:PaymentHeader').getByTestId('CartCheckoutHeader:RightAction').click()

export const placeOrder = (page: Page) => press(page, 'KXSubTotalItemButton:Button')

/** The number of orders that the server has received in this test. */
export const countOrders = (sandbox: Sandbox) => sandbox.state.placedOrders.size

/** Ann's token for cart, orders and payments runs out. The next sign-in brings a valid one. */
export const expireToken = (sandbox: Sandbox) => {
  const email = 'ann@example.com'
  const generation = sandbox.state.accounts.byEmail(email)?.ecommGeneration ?? 0
  sandbox.patch('users', {[email]: {ecommGeneration: generation + 1}})
}

/** Signs in on the sheet that asks for the password. With the Enter key, because the sheet may still be sliding in. */
export const renewToken = async (page: Page) => {
  await fill(page, 'KXSecureTextInput:InputText', 'Kovex2026!')
  await shown(page, 'KXSecureTextInput:InputText').press('Enter')
}
