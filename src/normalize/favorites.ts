/*
 * Converts the answers to calls for favorite lists. Reading goes through
 * `normalizeRecordResponse`, whereas adding, removing and deleting build their results here and
 * include the status of the answer.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {AddRemoveFavoriteResponse, FavoriteListRecord, ShoppingListDetailRecord} from '@/types/favorite'
import {
  entriesWith,
  failed,
  firstErrorMessageOf,
  isSuccess,
  type NormalizedResult,
  normalizeRecordResponse,
  refusalMessageOf,
  succeeded,
} from './result'

/**
 * The entries are filtered in a copy, so the answer itself doesn't change. A failed answer is
 * passed on as it is, because its `data` can't be expected to be a list.
 */
export const normalizeFetchAllFavoriteLists = (answer: ApiCallResult<FavoriteListRecord[]>) =>
  normalizeRecordResponse(
    isSuccess(answer) ? {...answer, data: entriesWith(answer.data, 'favoriteId')} : answer,
  )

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

/**
 * Only the status for no content confirms the deletion. `'Error'` stands in when the answer names
 * no reason.
 */
export const normalizeDeleteFavoriteLists = (answer: ApiCallResult): NormalizedResult<unknown> => ({
  ...(answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT
    ? succeeded<unknown>(answer.data)
    : failed(refusalMessageOf(answer, firstErrorMessageOf(answer) || 'Error'))),
  statusCode: answer?.status,
})
