import type {ReactElement, ReactNode} from 'react'
import type {ScrollViewProps} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {isBrowser} from '@/platform/system'
import type {ProductRecord} from '@/types/product'
import {BANNER_TYPE} from '@/utils/constants/bannerAds'
import {isBannerAd} from '@/utils/couponStorage'
import {BannerAds} from '../bannerAds/BannerAds'
import {AvailableCoupons} from '../couponTiles/AvailableCoupons'
import {getProductCoupons, hasProductPage} from '../productInfo/productOffers'
import {useFavorites} from '../saveFavorite/useFavorites'
import {KXPLPProductTile} from './KXPLPProductTile'
import {ListSeparator} from './ListSeparator'
import {getItemKey, isCoupon, type ProductListItem} from './listItems'
import {PinningList} from './PinningList'
import {useListReports} from './useListReports'
import {ZVProductTile} from './ZVProductTile'

type ProductListTileProps = {
  /** Products, banner ads and coupons. */
  items: ProductListItem[]
  onViewProduct: (productId: string) => void
  /** The category's title or the search term, for analytics. */
  title?: string
  keyword?: string
  header?: ReactNode
  /** Stays at the top once the header has scrolled away. */
  pinned?: ReactNode
  /** Shown instead of the entries if there are none. */
  empty?: ReactElement | null
  footer?: ReactElement | null
  /** When it changes, the list returns to its first entry. */
  choiceNumber?: number
  onRefresh?: () => void
  refreshing?: boolean
  onScroll?: ScrollViewProps['onScroll']
  testID?: string
}

/** Rows are only recycled for entries of the same type, so that React keeps their views and updates the texts. */
const kindOf = (item: ProductListItem) => {
  if (isBannerAd(item)) return 'banner'
  if (isCoupon(item)) return 'coupon'
  return getProductCoupons(item).length > 0 ? 'product with coupons' : 'product'
}

// Larger in a browser, because only on phones FlashList renders further ahead during a fast scroll.
const drawDistance = isBrowser ? 1500 : 600
// By default FlashList would render and measure the first rows two at a time.
const firstScreenful = {initialDrawBatchSize: 5}

/** The body of a product list: a recycled list that fills its parent. */
export function ProductListTile({
  items,
  onViewProduct,
  title = '',
  keyword = '',
  empty,
  footer,
  choiceNumber,
  ...listProps
}: ProductListTileProps) {
  const navigation = useNavigation()
  const {checkVisible, handleBannerAdImpression, reportClick} = useListReports({items, title, keyword})
  const {renderFavoriteCTA, renderLoginAlert, renderMaxFavoriteAlert} = useFavorites()
  const isZolvane = isAppZV()

  const onProductClick = (product: ProductRecord) => {
    // Ignores a second tap while the product page opens.
    if (!navigation.isFocused()) return
    reportClick(product)
    if (hasProductPage(product)) onViewProduct(product.id)
  }

  const renderEntry = (item: ProductListItem) => {
    if (isBannerAd(item)) {
      return (
        <BannerAds
          adData={item}
          type={BANNER_TYPE.MEDIUM_BANNER}
          handleBannerAdImpression={handleBannerAdImpression}
        />
      )
    }
    if (isCoupon(item))
      return <AvailableCoupons key={item.id} couponDetail={item} isSingleCoupon whiteButton />
    const tile = {item, checkVisible, onProductClick}
    return isZolvane ? (
      <ZVProductTile {...tile} heart={renderFavoriteCTA(item)} />
    ) : (
      <KXPLPProductTile {...tile} />
    )
  }

  return (
    <>
      <PinningList
        {...listProps}
        data={items}
        getId={getItemKey}
        getItemType={kindOf}
        restartKey={choiceNumber}
        renderItem={({item}) => <RowBoundary item={item}>{renderEntry(item)}</RowBoundary>}
        ItemSeparatorComponent={ListSeparator}
        ListEmptyComponent={empty}
        ListFooterComponent={footer}
        drawDistance={drawDistance}
        overrideProps={firstScreenful}
      />
      {isZolvane && renderLoginAlert()}
      {isZolvane && renderMaxFavoriteAlert()}
    </>
  )
}
