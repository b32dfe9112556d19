import {useState} from 'react'
import {useCouponList} from '@/components/organisms/couponTiles/useCouponList'
import {isKXApp} from '@/config/brand'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'
import {isBannerAd} from '@/utils/couponStorage'
import {getInitialSort, getSortByValue} from '@/utils/sortOptions'

/** The coupons that a term finds, in the shopper's order. Zolvane searches none. */
export const useCouponSearch = (keyword: string) => {
  const {entries, loading, hasEnded, failure, load} = useCouponList()
  const [sortLabel, setSortLabel] = useState(getInitialSort)
  const [isSorting, setIsSorting] = useState(false)
  // Without a term the service would answer with all its coupons.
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
    /** A mere reload leaves the list in its place. */
    isWaiting: isSearched && (!hasEnded || (loading && (isSorting || coupons.length === 0))),
    reload: () => fetchCoupons(sortLabel),
    sortBy: fetchCoupons,
  }
}

export type CouponSearch = ReturnType<typeof useCouponSearch>
