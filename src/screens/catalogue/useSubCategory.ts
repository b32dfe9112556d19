import {useEffect, useState} from 'react'
import {useOnFocus} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import {SUBCATEGORY_DATA_CALL} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {setInitialPlpApiCallParams, setResetPayloads} from '@/slices/productFilter'
import type {CategoryRecord} from '@/types/category'
import type {CategoryRow} from '@/types/routes'
import {CHANNEL_ID} from '@/utils/constants/catalogue'
import {customerTags} from '@/utils/customerTags'

/** The category itself as "All … Products", then its children. Without children there is no row. */
const toRows = ({
  id,
  name,
  dimensionId,
  image,
  childCategories,
}: Partial<CategoryRecord> = {}): CategoryRow[] => {
  if (!childCategories) return []
  const text = `${getLocalizedString('plp.all')} ${name} ${getLocalizedString('plp.products')}`
  return [{id, dimensionId, image, name: text, categoryName: name, showAll: true}, ...childCategories]
}

const reportCategory = (category: Partial<CategoryRecord>) =>
  tagManager.trackView('category_view', {
    sub_categories: toRows(category).map(row => row.name),
    ...customerTags(readProfile()),
    category_name: category.name,
    screen_name: `${category.name} Product List Screen`,
  })

/** A category with its children, reloaded each time the screen gains focus. The old rows stay until then. */
export const useSubCategory = (categoryId?: string) => {
  const dispatch = useAppDispatch()
  const [category, setCategory] = useState<Partial<CategoryRecord>>()
  const [failure, setFailure] = useState<{error?: string | number}>()
  const {send} = useRequest(SUBCATEGORY_DATA_CALL, {
    select: state => state.categoryReducer,
    onAnswer: ({subCategoryData, dataError}) => {
      if (Object.keys(subCategoryData).length > 0) setCategory(subCategoryData)
      else setFailure({error: dataError})
    },
  })

  const load = () => {
    if (!categoryId) return
    setFailure(undefined)
    send({categoryId, channel: CHANNEL_ID})
  }

  useOnFocus(() => {
    load()
    dispatch(setInitialPlpApiCallParams({}))
    dispatch(setResetPayloads({}))
  })

  useEffect(() => {
    if (category) reportCategory(category)
  }, [category])

  return {
    category,
    rows: toRows(category),
    isLoading: Boolean(categoryId) && !category && !failure,
    /** The server's error, or the message of an exception. */
    error: failure?.error || undefined,
    /** There was no response, or a server failure that has already shown its alert. */
    isUnanswered: failure !== undefined && !category,
    load,
  }
}
