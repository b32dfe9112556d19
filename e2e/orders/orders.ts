/*
 * Holds the steps that order tests share, from a link to one order up to a whole purchase. The
 * steps that act on a page end by waiting for the screen they lead to, so a caller can go on at
 * once.
 */
import type {Page} from '@playwright/test'
import {expectCheckout, openCart, placeOrder} from '../checkout/checkout'
import {approvePayPal} from '../checkout/payment'
import {expectScreen, openTab, press} from '../journey'

export const orderLink = (orderId: string) => `https://www.kovex.example/orderHistory?orderId=${orderId}`

/** Orders the cart's items with PayPal, and ends on the confirmation screen. */
export const orderTheCart = async (page: Page) => {
  await openCart(page)
  await press(page, 'KXButton:PayPal')
  await approvePayPal(page)
  await expectCheckout(page)
  await placeOrder(page)
  await expectScreen(page, 'orderConfirmation')
}

export const openHistory = async (page: Page) => {
  await openTab(page, 'More')
  await press(page, 'MoreTopTabsOrderContainer:TestID')
  await expectScreen(page, 'OrderList')
}
