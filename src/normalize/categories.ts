import type {ApiCallResult} from '../network/AppRepository'
import {STATUS_CODE} from '../network/statusCodes'
import type {CategoryRecord} from '../types/category'
import {alertServerFailure, isSuccess} from './result'

/** A category as one section of a sectioned list. */
export type CategorySection = {
  data?: CategoryRecord[]
  dimensionId?: string
  id?: string
  name?: string
}

/** Without fields in `responseData` the answer brought nothing. */
export type CategoryResult<Data> = {responseData: Data; errorMessage?: string | number}

const normalize = <Body, Data>(
  answer: ApiCallResult<Body>,
  read: (body: Body) => Data,
  refusal?: number,
): CategoryResult<Data> =>
  isSuccess(answer)
    ? {responseData: read(answer.data), errorMessage: ''}
    : {responseData: {} as Data, errorMessage: alertServerFailure(answer) ? '' : refusal}

export const normalizeCategoryResponse = (answer: ApiCallResult<CategoryRecord>) =>
  normalize(
    answer,
    ({childCategories, dimensionId, id, name}): CategorySection => ({
      data: childCategories,
      dimensionId,
      id,
      name,
    }),
  )

export const normalizeSubCategoryResponse = <Body>(answer: ApiCallResult<Body>) =>
  normalize(answer, body => body, STATUS_CODE.NOT_FOUND)

export const normalizePlpCategoryResponse = (answer: ApiCallResult<CategoryRecord>) =>
  normalize(answer, body => body)
