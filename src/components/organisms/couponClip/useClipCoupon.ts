/*
 * Watches the id of the last confirmed clip and, when it changes, rewrites either the related or
 * the main coupon list. Just the id is selected; the rest is read from the store when the effect
 * runs, so other slice changes don't repeat the update.
 */
import {useEffect} from 'react'
import {useStore} from 'react-redux'
import {updateCoupons} from '@/slices/coupons'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {CLIP} from '@/utils/constants/coupons'
import {updateCouponState} from '@/utils/couponStorage'

/** Updates the lists in the coupons slice after a confirmed clip or unclip. */
export const useClipCoupon = () => {
  const store = useStore<StoreState>()
  const clippedId = useAppSelector(state => state.couponsReducer.couponClippedId)

  useEffect(() => {
    const slice = store.getState().couponsReducer
    if (!clippedId || slice.isSimilarCouponClipped) return
    const listName = slice.isRelatedCouponClipped ? 'relatedCoupons' : 'coupons'
    const place = slice[listName].findIndex(({id}) => String(id) === clippedId)
    const list = updateCouponState(slice[listName], slice.actionSuccessful, place)
    // A place of -1 means the coupon isn't in the list, so nothing is appended then, nor after an
    // unclip.
    const added = slice.actionSuccessful === CLIP && place >= 0 ? [list[place]] : []
    store.dispatch(updateCoupons({[listName]: list, clippedCoupons: [...slice.clippedCoupons, ...added]}))
  }, [store, clippedId])
}
