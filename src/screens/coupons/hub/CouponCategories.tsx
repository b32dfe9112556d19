import {View} from 'react-native'
import {CategoryBlock} from '../categories/CategoryBlock'
import {useCouponCategories} from '../categories/useCouponCategories'
import {AdsAndBooksRow} from './AdsAndBooksRow'
import {TrendingCoupon} from './TrendingCoupon'

/** The tab "Recommended". */
export function CouponCategories({pulls}: {pulls: number}) {
  const {withCoupons, isLoading} = useCouponCategories()
  return (
    <View testID="CouponsCategories:category">
      {/* Loads at the same time as the categories. Hidden if there are none. */}
      {(isLoading || withCoupons.length > 0) && <TrendingCoupon pulls={pulls} />}
      <CategoryBlock isInHub categories={withCoupons} />
      <AdsAndBooksRow />
    </View>
  )
}
