/*
 * Sends a vote or a report on one review and keeps the outcome in two places: local storage
 * remembers accepted votes, and component state drives the returned counts and the reported mark.
 * A submission is checked against the stored votes and the store's loading flag before it is sent.
 * The answer then saves and counts the vote, or takes back the reported mark.
 */
import {useState} from 'react'
import {useStore} from 'react-redux'
import {useRequest} from '@/hooks/useRequest'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {SUBMIT_REVIEW_FEEDBACK} from '@/requests/actions'
import type {StoreState} from '@/slices/reducers'
import type {ReviewFeedbackRequest, ReviewRecord} from '@/types/product'
import {FEEDBACK_TYPE, FEEDBACK_VALUE} from './reviewChoices'

type Vote = ReviewFeedbackRequest['vote']

/**
 * Read anew at each use, so that saving appends to the current list and keeps votes on other
 * reviews.
 */
const readVotes = () =>
  LocalStorage.getItem<{id: string; value: Vote}[]>(StorageKeys.PDP_REVIEW_FEEDBACK_IDS) ?? []

const getCurrentReviewStoredInLocalStorage = (reviewId: string) =>
  readVotes().findLast(({id}) => id === reviewId)?.value

/** The shopper's vote or report on a review. Once the server has accepted it, it is counted and blocks a second one. */
export const useReviewFeedback = (productId: string, {id, feedback}: ReviewRecord) => {
  // Gives the loading flag at the moment of the press, without a subscription that would render
  // again.
  const {getState} = useStore<StoreState>()
  const [countedVote, setCountedVote] = useState(() => getCurrentReviewStoredInLocalStorage(id))
  const [isReported, setIsReported] = useState(false)

  const {send} = useRequest(SUBMIT_REVIEW_FEEDBACK, {
    select: state => state.reviewRatingReducer.isSubmitReviewSuccess,
    evenWhenHidden: true,
    onSettled: (isAccepted, {vote}) => {
      // A refused vote isn't stored, so it can be sent again.
      if (!isAccepted) return
      LocalStorage.saveItem(StorageKeys.PDP_REVIEW_FEEDBACK_IDS, [...readVotes(), {id, value: vote}])
    },
    onAnswer: (isAccepted, {vote}) => {
      if (isAccepted) setCountedVote(vote)
      else setIsReported(false)
    },
    onReplaced: () => setIsReported(false),
  })

  const submitFeedBack = (vote: Vote) => {
    // A second vote would cancel the running request, whose result would then stay unknown.
    if (getCurrentReviewStoredInLocalStorage(id) || getState().reviewRatingReducer.isSubmitLoading) return
    const isReport = vote === FEEDBACK_VALUE.INAPPROPRIATE
    send({
      productId,
      reviewId: id,
      feedbackType: isReport ? FEEDBACK_TYPE.REPORT : FEEDBACK_TYPE.HELPFULNESS,
      vote,
    })
    // Set before the answer arrives and taken back if the report is refused or replaced, whereas a
    // helpfulness vote is counted only once accepted.
    if (isReport) setIsReported(true)
  }

  // Adds the shopper's own vote to the loaded count: 4 becomes 5, and a missing count becomes 1.
  const withVote = (vote: Vote, count?: number) => (countedVote === vote ? (count ?? 0) + 1 : count)
  return {
    helpfulCount: withVote(FEEDBACK_VALUE.POSITIVE, feedback?.totalPositiveFeedbackCount),
    notHelpfulCount: withVote(FEEDBACK_VALUE.NEGATIVE, feedback?.totalNegativeFeedbackCount),
    isReported,
    submitFeedBack,
  }
}
