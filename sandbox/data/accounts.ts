import {daysFrom} from './clock'
import type {AccountData} from './types'

const account = (now: Date, name: string, number: number, more: Partial<AccountData> = {}): AccountData => ({
  email: `${name.toLowerCase()}@example.com`,
  password: 'Kovex2026!',
  cid: String(880000 + number),
  ciamId: `ciam-${name.toLowerCase()}`,
  firstName: name,
  lastName: 'Miller',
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
  clipped: ['500101'],
  redeemed: [{couponId: '500103', redeemedDate: daysFrom(now, -9)}],
  favoriteLists: [
    {name: 'Shopping List', items: [{productId: 'KX10001', addedOn: daysFrom(now, -5)}]},
    {name: 'Party', items: []},
  ],
  cart: [{productId: 'KX10001', quantity: 2}],
  ...more,
})

const fresh = {clipped: [], redeemed: [], favoriteLists: [{name: 'Shopping List', items: []}], cart: []}

/** Everybody's password is "Kovex2026!". */
export const accounts = (now: Date): AccountData[] => [
  account(now, 'Ann', 1, {iamAssociateCode: '123123123'}),
  account(now, 'Bob', 2, {...fresh, phoneNumber: ''}),
  account(now, 'Cleo', 3, {...fresh, cid: '', withoutShopperToken: true}),
  account(now, 'Dan', 4, {...fresh, withoutShopperToken: true}),
  account(now, 'Eve', 5, {...fresh, withExpiredEcommToken: true}),
  account(now, 'Finn', 6, {...fresh, withBareStore: true}),
]
