import {daysFrom} from './clock'
import {picture} from './picture'
import type {CouponData} from './types'

const coupon = (
  now: Date,
  number: number,
  cents: number,
  brand: string,
  days: number,
  more: Partial<CouponData> = {},
): CouponData => ({
  id: String(500100 + number),
  offer: `Save $${(cents / 100).toFixed(2)}`,
  offerValue: cents / 100,
  offerType: 'DOLLAR_OFF',
  brand,
  productName: `${brand} products`,
  description: `Save $${(cents / 100).toFixed(2)} on any ${brand} product`,
  couponDesc: `${brand} coupon`,
  imageUrl: picture('coupons/placeholder.svg'),
  startDate: daysFrom(now, -number),
  expirationDate: daysFrom(now, days),
  categories: ['household'],
  terms: 'One coupon per purchase. No cash back.',
  upcs: [],
  popularity: 100 - number,
  ...more,
})

export const coupons = (now: Date): CouponData[] => [
  coupon(now, 1, 100, 'Softleaf', 20, {upcs: ['049000000001', '049000000002']}),
  coupon(now, 2, 50, 'Brightwell', 3, {upcs: ['049000000003', '049000000004']}),
  coupon(now, 3, 75, 'Crispwood', 30, {offerGroup: 'IBOTTA', categories: ['food'], upcs: ['049000000005']}),
  coupon(now, 4, 200, 'Yardley', 12, {categories: ['featured'], canBeClipped: false}),
  coupon(now, 5, 500, 'Kovex', 25, {categories: ['STOREWIDE'], productName: 'Any purchase of $25'}),
  coupon(now, 6, 150, 'Softleaf', 15, {associateOnly: true}),
  coupon(now, 7, 100, 'Crispwood', -4, {categories: ['food']}),
]
