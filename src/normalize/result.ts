import {getLocalizedString} from '@/localization/localization'
import type {ApiCallResult, ReplyRecord} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {displayGenericErrorIfRequired} from '@/utils/alerts'

/** The result of most normalizers. */
export type NormalizedResult<Data> = {
  isSuccess: boolean
  /** The response body, or an empty object after a failure. */
  apiResponse: Data
  errorMessage?: string
  statusCode?: number
  screenName?: string
}

/** For lists and carts. An error response gives an empty result. */
export type ListResult<Data> = {responseData: Data; errorMessage?: string}

export const isSuccess = <Body>(answer: ApiCallResult<Body>): answer is ReplyRecord<Body> =>
  answer?.status === STATUS_CODE.SUCCESS

export const isServerFailure = (answer: ApiCallResult) => (answer?.status ?? 0) >= STATUS_CODE.SERVER_ERROR

export const firstErrorMessageOf = (answer: ApiCallResult) => answer?.response?.data?.errors?.[0]?.message

export const genericErrorMessage = () => getLocalizedString('error.message')

/** Shows the generic alert from status 500 on, because the services then send no message. */
export const alertServerFailure = (answer: ApiCallResult) => {
  if (isServerFailure(answer)) displayGenericErrorIfRequired()
  return isServerFailure(answer)
}

/** The service's own error message. Empty if the generic alert is shown. */
export const refusalMessageOf = (answer: ApiCallResult, message = firstErrorMessageOf(answer)) =>
  alertServerFailure(answer) ? '' : message

/** The entries of a list that have all these fields. Without its id, a record couldn't be opened or changed. */
export const entriesWith = <Entry>(list: Entry[] | undefined, ...fields: (keyof Entry)[]) =>
  Array.isArray(list) ? list.filter(entry => fields.every(field => entry?.[field])) : []

export const succeeded = <Data>(apiResponse: Data): NormalizedResult<Data> => ({
  isSuccess: true,
  apiResponse,
  errorMessage: '',
})

export const failed = <Data>(errorMessage?: string): NormalizedResult<Data> => ({
  isSuccess: false,
  apiResponse: {} as Data,
  errorMessage,
})

/** For responses whose body the screens use as it is. */
export const normalizeRecordResponse = <Body>(answer: ApiCallResult<Body>): NormalizedResult<Body> => ({
  ...(isSuccess(answer) ? succeeded(answer.data) : failed<Body>(refusalMessageOf(answer))),
  statusCode: answer?.status,
})

export const normalizeListResponse = <Body, Data>(
  answer: ApiCallResult<Body>,
  read: (body: Body) => Data,
  empty: Data,
): ListResult<Data> => {
  if (isSuccess(answer)) return {responseData: read(answer.data), errorMessage: ''}
  return {responseData: empty, errorMessage: alertServerFailure(answer) ? '' : undefined}
}
