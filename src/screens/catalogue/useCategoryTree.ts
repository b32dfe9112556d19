import {useState} from 'react'
import {getFeatureCategoryID} from '@/config/configuration'
import {useOnFocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {CATEGORY_DATA_CALL, FEATURED_CATEGORY_DATA_CALL} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import {CHANNEL_ID} from '@/utils/constants/catalogue'

// The coupon screens share the tree, so it is read from the slice.
const onlyWait = {select: () => undefined, onAnswer: () => undefined, evenWhenHidden: true}

/** The departments and the featured categories: loaded once, and again on return while the tree is empty. */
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
    // The slice's flag also rises for a sub-category, which must not cost this screen its place.
    isLoading: !hasAsked || tree.isBusy || featured.isBusy || (isEmpty && dataLoading),
    load,
  }
}
