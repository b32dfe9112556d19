import {useAppSelector} from '@/slices/hooks'
import {AVAILABLE} from '@/utils/constants/coupons'
import type {CouponListEntry} from '@/utils/couponStorage'

/** Removes coupons from a list of clipped ones as soon as they are unclipped. Other lists stay unchanged. */
export const useStillClipped = (entries: CouponListEntry[], holdsClippedOnly: boolean) => {
  // A string, so that the caller doesn't re-render when other coupons are clipped.
  const unclippedIds = useAppSelector(({couponsReducer: {clipStates}}) =>
    holdsClippedOnly
      ? entries.flatMap(({id}) => (clipStates[id]?.value === AVAILABLE ? [id] : [])).join()
      : '',
  )
  return unclippedIds ? entries.filter(({id}) => !unclippedIds.split(',').includes(String(id))) : entries
}
