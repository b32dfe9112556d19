
// biome-ignore-all format: one line per block
import {lazyComponent} from '../../components/layout/lazyComponent'

// Blocks that bring coupons, products, ads or the paged carousel with them load when the feed reaches them.
export const AdsAndBooksHomeComponent      = lazyComponent(() => import('./promotions/AdsAndBooksHomeComponent'), 'AdsAndBooksHomeComponent')
export const BannerAdCarousel              = lazyComponent(() => import('../../components/organisms/bannerAds/BannerAdCarousel'), 'BannerAdCarousel')
export const BannerAds                     = lazyComponent(() => import('../../components/organisms/bannerAds/BannerAds'), 'BannerAds')
export const CouponCarousel                = lazyComponent(() => import('../../components/organisms/couponTiles/CouponCarousel'), 'CouponCarousel')
export const DayPartProductCarousel        = lazyComponent(() => import('./products/DayPartProductCarousel'), 'DayPartProductCarousel')
export const FavoriteShoppingListCarousel  = lazyComponent(() => import('./shoppingLists/FavoriteShoppingListCarousel'), 'FavoriteShoppingListCarousel')
export const ProductTileHomeComponent      = lazyComponent(() => import('./products/ProductTileHomeComponent'), 'ProductTileHomeComponent')
export const RecentlyViewedProductCarousel = lazyComponent(() => import('../../components/organisms/productCarousel/RecentlyViewedProductCarousel'), 'RecentlyViewedProductCarousel')
export const WeeklyAdCarousel              = lazyComponent(() => import('./products/WeeklyAdCarousel'), 'WeeklyAdCarousel')
