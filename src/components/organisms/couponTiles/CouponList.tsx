import {getLocalizedString} from '../../../localization/localization'
import type {CouponRecord} from '../../../types/coupon'
import {RecycledList, type RecycledListProps} from '../../lists/RecycledList'
import {CouponRowView} from './CouponRowView'
import {type CouponRow, couponRowsOf} from './couponRows'
import {useCouponListReport} from './useCouponListReport'

type CouponListProps = Omit<RecycledListProps<CouponRow>, 'data' | 'renderItem'> & {
  coupons?: readonly CouponRecord[] | null
  /** False shows the grid. */
  isListView?: boolean
  couponListType?: string
}

/** Coupons as rows or as a grid. It fills its parent and scrolls: what stands above them is its list header. */
export function CouponList({coupons, isListView = true, couponListType, ...list}: CouponListProps) {
  useCouponListReport(coupons ?? [], isListView)
  return (
    <RecycledList
      testID="CouponForYou:CouponsList"
      accessibilityLabel={getLocalizedString('accessibilityLabel.couponsForYouList')}
      showsVerticalScrollIndicator={false}
      data={couponRowsOf(coupons ?? [], isListView)}
      getItemType={({kind}) => kind}
      renderItem={({item}) => <CouponRowView row={item} couponListType={couponListType} />}
      {...list}
    />
  )
}
