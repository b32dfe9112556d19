import {useState} from 'react'
import {getFeatureCategoryID} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {CATEGORY_DATA_CALL, FEATURED_CATEGORY_DATA_CALL} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import {CHANNEL_ID} from '@/utils/constants/catalogue'

// Ignores the results: the tree is read from the slice, because the coupon screens share it.
const onlyWait = {select: () => undefined, onAnswer: () => undefined, evenWhenHidden: true}

/** The departments and the featured categories. Loaded once, and again on focus while the tree is empty. */
export const useCategoryTree = () => {
  const {categoryData, featuredCategoryData, dataLoading} = useAppSelector(state => state.categoryReducer)
  const tree = useRequest(CATEGORY_DATA_CALL, onlyWait)
  const featured = useRequest(FEATURED_CATEGORY_DATA_CALL, onlyWait)
  const [hasAsked, setHasAsked] = useState(false)
  const isEmpty = categoryData.length === 0

  const load = () => {
    setHasAsked(true)
    tree.send()
    const categoryId = getFeatureCategoryID()
    if (categoryId) featured.send({categoryId, channel: CHANNEL_ID})
  }

  useOnFocus(() => {
    if (!hasAsked || (isEmpty && !dataLoading)) load()
  })

  return {
    mainSections: categoryData,
    featuredSections: featuredCategoryData,
    // The slice's flag is also set for a subcategory, which must not reset this screen's scroll position.
    isLoading: !hasAsked || tree.isBusy || featured.isBusy || (isEmpty && dataLoading),
    load,
  }
}
