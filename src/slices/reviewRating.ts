/*
 * Holds a product's reviews, their statistics and the state of submitting a review. Reviews load
 * in two ways: the plain actions replace list and statistics, the filter actions only the list.
 * Both share the loading flag and the result fields, so whichever response comes last sets the
 * list. Submitting has its own flags and doesn't touch the list.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {NormalizedResult} from '@/normalize/result'
import {defaultReviewStatisticsValue, type ReviewListing} from '@/normalize/reviews'
import type {ReviewRecord, ReviewStatistics} from '@/types/product'

/** Written but never read: `dataError`. */
type ReviewRatingState = {
  reviews: ReviewRecord[]
  reviewResponseDataLoading: boolean
  dataError?: string
  /** For the whole product: a search or a star filter doesn't change it. */
  reviewStatistics: ReviewStatistics
  apiResponceSuccess?: boolean
  isSubmitLoading: boolean
  isSubmitReviewSuccess: boolean
  totalReviewResult: number
}

/**
 * Leaves out `reviewStatistics`, which is what lets the filter actions keep the statistics, and
 * the submit flags.
 */
const noReviews = {
  reviews: [],
  reviewResponseDataLoading: false,
  dataError: undefined,
  apiResponceSuccess: false,
  totalReviewResult: 0,
}

const initialState: ReviewRatingState = {
  ...noReviews,
  reviewStatistics: defaultReviewStatisticsValue,
  isSubmitLoading: false,
  isSubmitReviewSuccess: false,
}

type Success = PayloadAction<NormalizedResult<ReviewListing>>

/**
 * The total comes from the listing and isn't counted from `reviews`.
 */
const reviewsOf = ({payload}: Success) => ({
  ...noReviews,
  reviews: payload.apiResponse.reviews,
  apiResponceSuccess: payload.isSuccess,
  totalReviewResult: payload.apiResponse.totalResults,
})

type Failure = PayloadAction<{isSuccess?: boolean; errorMessage?: string} | undefined>

/**
 * Without a payload, `apiResponceSuccess` becomes undefined, not false as in `noReviews`; compare
 * it with care.
 */
const failureOf = ({payload}: Failure) => ({
  ...noReviews,
  dataError: payload?.errorMessage,
  apiResponceSuccess: payload?.isSuccess,
})

const slice = createSlice({
  name: 'reviewRating',
  initialState,
  reducers: {
    // Puts the statistics back to the default, so that those of the previous product don't show
    // while this one loads.
    reviewRatingAPICall: state => ({
      ...state,
      ...noReviews,
      reviewResponseDataLoading: true,
      reviewStatistics: defaultReviewStatisticsValue,
    }),
    reviewRatingFilterAPICall: state => ({...state, ...noReviews, reviewResponseDataLoading: true}),
    reviewRatingAPISuccess: (state, action: Success) => ({
      ...state,
      ...reviewsOf(action),
      reviewStatistics: action.payload.apiResponse.reviewStatistics,
    }),
    reviewRatingFilterAPISuccess: (state, action: Success) => ({...state, ...reviewsOf(action)}),
    reviewRatingAPIFailure: (state, action: Failure) => ({
      ...state,
      ...failureOf(action),
      reviewStatistics: defaultReviewStatisticsValue,
    }),
    reviewRatingFilterAPIFailure: (state, action: Failure) => ({...state, ...failureOf(action)}),
    submitReviewAPICall: state => ({...state, isSubmitLoading: true, isSubmitReviewSuccess: false}),
    submitReviewAPISuccess: state => ({...state, isSubmitLoading: false, isSubmitReviewSuccess: true}),
    // Needn't clear `isSubmitReviewSuccess`: the call before it has done so.
    submitReviewAPIFailure: state => ({...state, isSubmitLoading: false}),
    // Makes the form ready for another review; without it, the last success would still be set
    // when the form opens again.
    resetFeedbackState: state => ({...state, isSubmitLoading: false, isSubmitReviewSuccess: false}),
  },
})

export const reviewRatingReducer = slice.reducer
export const {
  reviewRatingAPICall,
  reviewRatingFilterAPICall,
  reviewRatingAPISuccess,
  reviewRatingFilterAPISuccess,
  reviewRatingAPIFailure,
  reviewRatingFilterAPIFailure,
  submitReviewAPICall,
  submitReviewAPISuccess,
  submitReviewAPIFailure,
  resetFeedbackState,
} = slice.actions
