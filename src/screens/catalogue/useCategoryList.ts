import {useEffect, useEffectEvent} from 'react'
import {useCategoryBannerAds} from '../../components/organisms/bannerAds/useCategoryBannerAds'
import {useProductList} from '../../components/organisms/productList/useProductList'
import type {ProductListRouteParams} from '../../types/routes'
import {BANNER_PLACEMENT} from '../../utils/constants/bannerAds'
import {getLinkedId} from './linkedId'

/** A list page's category, its banner and its products. Each answer for the category brings the products anew. */
export const useCategoryList = ({rowItem, params: link, isGlobalSearch}: ProductListRouteParams) => {
  const linkedId = getLinkedId(link)
  const {bannerData, categoryData, isCategoryLoading, reloadCategory, handleBannerAdImpression} =
    useCategoryBannerAds({
      plpCategoryId: linkedId ?? rowItem?.id,
      isComingFromDeepLink: linkedId !== undefined,
      placement: BANNER_PLACEMENT.CATEGORY,
    })
  const title = (rowItem?.showAll ? rowItem.name : (categoryData.name ?? rowItem?.name)) ?? ''
  const dimension = categoryData.dimensionId
  const list = useProductList({
    query: dimension ? {dimension} : undefined,
    sponsoredFor: {title},
    hasBanners: !isGlobalSearch,
    keepsLengthOnSort: true,
  })

  const onCategory = useEffectEvent(() => list.reload())
  useEffect(() => {
    if (categoryData.dimensionId) onCategory()
  }, [categoryData])

  return {
    title,
    category: categoryData,
    isCategoryLoading,
    banner: bannerData?.banners?.[0],
    handleBannerAdImpression,
    list,
    hasFailed: !dimension || list.failure !== undefined,
    retry: dimension ? list.reload : reloadCategory,
    refresh: dimension ? list.refresh : reloadCategory,
  }
}
