import type {ApiCallResult} from '@/network/AppRepository'
import {
  failed,
  genericErrorMessage,
  isServerFailure,
  isSuccess,
  type NormalizedResult,
  refusalMessageOf,
  succeeded,
} from './result'

/** Documents arrive as JSON text; the screens parse it. */
export const normalizeContentResponse = (answer: ApiCallResult<string>): NormalizedResult<string> =>
  isSuccess(answer) ? succeeded(answer.data) : failed(refusalMessageOf(answer, answer?.response?.data?.error))

export const normalizeWhatsNewContentResponse = normalizeContentResponse
export const normalizeWelcomeContentResponse = normalizeContentResponse
export const normalizeMenuContentResponse = normalizeContentResponse
export const normalizeBrowseContentResponse = normalizeContentResponse
export const normalizeInstaCartContentResponse = normalizeContentResponse

export const normalizeOccasionContentResponse = (answer: ApiCallResult<string>) => ({
  ...normalizeContentResponse(answer),
  statusCode: answer?.status,
  screenName: 'Product',
})

/** The only document that shows no alert if it can't be loaded. */
export const normalizeSignUpContentResponse = (answer: ApiCallResult<string>): NormalizedResult<string> =>
  isServerFailure(answer) ? failed(genericErrorMessage()) : normalizeContentResponse(answer)

/** The only document that is parsed here. Throws if it isn't valid JSON. */
export const normalizeLoginBannerResponse = (answer: ApiCallResult<string>): NormalizedResult<unknown> => {
  const result = normalizeContentResponse(answer)
  return result.isSuccess ? succeeded(JSON.parse(result.apiResponse)) : result
}

type HomeContent = string | {data?: unknown}

/** The home document may also be an object {data: string}, whose string is parsed if it is valid JSON. */
export const normalizeHomeContentResponse = (
  answer: ApiCallResult<HomeContent>,
): NormalizedResult<HomeContent> => {
  if (!isSuccess(answer)) return failed(refusalMessageOf(answer, answer?.response?.data?.error))
  const body = answer.data || {}
  if (typeof body === 'string' || typeof body.data !== 'string') return succeeded(body)
  try {
    return succeeded(JSON.parse(body.data))
  } catch {
    return succeeded(body)
  }
}
