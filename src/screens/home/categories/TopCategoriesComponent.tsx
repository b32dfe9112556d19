/*
 * Requests the categories whose ids a block lists and shows them under the block's title, followed
 * by a row that leads to all categories. The hook turns the ids into one string, sends a request
 * whenever that string changes, and returns the list with a loading flag. The last row stands
 * outside the loading area, so it is visible while the list loads and also when it stays empty.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {HD} from '@/components/tokens/scaling'
import {isAppZV, isKXApp} from '@/config/brand'
import {useRequest} from '@/hooks/useRequest'
import {TOP_CATEGORIES_DATA_CALL} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {CategoryRecord} from '@/types/category'
import type {HomeContentBlock} from '@/types/content'
import {BlockTitle} from '../feed/BlockTitle'
import {idsOf, recordsOf, textOf} from '../feed/blockFields'
import {CategoryListingComponent} from './CategoryListingComponent'
import {
  couponCategoriesTile,
  ExploreCategoryComponent,
  productCategoriesTile,
} from './ExploreCategoryComponent'

/** Kovex's blocks share the list in the slice; each of Zolvane's keeps its own response. */
const useTopCategoriesComponent = (block: HomeContentBlock) => {
  // Joined into a string because the effect compares its dependencies by identity, and a new array
  // on each render would send the request again. The ids 12 and 7 give "12,7", and no ids give an
  // empty string, which counts as false below.
  const categoryIds = idsOf(block.components).join(',')
  const shared = useAppSelector(state => state.categoryReducer.topCategoryData)
  const [categoriesData, setCategoriesData] = useState<unknown>()
  const [hasEnded, setHasEnded] = useState(false)

  const {send} = useRequest(TOP_CATEGORIES_DATA_CALL, {
    select: state => state.categoryReducer.topCategoryData,
    evenWhenHidden: true,
    // Ends the loading state without storing a list, since no answer of its own is taken over in
    // this case.
    onReplaced: () => setHasEnded(true),
    onAnswer: categories => {
      setHasEnded(true)
      setCategoriesData(categories)
    },
  })
  // Lets the effect call the latest `send` without depending on it, so only a change of ids
  // triggers a request.
  const request = useEffectEvent((ids: string) => send({categoryIds: ids}))
  useEffect(() => {
    if (categoryIds) request(categoryIds)
  }, [categoryIds])

  // Without ids no request is sent, so `hasEnded` would stay false and the block would load
  // forever. The check comes after the hooks because they must run on each render.
  if (!categoryIds) return {categories: [], isLoading: false}
  // `hasEnded` is never set back, so when the ids change, the old list stays visible until the new
  // one arrives.
  return {categories: recordsOf<CategoryRecord>(isAppZV() ? categoriesData : shared), isLoading: !hasEnded}
}

const CategoryHeaderComponent = ({data}: {data: HomeContentBlock}) => (
  <BlockTitle title={textOf(data.header)} testID="TopCategories:Header" />
)

type TopCategoriesProps = {data: HomeContentBlock; isCouponCategory?: boolean}

/**
 * The coupon row needs both `isCouponCategory` and Kovex; otherwise the product row is shown.
 */
export function TopCategoriesComponent({data, isCouponCategory = false}: TopCategoriesProps) {
  const {categories, isLoading} = useTopCategoriesComponent(data)
  return (
    <>
      <LoadingPlace isLoading={isLoading} height={HD(170)}>
        {categories.length > 0 && (
          <>
            <CategoryHeaderComponent data={data} />
            <CategoryListingComponent topCategoriesData={categories} />
          </>
        )}
      </LoadingPlace>
      <ExploreCategoryComponent
        data={isCouponCategory && isKXApp() ? couponCategoriesTile() : productCategoriesTile()}
      />
    </>
  )
}
