/*
 * Lists the tour's rows for the cart and the checkout, from a guest's cart to the question about
 * text updates. Special states come from changing the sandbox before the start, or from steps that
 * break off a payment or a login.
 */
import {openCart, openCheckout} from '@/e2e/checkout/checkout'
import {press} from '@/e2e/journey'
import type {TourRow} from '../row'

const config = {IS_ECOMMERCE_ENABLED: 'true', IS_PROMOTION_REDEMPTION_ENABLED: 'true'}
const ann = {as: 'ann@example.com', config}
/**
 * The constant assertion keeps Cart as a literal type. As a plain string it wouldn't fit the route
 * and tab names that a row accepts.
 */
const inCart = {screen: 'Cart', tab: 'Cart', config} as const

export const rows: TourRow[] = [
  {name: 'guest', ...inCart, as: 'guest', shows: 'AccountLoginSection:DontHaveAccountLink'},
  {name: 'empty', ...inCart, as: 'bob@example.com', shows: 'PlpNoItems:Title'},
  {name: 'lines', ...inCart, ...ann, shows: 'CartProduct:List', isLong: true},
  {name: 'counts', ...inCart, ...ann, press: ['pressCount:Touchable'], shows: 'setPopupCountList:TestID'},
  {name: 'promo-code', ...inCart, ...ann, press: ['KXPromoCode:Add'], shows: 'ApplyPromoCodeView:Sheet'},
  {
    name: 'out-of-stock',
    ...inCart,
    ...ann,
    prepare: sandbox => sandbox.patch('products', {KX10001: {stock: {21749: 'OUT_OF_STOCK'}}}),
    shows: 'KXOutOfStockBottomSheet:Sheet',
  },
  {
    name: 'payment-needed',
    screen: 'Cart',
    ...ann,
    prepare: sandbox =>
      sandbox.patch('products', {KX10001: {pickup: false, price: {listPrice: 16.5, salePrice: 12.25}}}),
    // Opens the payment and closes it again unfinished, which leaves the cart with its note that
    // payment is needed.
    steps: async page => {
      await openCart(page)
      await press(page, 'KXButton:PayPal')
      await press(page, 'PayPalComponent:Close')
    },
    shows: 'PdpCartScreen:PaymentNeeded',
  },
  {
    name: 'login-required',
    screen: 'Cart',
    ...ann,
    // Every POST to the payment service is refused with 401, so starting a payment asks for a new
    // login.
    prepare: sandbox => sandbox.answer({method: 'POST', path: '/payment-exp-svc/*', status: 401}),
    // Presses the login button without typing anything, which brings up the error.
    steps: async page => {
      await openCart(page)
      await press(page, 'KXButton:PayPal')
      await press(page, 'KXRefreshTokenLogin:LoginButton')
    },
    shows: 'KXRefreshTokenLogin:Error',
  },
  {name: 'checkout', screen: 'Checkout', ...ann, steps: openCheckout, isLong: true},
  {
    name: 'text-updates',
    screen: 'Checkout',
    ...ann,
    steps: async page => {
      await openCheckout(page)
      await press(page, 'KXSMSNotificationHeader:RightCTA')
    },
    shows: 'SmsUpdatesModal:TestID',
  },
]
