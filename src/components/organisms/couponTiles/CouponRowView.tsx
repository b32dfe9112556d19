/*
 * Turns one row of a coupon list into what is drawn: a single full-width coupon, or up to two grid
 * tiles side by side. The `kind` given to the row when the rows were built decides which, and the
 * view mode itself isn't known here. Both layouts stand in a `RowBoundary` that gets the row's
 * first coupon. `label` and `showSimilarCoupons` only affect the single layout.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {CouponRecord} from '@/types/coupon'
import {CouponGridTile} from './CouponGridTile'
import {CouponInfo} from './CouponInfo'
import type {CouponRow} from './couponRows'

/**
 * The row's fields are passed one by one because `memo` compares each prop by identity. A prop
 * holding the whole row would differ on each render and defeat it.
 */
type CouponGridRowProps = {
  leftCoupon: CouponRecord
  rightCoupon?: CouponRecord
  leftCouponIndex: number
  couponListType?: string
}

// Memoized, because the row objects are new on every render of the screen, but their coupons are not.
const CouponGridRow = memo(function CouponGridRow({
  leftCoupon,
  rightCoupon,
  leftCouponIndex,
  couponListType,
}: CouponGridRowProps) {
  // The right tile is missing if an ad or the end of the list follows the left coupon. Its index
  // is the left one plus 1, because `couponRowsOf` fills a pair only with the very next entry: a
  // row with index 4 holds entries 4 and 5.
  return (
    <View style={styles.pair}>
      <CouponGridTile
        couponDetail={leftCoupon}
        couponIndex={leftCouponIndex}
        couponListType={couponListType}
      />
      {rightCoupon && (
        <CouponGridTile
          couponDetail={rightCoupon}
          couponIndex={leftCouponIndex + 1}
          couponListType={couponListType}
        />
      )}
    </View>
  )
})

type CouponRowViewProps = {
  row: CouponRow
  couponListType?: string
  showSimilarCoupons?: boolean
  /** The accessibility label of a row in the list view. */
  label?: string
}

/** Renders the coupons of one row. Ads are rendered by the screen. */
export function CouponRowView({row, couponListType, showSimilarCoupons, label}: CouponRowViewProps) {
  // Has to come first, because it narrows the type: an ad row has no `coupon` for the code below
  // to read.
  if (row.kind === 'ad') return null
  return (
    <RowBoundary item={row.coupon}>
      {row.kind === 'pair' ? (
        <CouponGridRow
          leftCoupon={row.coupon}
          rightCoupon={row.second}
          leftCouponIndex={row.index}
          couponListType={couponListType}
        />
      ) : (
        <View
          testID="CouponForYou:CouponView"
          role="group"
          accessibilityLabel={label ?? getLocalizedString('accessibilityLabel.couponsForYouCouponView')}
          style={styles.single}
        >
          <CouponInfo
            couponDetail={row.coupon}
            couponIndex={row.index}
            couponListType={couponListType}
            showSimilarCoupons={showSimilarCoupons}
          />
        </View>
      )}
    </RowBoundary>
  )
}

const styles = StyleSheet.create({
  pair: {flexDirection: 'row', paddingHorizontal: WD(10), backgroundColor: readColor(Core.white)},
  single: {borderBottomWidth: 1, borderColor: readColor(Core.Neutral.n20)},
})
