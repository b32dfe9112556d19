import type {BannerAdRecord} from '@/types/bannerAd'
import type {CouponRecord} from '@/types/coupon'
import {type CouponListEntry, isBannerAd} from '@/utils/couponStorage'

/** `index` is the place of the row's first entry in the list, ads counted. */
export type CouponRow = {id: string; index: number} & (
  | {kind: 'ad'; ad: BannerAdRecord}
  | {kind: 'single'; coupon: CouponRecord}
  | {kind: 'pair'; coupon: CouponRecord; second?: CouponRecord}
)

/** What a list recycles: one coupon to a row or, in the grid, two. An ad has a row to itself. */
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
