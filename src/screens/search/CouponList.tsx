import type {ComponentProps} from 'react'
import {CouponRowView} from '../../components/organisms/couponTiles/CouponRowView'
import {type CouponRow, couponRowsOf} from '../../components/organisms/couponTiles/couponRows'
import {useCouponListReport} from '../../components/organisms/couponTiles/useCouponListReport'
import {PinningList} from '../../components/organisms/productList/PinningList'
import {CouponListType} from '../../localStorage/constants'
import type {CouponRecord} from '../../types/coupon'

type CouponListProps = Omit<ComponentProps<typeof PinningList<CouponRow>>, 'data' | 'renderItem'> & {
  coupons: CouponRecord[]
  isListView: boolean
}

/** The coupons of a search as rows or as a grid, below the same header and pinned bar as its products. */
export function CouponList({coupons, isListView, ...list}: CouponListProps) {
  useCouponListReport(coupons, isListView)
  return (
    <PinningList
      {...list}
      data={couponRowsOf(coupons, isListView)}
      getItemType={({kind}) => kind}
      renderItem={({item}) => <CouponRowView row={item} couponListType={CouponListType.SEARCH_COUPON_LIST} />}
    />
  )
}
