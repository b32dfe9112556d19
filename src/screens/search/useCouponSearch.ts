import {useState} from 'react'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {isKXApp} from '@/config/brand'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import {isBannerAd} from '@/utils/couponStorage'
import {getInitialSort, getSortByValue} from '@/utils/sortOptions'

/** The coupons found for a term, in the chosen sort order. Zolvane has no coupon search. */
export const useCouponSearch = (keyword: string) => {
  const {entries, loading, hasEnded, failure, load} = useCouponList()
  const [sortLabel, setSortLabel] = useState(getInitialSort)
  const [isSorting, setIsSorting] = useState(false)
  // Without a term the server would return all coupons.
  const isSearched = isKXApp() && keyword.trim() !== ''
  const coupons = entries.filter((entry): entry is CouponRecord => !isBannerAd(entry))

  const fetchCoupons = (label: string) => {
    if (!isSearched) return
    setIsSorting(label !== sortLabel)
    setSortLabel(label)
    load({keyword, sortBy: getSortByValue(label), couponListType: CouponListType.SEARCH_COUPON_LIST})
  }

  return {
    coupons,
    sortLabel,
    failure,
    /** False while the same list reloads, so that it keeps its scroll position. */
    isWaiting: isSearched && (!hasEnded || (loading && (isSorting || coupons.length === 0))),
    reload: () => fetchCoupons(sortLabel),
    sortBy: fetchCoupons,
  }
}

export type CouponSearch = ReturnType<typeof useCouponSearch>
