/*
 * Builds a category's product page from three hooks: useCategoryList brings the category, the
 * banner and the list, useListPage the handler for a viewed product, and useChildCategories the
 * callbacks of the chips. A page loader stands in for the list until the category is loaded. After
 * that the banner and chips form the list's header, and the filter bar is pinned if the category
 * has a dimensionId.
 */
import {useDeferredValue} from 'react'
import {View} from 'react-native'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {KXLoader} from '@/components/loader/KXLoader'
import {PageLoader} from '@/components/loader/PageLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {FilterAndSorting} from '@/components/organisms/productList/FilterAndSorting'
import {ProductListTile} from '@/components/organisms/productList/ProductListTile'
import {isKXApp} from '@/config/brand'
import type {ProductListRouteParams} from '@/types/routes'
import {BANNER_TYPE} from '@/utils/constants/bannerAds'
import {HorizontalCategories} from './HorizontalCategories'
import {ListEnd} from './ListEnd'
import {ListHeader} from './ListHeader'
import {NoProducts} from './NoProducts'
import {pageStyles} from './pageStyles'
import {useCategoryList} from './useCategoryList'
import {useChildCategories} from './useChildCategories'
import {useListPage} from './useListPage'

export function CategoryProductList({params}: {params: ProductListRouteParams}) {
  const {
    title,
    category,
    isCategoryLoading,
    banner,
    isBannerAwaited,
    handleBannerAdImpression,
    list,
    hasFailed,
    retry,
    refresh,
  } = useCategoryList(params)
  const {onViewProduct} = useListPage(params, list.sponsored)
  const chips = useChildCategories(params, category)
  // The row's name goes to the filter bar, for example 'Food & Drinks'; a show-all row passes no
  // keyword.
  const keyword = params.rowItem?.showAll ? undefined : params.rowItem?.name
  // Deferred, so that the request for the products is sent before the empty list renders.
  const wasCategoryLoading = useDeferredValue(isCategoryLoading)

  // The answer is tested first: a finished one shows NoProducts even if hasFailed is set. Without
  // a finished answer, a failure shows the retry page, and otherwise the loader stays.
  const renderEmpty = () => {
    if (list.hasAnswer && !list.isLoading) return <NoProducts />
    return hasFailed ? <LoadFailure onRetry={retry} /> : <KXLoader style={pageStyles.loader} />
  }

  // When the category arrives, isCategoryLoading turns false while its deferred copy is still
  // true, so the loader stays for one more render. When loading starts again, the first operand
  // brings the loader back at once.
  return (
    <>
      <ListHeader title={title} isLoading={isCategoryLoading} />
      {isCategoryLoading || wasCategoryLoading ? (
        <PageLoader />
      ) : (
        <ProductListTile
          testID="ProductList:List"
          items={list.items}
          title={title}
          onViewProduct={onViewProduct}
          choiceNumber={list.choiceNumber}
          onRefresh={isKXApp() ? refresh : undefined}
          refreshing={list.isRefreshing}
          header={
            <>
              <BannerAds
                adData={banner}
                isAwaited={isBannerAwaited}
                type={BANNER_TYPE.THIN_BANNER}
                handleBannerAdImpression={handleBannerAdImpression}
              />
              <HorizontalCategories data={category.childCategories} {...chips} />
              {isKXApp() && <View style={pageStyles.band} />}
            </>
          }
          pinned={category.dimensionId ? <FilterAndSorting {...list.bar} keyword={keyword} /> : null}
          empty={renderEmpty()}
          footer={list.items.length > 0 ? <ListEnd {...list.paging} /> : null}
        />
      )}
    </>
  )
}
