import type {Store} from '@reduxjs/toolkit'
import {couponStatesAnswered} from '@/slices/coupons'
import {membershipsAnswered, type ProductMemberships} from '@/slices/favorite'
import type {CouponRecord} from '@/types/coupon'
import {AVAILABLE, CLIPPED, EXPIRED, REDEEMED} from '@/utils/constants/coupons'

/** Many responses contain products and coupons, at any depth. */
const recordsIn = (value: unknown, found: object[] = []) => {
  if (typeof value !== 'object' || value === null) return found
  found.push(value)
  for (const inner of Object.values(value)) recordsIn(inner, found)
  return found
}

const tellsLists = (record: object): record is ProductMemberships =>
  'id' in record && 'favorites' in record && Array.isArray(record.favorites)

const couponStates: unknown[] = [AVAILABLE, CLIPPED, EXPIRED, REDEEMED]
const tellsClip = (record: object): record is Required<Pick<CouponRecord, 'id' | 'state'>> =>
  'id' in record && 'state' in record && couponStates.includes(record.state)

/**
 * Keeps the clip state of every coupon and the lists of every product that a response contains, so that all screens
 * show the same, also after a change on the web site or another phone.
 */
export const followAnswers =
  ({dispatch}: Pick<Store, 'dispatch'>) =>
  (body: unknown, number: number) => {
    const records = recordsIn(body)
    const coupons = records.filter(tellsClip)
    const products = records.filter(tellsLists)
    if (coupons.length > 0) dispatch(couponStatesAnswered({coupons, number}))
    if (products.length > 0) dispatch(membershipsAnswered({products, number}))
  }
