import {useAppSelector} from '@/slices/hooks'
import {AVAILABLE} from '@/utils/constants/coupons'
import type {CouponListEntry} from '@/utils/couponStorage'

/** A list of clipped coupons loses those that are unclipped meanwhile; any other list stays as it is. */
export const useStillClipped = (entries: CouponListEntry[], holdsClippedOnly: boolean) => {
  // A text, so that the clips of other coupons don't render the caller.
  const unclippedIds = useAppSelector(({couponsReducer: {clipStates}}) =>
    holdsClippedOnly ? entries.flatMap(({id}) => (clipStates[id] === AVAILABLE ? [id] : [])).join() : '',
  )
  return unclippedIds ? entries.filter(({id}) => !unclippedIds.split(',').includes(String(id))) : entries
}
