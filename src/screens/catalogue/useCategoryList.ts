import {useEffect, useEffectEvent, useRef} from 'react'
import {useCategoryBannerAds} from '@/components/organisms/bannerAds/useCategoryBannerAds'
import {useProductList} from '@/components/organisms/productList/useProductList'
import {useOnRefocus} from '@/hooks/useFocus'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import type {ProductListRouteParams} from '@/types/routes'
import {BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import {getLinkedId} from './linkedId'

/**
 * A list page's category, banner and products. Each response for the category reloads the products, unless they were
 * already requested: at first with the pressed row's dimension, later because the shopper or store has changed.
 */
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
  const title = (rowItem?.showAll ? rowItem.name : (categoryData.name ?? rowItem?.name)) ?? ''
  const rowDimension = linkedId === undefined ? rowItem?.dimensionId : undefined
  const dimension = categoryData.dimensionId ?? rowDimension
  const askedAhead = useRef<string>(undefined)
  const list = useProductList({
    query: dimension ? {dimension} : undefined,
    sponsoredFor: {title},
    hasBanners: !isGlobalSearch,
    keepsLengthOnSort: true,
  })

  const onRow = useEffectEvent(() => {
    if (!rowDimension) return
    askedAhead.current = rowDimension
    list.reload()
  })
  useEffect(() => onRow(), [])

  // Without this, a change of store while the page was visible would count for the category's next response.
  useOnRefocus(() => {
    askedAhead.current = undefined
  })
  // The list reloads by itself.
  useOnNewAudience(() => {
    askedAhead.current = dimension
  })

  const onCategory = useEffectEvent(() => {
    const isAskedAlready = askedAhead.current === categoryData.dimensionId
    askedAhead.current = undefined
    if (!isAskedAlready) list.reload()
  })
  useEffect(() => {
    if (categoryData.dimensionId) onCategory()
  }, [categoryData])

  const load = (loadProducts: () => void) => () => {
    if (!categoryData.dimensionId) reloadCategory()
    if (dimension) loadProducts()
  }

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
