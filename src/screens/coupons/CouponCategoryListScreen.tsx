/*
 * Puts the search header, with a back button, above the category list, which gets the route's
 * params, or an empty object without them.
 */
import type {ScreenProps} from '@/types/routes'
import {CouponPage} from './CouponPage'
import {CouponSearchHeader} from './CouponSearchHeader'
import {CouponCategoryList} from './list/CouponCategoryList'

export const CouponCategoryListScreen = ({route: {params = {}}}: ScreenProps<'CouponCategoryListScreen'>) => (
  <CouponPage>
    <CouponSearchHeader showBackIcon testID="CouponCategoryList:BackSearch" />
    <CouponCategoryList params={params} />
  </CouponPage>
)
