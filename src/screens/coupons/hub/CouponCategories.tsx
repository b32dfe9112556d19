import {View} from 'react-native'
import {CAROUSEL_HEIGHT, LoaderBand} from '../../../components/organisms/couponTiles/LoaderBand'
import {CategoryBlock} from '../categories/CategoryBlock'
import {useCouponCategories} from '../categories/useCouponCategories'
import {AdsAndBooksRow} from './AdsAndBooksRow'
import {TrendingCoupon} from './TrendingCoupon'

/** The tab "Recommended". */
export function CouponCategories({pulls}: {pulls: number}) {
  const {withCoupons, isLoading} = useCouponCategories()
  return (
    <View testID="CouponsCategories:category">
      {isLoading && <LoaderBand height={CAROUSEL_HEIGHT} />}
      {withCoupons.length > 0 && <TrendingCoupon pulls={pulls} />}
      <CategoryBlock isInHub categories={withCoupons} />
      <AdsAndBooksRow />
    </View>
  )
}
