/*
 * Turns answers about reviews into results with a success flag. A listing is filled up with
 * defaults, so its statistics get a row for each of the five ratings. Feedback yields just the
 * flag, which depends on the status alone.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import type {ReviewListingResponse, ReviewRecord, ReviewStatistics} from '@/types/product'
import {
  alertServerFailure,
  failed,
  isSuccess,
  type NormalizedResult,
  refusalMessageOf,
  succeeded,
} from './result'

export type ReviewListing = {
  reviews: ReviewRecord[]
  reviewStatistics: ReviewStatistics
  totalResults: number
}

export const defaultReviewStatisticsValue: ReviewStatistics = {
  ratingDistribution: [1, 2, 3, 4, 5].map(ratingValue => ({count: 0, ratingValue})),
  recommendedCount: 0,
  averageOverallRating: 0,
  totalReviewCount: 0,
  overallRatingRange: 0,
}

/** The service leaves out star ratings that nobody has given. */
const completeDistribution = (rows: ReviewStatistics['ratingDistribution'] = []) =>
  defaultReviewStatisticsValue.ratingDistribution.map(
    row => rows.findLast(({ratingValue}) => ratingValue === row.ratingValue) ?? row,
  )

export const normalizeReviewListingResponse = (
  answer: ApiCallResult<ReviewListingResponse>,
): NormalizedResult<ReviewListing> => {
  // Without an `answer.message`, the argument is undefined, so `refusalMessageOf` falls back to
  // the first error in the body.
  if (!isSuccess(answer)) return failed(refusalMessageOf(answer, answer?.message))
  const {reviews = [], reviewStatistics, totalResults = 0} = answer.data
  // `ratingDistribution` must follow the spread, or the service's incomplete rows would win. Rows
  // for 3 and 5 stars become five rows, with a count of 0 for 1, 2 and 4.
  return succeeded({
    reviews,
    reviewStatistics: {
      ...defaultReviewStatisticsValue,
      ...reviewStatistics,
      ratingDistribution: completeDistribution(reviewStatistics?.ratingDistribution),
    },
    totalResults,
  })
}

export const normalizeSubmitReviewFeedbackResponse = (answer: ApiCallResult) => {
  alertServerFailure(answer)
  return {isSuccess: answer?.status === STATUS_CODE.SUCCESS_NO_CONTENT}
}
