import type {ApiCallResult} from '../network/AppRepository'
import type {PublicationRecord, PublicationsResponse} from '../types/weeklyAd'
import {isSuccess} from './result'

export type PublicationsResult = {
  responseData: PublicationRecord[]
  errorMessage?: string
  statusCode?: number
  screenName: string
}

/** No alert: the weekly ad shows its own error view. */
export const normalizeAdsAndBooksResponse = (
  answer: ApiCallResult<PublicationsResponse>,
): PublicationsResult => ({
  responseData: (isSuccess(answer) && answer.data.publicationList) || [],
  errorMessage: isSuccess(answer) ? '' : undefined,
  statusCode: answer?.status,
  screenName: 'WeeklyAds',
})
