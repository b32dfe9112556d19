import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {CategoryRecord} from '@/types/category'
import {alertServerFailure, entriesWith, isSuccess} from './result'

/** A category as one section of a sectioned list. */
export type CategorySection = {
  data?: CategoryRecord[]
  dimensionId?: string
  id?: string
  name?: string
}

/** If `responseData` has no fields, the response contained no data. */
export type CategoryResult<Data> = {responseData: Data; errorMessage?: string | number}

const normalize = <Body, Data>(
  answer: ApiCallResult<Body>,
  read: (body: Body) => Data,
  refusal?: number,
): CategoryResult<Data> =>
  isSuccess(answer)
    ? {responseData: read(answer.data), errorMessage: ''}
    : {responseData: {} as Data, errorMessage: alertServerFailure(answer) ? '' : refusal}

const readable = (categories?: CategoryRecord[]) => entriesWith(categories, 'id', 'name')

const readCategory = (category: CategoryRecord): CategoryRecord =>
  category.childCategories ? {...category, childCategories: readable(category.childCategories)} : category

/** A section without categories becomes an empty object, so that it is requested again. */
export const normalizeCategoryResponse = (answer: ApiCallResult<CategoryRecord>) =>
  normalize(answer, ({childCategories, dimensionId, id, name}): CategorySection => {
    const data = readable(childCategories)
    return data.length > 0 ? {data, dimensionId, id, name} : {}
  })

export const normalizeSubCategoryResponse = (answer: ApiCallResult<CategoryRecord>) =>
  normalize(
    answer,
    category => (category.name ? readCategory(category) : ({} as CategoryRecord)),
    // Without a response, the category may still exist.
    answer?.status && STATUS_CODE.NOT_FOUND,
  )

export const normalizeTopCategoryResponse = (answer: ApiCallResult<CategoryRecord[]>) =>
  normalize(answer, readable, STATUS_CODE.NOT_FOUND)

export const normalizePlpCategoryResponse = (answer: ApiCallResult<CategoryRecord>) =>
  normalize(answer, readCategory)
