/*
 * Turns coupons into rows with `couponRowsOf` and draws them in a `PinningList`. The header, the
 * pinned bar and the view for an empty list come from the caller and pass straight through.
 */
import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'
import {CouponRowView} from '@/components/organisms/couponTiles/CouponRowView'
import {type CouponRow, couponRowsOf} from '@/components/organisms/couponTiles/couponRows'
import {useCouponListReport} from '@/components/organisms/couponTiles/useCouponListReport'
import {PinningList} from '@/components/organisms/productList/PinningList'
import {getLocalizedString} from '@/localization/localization'
import {CouponListType} from '@/localStorage/constants'
import type {CouponRecord} from '@/types/coupon'

/**
 * `data` and `renderItem` are left out because the component sets them itself.
 */
type CouponListProps = Omit<ComponentProps<typeof PinningList<CouponRow>>, 'data' | 'renderItem'> & {
  coupons: CouponRecord[]
  isListView: boolean
}

/** The coupons found by a search as rows or a grid, with the same header and sticky bar as the products. */
export function CouponList({coupons, isListView, ...list}: CouponListProps) {
  // `SearchPlp` passes an empty array while it waits, so this hook also runs without coupons.
  useCouponListReport(coupons, isListView)
  return (
    <View
      testID="CouponForYou:CouponsList"
      role="group"
      accessibilityLabel={getLocalizedString('accessibilityLabel.couponsForYouList')}
      style={styles.fill}
    >
      <PinningList
        {...list}
        data={couponRowsOf(coupons, isListView)}
        getItemType={({kind}) => kind}
        renderItem={({item}) => (
          <CouponRowView row={item} couponListType={CouponListType.SEARCH_COUPON_LIST} />
        )}
      />
    </View>
  )
}

/**
 * The wrapper fills its parent, which gives the list a limited height to scroll in.
 */
const styles = StyleSheet.create({fill: {flex: 1}})
