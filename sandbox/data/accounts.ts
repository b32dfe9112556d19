/*
 * Builds the sandbox's shoppers for the date passed in, from which the dates of their coupons and
 * favorites are counted. Each starts as the full shopper in `account`, and the fields in `more`
 * then replace whole values, so lists aren't merged. Where `fresh` is used it comes first, which
 * lets Gus keep his own cart.
 */
import {daysFrom} from './clock'
import type {AccountData} from './types'

/**
 * The e-mail address and `ciamId` come from the first name alone, so first names must differ even
 * in lower case. Number 2 gives the cid "880002" and the phone number "7575550102"; the padding
 * keeps ten digits up to number 99.
 */
const account = (
  now: Date,
  firstName: string,
  lastName: string,
  number: number,
  more: Partial<AccountData> = {},
): AccountData => ({
  email: `${firstName.toLowerCase()}@example.com`,
  password: 'Kovex2026!',
  cid: String(880000 + number),
  ciamId: `ciam-${firstName.toLowerCase()}`,
  firstName,
  lastName,
  phoneNumber: `75755501${String(number).padStart(2, '0')}`,
  dob: '04/12/1988',
  zipcode: '23320',
  city: 'Chesapeake',
  state: 'VA',
  iamAssociateCode: '',
  emailOptin: true,
  smsOptin: true,
  smsOptinApp: true,
  smsOptInOrder: true,
  storeId: '21749',
  savings: {monthlySavings: 1250, savingsThisYear: 8400, lifetimeSavings: 15600},
  clipped: ['500101', '500111', '500119', '500128', '500132'],
  redeemed: [
    {couponId: '500103', redeemedDate: daysFrom(now, -9)},
    {couponId: '500150', redeemedDate: daysFrom(now, -2)},
    {couponId: '500151', redeemedDate: daysFrom(now, -16)},
    {couponId: '500152', redeemedDate: daysFrom(now, -24)},
    {couponId: '500153', redeemedDate: daysFrom(now, -31)},
  ],
  favoriteLists: [
    {
      name: 'Shopping List',
      items: ['KX10001', 'KX10003', 'KX10117', 'KX10131', 'KX10151', 'KX10218'].map((productId, index) => ({
        productId,
        addedOn: daysFrom(now, -5 - index),
      })),
    },
    {
      name: 'Mia’s Birthday',
      items: ['KX11001', 'KX11006', 'KX11008', 'KX10801'].map((productId, index) => ({
        productId,
        addedOn: daysFrom(now, -2 - index),
      })),
    },
    {name: 'Camping', items: []},
  ],
  cart: [
    {productId: 'KX10001', quantity: 2},
    {productId: 'KX10217', quantity: 1},
  ],
  ...more,
})

/**
 * The accounts that spread this share its arrays, and `open` in sandbox/accounts.ts passes the
 * cart's array on as it is. A change to one shopper's cart must therefore replace the array, not
 * push to it.
 */
const fresh = {clipped: [], redeemed: [], favoriteLists: [{name: 'Shopping List', items: []}], cart: []}

/** One product in stock, one with limited stock and one out of stock. */
const ofEveryStock = ['KX10005', 'KX10003', 'KX10004'].map(productId => ({productId, quantity: 1}))

/** The password of all accounts is "Kovex2026!". */
export const accounts = (now: Date): AccountData[] => [
  account(now, 'Ann', 'Miller', 1, {iamAssociateCode: '123123123'}),
  account(now, 'Bob', 'Carter', 2, {
    ...fresh,
    phoneNumber: '',
    smsOptin: false,
    smsOptinApp: false,
    smsOptInOrder: false,
  }),
  account(now, 'Cleo', 'Nguyen', 3, {...fresh, cid: '', withoutShopperToken: true}),
  account(now, 'Dan', 'Rivera', 4, {...fresh, withoutShopperToken: true}),
  account(now, 'Eve', 'Brooks', 5, {...fresh, withExpiredEcommToken: true}),
  account(now, 'Finn', 'Walsh', 6, {...fresh, withBareStore: true}),
  account(now, 'Gus', 'Harlow', 7, {...fresh, cart: ofEveryStock}),
]
