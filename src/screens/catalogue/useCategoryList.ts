/*
 * Joins the category request and the product list into one state for a list page. The category's
 * answer, or the pressed row before it, gives the dimension that the product query needs. Retry
 * and refresh go through one wrapper that decides which of the two requests to repeat.
 */
import {useCategoryBannerAds} from '@/components/organisms/bannerAds/useCategoryBannerAds'
import {useProductList} from '@/components/organisms/productList/useProductList'
import type {ProductListRouteParams} from '@/types/routes'
import {BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import {getLinkedId} from './linkedId'

/** A list page's category, banner and products. The products load beside the category if the pressed row names them. */
export const useCategoryList = ({rowItem, params: link, isGlobalSearch}: ProductListRouteParams) => {
  const linkedId = getLinkedId(link)
  const {
    bannerData,
    isBannerAwaited,
    categoryData,
    isCategoryLoading,
    reloadCategory,
    handleBannerAdImpression,
  } = useCategoryBannerAds({
    plpCategoryId: linkedId ?? rowItem?.id,
    isComingFromDeepLink: linkedId !== undefined,
    placement: BANNER_PLACEMENT.CATEGORY,
  })
  // A show-all row keeps its own name, such as 'All Toys & Games Products', where the category
  // would answer 'Toys & Games'.
  const title = (rowItem?.showAll ? rowItem.name : (categoryData.name ?? rowItem?.name)) ?? ''
  // With a deep link only the category's answer counts, so no product query exists until it
  // arrives.
  const dimension = categoryData.dimensionId ?? (linkedId === undefined ? rowItem?.dimensionId : undefined)
  const list = useProductList({
    query: dimension ? {dimension} : undefined,
    sponsoredFor: {title},
    hasBanners: !isGlobalSearch,
    keepsLengthOnSort: true,
  })

  // Asks for the category again only if it gave no dimension, and for products only if there is
  // one to query.
  const load = (loadProducts: () => void) => () => {
    if (!categoryData.dimensionId) reloadCategory()
    if (dimension) loadProducts()
  }

  // hasFailed is also true while the dimension is still awaited, so read it together with
  // isCategoryLoading.
  return {
    title,
    category: {dimensionId: dimension, ...categoryData},
    isCategoryLoading,
    banner: bannerData?.banners?.[0],
    isBannerAwaited,
    handleBannerAdImpression,
    list,
    hasFailed: !dimension || list.failure !== undefined,
    retry: load(list.reload),
    refresh: load(list.refresh),
  }
}
