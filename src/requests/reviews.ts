/*
 * Loads a product's reviews and sends review feedback, reporting both to the review rating slice.
 * A listing request reports through one of two sets of start, success and failure actions. The set
 * is worked out from the payload alone, so the workflow's body and its failure handler arrive at
 * the same one without sharing state. An answer then passes through a normalizer, whose isSuccess
 * picks the closing action.
 */
import {call, put} from 'redux-saga/effects'
import {getReviewList, submitFeedback} from '@/api/products'
import type {ApiCallResult} from '@/network/AppRepository'
import {normalizeReviewListingResponse, normalizeSubmitReviewFeedbackResponse} from '@/normalize/reviews'
import {
  resetFeedbackState,
  reviewRatingAPICall,
  reviewRatingAPIFailure,
  reviewRatingAPISuccess,
  reviewRatingFilterAPICall,
  reviewRatingFilterAPIFailure,
  reviewRatingFilterAPISuccess,
  submitReviewAPICall,
  submitReviewAPIFailure,
  submitReviewAPISuccess,
} from '@/slices/reviewRating'
import type {ReviewListingRequest, ReviewListingResponse} from '@/types/product'
import type {GET_REVIEW_LISTING_API, SUBMIT_REVIEW_FEEDBACK} from './actions'
import {workflow} from './workflow'

const all = {start: reviewRatingAPICall, success: reviewRatingAPISuccess, failure: reviewRatingAPIFailure}

/** A search or a star filter doesn't change the product's statistics. */
const filtered = {
  start: reviewRatingFilterAPICall,
  success: reviewRatingFilterAPISuccess,
  failure: reviewRatingFilterAPIFailure,
}

/**
 * An empty string counts as no filter: {keyword: ''} without a rating gives the unfiltered set,
 * {keyword: 'soft'} the filtered one.
 */
const actionsFor = ({rating, keyword}: ReviewListingRequest) => (rating || keyword ? filtered : all)

export const fetchReviewListing = workflow(
  (_, {payload}) => actionsFor(payload).failure(),
  function* ({payload}: ReturnType<typeof GET_REVIEW_LISTING_API>) {
    const {start, success, failure} = actionsFor(payload)
    // Comes before the request, so the feedback state is reset even if the listing then fails to
    // load.
    yield put(resetFeedbackState())
    yield put(start())
    const answer: ApiCallResult<ReviewListingResponse> = yield call(getReviewList, payload)
    // The normalizer needs an answer to work on, so without one the failure goes out with no
    // details.
    if (!answer) {
      yield put(failure())
      return
    }
    const result = normalizeReviewListingResponse(answer)
    yield put(result.isSuccess ? success(result) : failure(result))
  },
)

export const submitReviewFeedback = workflow(
  () => submitReviewAPIFailure(),
  function* ({payload}: ReturnType<typeof SUBMIT_REVIEW_FEEDBACK>) {
    yield put(submitReviewAPICall())
    const result = normalizeSubmitReviewFeedbackResponse(yield call(submitFeedback, payload))
    yield put(result.isSuccess ? submitReviewAPISuccess() : submitReviewAPIFailure())
  },
)
