
// biome-ignore-all format: one line per block
import {lazyPart} from '@/components/layout/lazyComponent'

// The code for coupons, products, ads and the paged carousel is loaded when the feed reaches such a block.
export const AdsAndBooksHomeComponent      = lazyPart(() => import('./promotions/AdsAndBooksHomeComponent'), 'AdsAndBooksHomeComponent')
/**
 * The import stands inside an arrow function, so evaluating this module loads none of the blocks.
 * Called directly, it would start loading as soon as the list itself is imported.
 */
export const BannerAdCarousel              = lazyPart(() => import('@/components/organisms/bannerAds/BannerAdCarousel'), 'BannerAdCarousel')
export const BannerAds                     = lazyPart(() => import('@/components/organisms/bannerAds/BannerAds'), 'BannerAds')
export const CouponCarousel                = lazyPart(() => import('@/components/organisms/couponTiles/CouponCarousel'), 'CouponCarousel')
/**
 * The path has to stay a string literal in each line, because the bundler resolves it at build
 * time; a helper that receives the path as an argument would not work.
 */
export const DayPartProductCarousel        = lazyPart(() => import('./products/DayPartProductCarousel'), 'DayPartProductCarousel')
export const FavoriteShoppingListCarousel  = lazyPart(() => import('./shoppingLists/FavoriteShoppingListCarousel'), 'FavoriteShoppingListCarousel')
export const ProductTileHomeComponent      = lazyPart(() => import('./products/ProductTileHomeComponent'), 'ProductTileHomeComponent')
export const RecentlyViewedProductCarousel = lazyPart(() => import('@/components/organisms/productCarousel/RecentlyViewedProductCarousel'), 'RecentlyViewedProductCarousel')
/**
 * A static import of such a module in code that runs at startup would load it early and undo the
 * delay.
 */
export const WeeklyAdCarousel              = lazyPart(() => import('./products/WeeklyAdCarousel'), 'WeeklyAdCarousel')
