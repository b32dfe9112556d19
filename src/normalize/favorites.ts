import type {ApiCallResult} from '../network/AppRepository'
import {STATUS_CODE} from '../network/statusCodes'
import type {AddRemoveFavoriteResponse, ShoppingListDetailRecord} from '../types/favorite'
import {
  failed,
  firstErrorMessageOf,
  isSuccess,
  type NormalizedResult,
  normalizeRecordResponse,
  refusalMessageOf,
  succeeded,
} from './result'

/** Lists, new lists and new names. */
export const normalizeFetchAllFavoriteLists = <Body>(answer: ApiCallResult<Body>) =>
  normalizeRecordResponse(answer)

export const normalizeShoppingListDetailContentResponse = (answer: ApiCallResult<ShoppingListDetailRecord>) =>
  normalizeRecordResponse(answer)

export const normalizeAddRemoveFavoriteResponse = (
  answer: ApiCallResult<AddRemoveFavoriteResponse>,
): NormalizedResult<AddRemoveFavoriteResponse> => ({
  ...(isSuccess(answer)
    ? succeeded(answer.data)
    : failed<AddRemoveFavoriteResponse>(refusalMessageOf(answer, answer?.response?.data?.title))),
  statusCode: answer?.status,
})

export const normalizeDeleteFavoriteLists = (answer: ApiCallResult): NormalizedResult<unknown> => ({
  ...(answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT
    ? succeeded<unknown>(answer.data)
    : failed(refusalMessageOf(answer, firstErrorMessageOf(answer) || 'Error'))),
  statusCode: answer?.status,
})
