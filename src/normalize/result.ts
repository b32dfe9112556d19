import {getLocalizedString} from '@/localization/localization'
import type {ApiCallResult, ReplyRecord} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {displayGenericErrorIfRequired} from '@/utils/alerts'

/** What most normalizers make of an answer. */
export type NormalizedResult<Data> = {
  isSuccess: boolean
  /** The answer's body; an empty record after a failure. */
  apiResponse: Data
  errorMessage?: string
  statusCode?: number
  screenName?: string
}

/** For lists and carts: any answer is a result, a refusal an empty one. */
export type ListResult<Data> = {responseData: Data; errorMessage?: string}

export const isSuccess = <Body>(answer: ApiCallResult<Body>): answer is ReplyRecord<Body> =>
  answer?.status === STATUS_CODE.SUCCESS

export const isServerFailure = (answer: ApiCallResult) => (answer?.status ?? 0) >= STATUS_CODE.SERVER_ERROR

export const firstErrorMessageOf = (answer: ApiCallResult) => answer?.response?.data?.errors?.[0]?.message

export const genericErrorMessage = () => getLocalizedString('error.message')

/** From status 500 on the services explain nothing, and the generic alert shows. */
export const alertServerFailure = (answer: ApiCallResult) => {
  if (isServerFailure(answer)) displayGenericErrorIfRequired()
  return isServerFailure(answer)
}

/** The service's own words for a refusal; none after the generic alert. */
export const refusalMessageOf = (answer: ApiCallResult, message = firstErrorMessageOf(answer)) =>
  alertServerFailure(answer) ? '' : message

/** The entries of an answer's list that have all these fields: without its id a record can't be opened or changed. */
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

/** For answers whose body is the record that the screens want. */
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
