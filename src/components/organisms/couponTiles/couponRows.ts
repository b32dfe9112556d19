import type {BannerAdRecord} from '@/types/bannerAd'
import type {CouponRecord} from '@/types/coupon'
import {type CouponListEntry, isBannerAd} from '@/utils/couponStorage'

/** `index` is the position of the row's first entry in the list, including ads. */
export type CouponRow = {id: string; index: number} & (
  | {kind: 'ad'; ad: BannerAdRecord}
  | {kind: 'single'; coupon: CouponRecord}
  | {kind: 'pair'; coupon: CouponRecord; second?: CouponRecord}
)

/** The rows of a coupon list: one coupon per row or, in the grid, two. An ad has its own row. */
export const couponRowsOf = (entries: readonly CouponListEntry[], isListView: boolean) => {
  const rows: CouponRow[] = []
  entries.forEach((entry, index) => {
    const last = rows.at(-1)
    if (isBannerAd(entry)) rows.push({kind: 'ad', id: entry.id, index, ad: entry})
    else if (last?.kind === 'pair' && !last.second) last.second = entry
    else
      rows.push({kind: isListView ? 'single' : 'pair', id: (entry as CouponRecord).id, index, coupon: entry})
  })
  return rows
}
