import type {Store} from '@reduxjs/toolkit'
import {couponStatesAnswered} from '@/slices/coupons'
import {membershipsAnswered} from '@/slices/favorite'
import type {StoreState} from '@/slices/reducers'
import type {CouponRecord} from '@/types/coupon'
import type {ProductRecord} from '@/types/product'
import {AVAILABLE, CLIPPED, EXPIRED, REDEEMED} from '@/utils/constants/coupons'

/** Many responses contain products and coupons, at any depth. */
const recordsIn = (value: unknown): object[] =>
  typeof value === 'object' && value !== null ? [value, ...Object.values(value).flatMap(recordsIn)] : []

const tellsLists = (record: object): record is Required<Pick<ProductRecord, 'id' | 'favorites'>> =>
  'id' in record && 'favorites' in record && Array.isArray(record.favorites)

const couponStates: unknown[] = [AVAILABLE, CLIPPED, EXPIRED, REDEEMED]
const tellsClip = (record: object): record is Required<Pick<CouponRecord, 'id' | 'state'>> =>
  'id' in record && 'state' in record && couponStates.includes(record.state)

/** Whether the app has changed the record, but not since `whenAsked`. */
const isSettled = (id: string, known: Record<string, unknown>, whenAsked: Record<string, unknown>) =>
  known[id] !== undefined && known[id] === whenAsked[id]

/**
 * A coupon may also be unclipped, and a product removed from a list, on the web site or another phone. So a loaded
 * record overrides the state kept from an earlier change, unless it was changed again after the record was requested.
 */
export const followAnswers = ({getState, dispatch}: Store<StoreState>) => {
  const readKnown = () => {
    const {favoriteReducer, couponsReducer} = getState()
    return {lists: favoriteReducer.confirmedLists, clips: couponsReducer.clipStates}
  }
  return () => {
    const whenAsked = readKnown()
    return (body: unknown) => {
      const {lists, clips} = readKnown()
      if (Object.keys(lists).length + Object.keys(clips).length === 0) return
      const records = recordsIn(body)
      const products = records.filter(tellsLists).filter(({id}) => isSettled(id, lists, whenAsked.lists))
      const coupons = records
        .filter(tellsClip)
        .filter(({id, state}) => isSettled(id, clips, whenAsked.clips) && clips[id] !== state)
      if (products.length > 0) dispatch(membershipsAnswered(products))
      if (coupons.length > 0) dispatch(couponStatesAnswered(coupons))
    }
  }
}
