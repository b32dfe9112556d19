/*
 * Lists the reviews of a product with filters, sorting, pages and statistics, and counts the votes
 * on them. `listReviews` filters and sorts the stored reviews, turns one page of them into
 * records, and gives the whole filtered list to `statistics`. `giveFeedback` raises the counts
 * that the relevance and helpfulness orders compare, so a vote can move a review in the next
 * listing.
 */
import type {ReviewData} from '../data/types'
import {entryOf, type Handler, noContent, ok, Refusal, type Route} from '../router'
import type {State} from '../state'
import {findProduct} from './products'

/**
 * Optional lists become empty ones, so that a reader can loop over `photos` and `clientResponses`
 * without a check.
 */
const record = (review: ReviewData) => ({
  id: review.id,
  rating: review.rating,
  title: review.title,
  userNickname: review.userNickname,
  submissionTime: review.submissionTime,
  reviewText: review.reviewText,
  recommended: review.recommended,
  quality: review.quality,
  value: review.value,
  photos: (review.photos ?? []).map(url => ({images: {NORMAL: url}})),
  sourceClient: review.sourceClient,
  feedback: {totalPositiveFeedbackCount: review.helpful, totalNegativeFeedbackCount: review.notHelpful},
  syndicationSource: review.syndicationSource,
  clientResponses: review.clientResponses ?? [],
})

/**
 * All figures describe the reviews passed in, so they follow the filters of the listing. Ratings
 * of 5, 4 and 4 give an average of 13 / 3, rounded to 4.3, and two distribution rows: 4 with a
 * count of 2, then 5 with a count of 1. An empty list gives an average of 0 instead of a division
 * by zero.
 */
const statistics = (reviews: ReviewData[]) => {
  const count = (fits: (review: ReviewData) => boolean) => reviews.filter(fits).length
  const sum = reviews.reduce((total, {rating}) => total + rating, 0)
  return {
    // Without the ratings that no review has.
    ratingDistribution: [1, 2, 3, 4, 5]
      .map(ratingValue => ({ratingValue, count: count(({rating}) => rating === ratingValue)}))
      .filter(row => row.count > 0),
    recommendedCount: count(({recommended}) => recommended),
    // Rounded like the rating of the product record, so that both read the same on one page.
    averageOverallRating: reviews.length > 0 ? Math.round((sum / reviews.length) * 10) / 10 : 0,
    totalReviewCount: reviews.length,
    overallRatingRange: 5,
  }
}

/**
 * As usual for `sort`, a negative result puts `one` first.
 */
type Order = (one: ReviewData, other: ReviewData) => number

const newest: Order = (one, other) => Date.parse(other.submissionTime) - Date.parse(one.submissionTime)
const most: Order = (one, other) => other.helpful - one.helpful

/**
 * A comparison that ends in 0 is falsy, so `||` moves on to the date and puts the newer of two
 * equal reviews first.
 */
const orders: Record<string, Order> = {
  // Compares the helpful votes minus the unhelpful ones. A review with 5 and 1 scores 4 and
  // precedes one with 6 and 3, which scores 3, although `MOST_HELPFUL` puts the second one first.
  MOST_RELEVANT: (one, other) =>
    other.helpful - other.notHelpful - (one.helpful - one.notHelpful) || newest(one, other),
  MOST_HELPFUL: (one, other) => most(one, other) || newest(one, other),
  HIGHEST_TO_LOWEST_RATING: (one, other) => other.rating - one.rating || newest(one, other),
  LOWEST_TO_HIGHEST_RATING: (one, other) => one.rating - other.rating || newest(one, other),
  MOST_RECENT: newest,
}

const listReviews: Handler = ({params, query}, state) => {
  const product = findProduct(state, params.id)
  // An empty keyword is part of every text, so without one this filter keeps all reviews.
  const keyword = (query.get('keyword') ?? '').trim().toLowerCase()
  const rating = query.get('rating')
  const order = entryOf(orders, query.get('sort') || 'MOST_RELEVANT')
  if (!order) throw new Refusal(400, 'Unknown sort')
  const found = state.reviews
    .all()
    .filter(review => review.productId === product.id)
    .filter(review => !rating || review.rating === Number(rating))
    .filter(({title, reviewText}) => `${title} ${reviewText}`.toLowerCase().includes(keyword))
    .sort(order)
  // A missing, zero or non-numeric `size` means 8, so `offset=8` without a size returns the ninth
  // to the sixteenth review.
  const offset = Number(query.get('offset') ?? 0)
  return ok({
    reviews: found.slice(offset, offset + (Number(query.get('size')) || 8)).map(record),
    reviewStatistics: statistics(found),
    totalResults: found.length,
  })
}

/**
 * A review of another product is refused just like an unknown id, because both fail the same
 * comparison.
 */
const findReview = (state: State, productId: string, reviewId: string) => {
  const review = state.reviews.get(reviewId)
  if (review?.productId !== productId) throw new Refusal(404, 'We could not find this review')
  return review
}

const giveFeedback: Handler = ({params}, state) => {
  const review = findReview(state, params.id, params.reviewId)
  // The two path parts are checked as a pair, so `REPORT POSITIVE` is refused although each part
  // occurs in a valid pair. A valid report changes no count and gets the same empty response as a
  // vote.
  const kind = `${params.feedbackType} ${params.vote}`
  if (kind === 'HELPFULNESS POSITIVE') state.reviews.patch(review.id, {helpful: review.helpful + 1})
  else if (kind === 'HELPFULNESS NEGATIVE')
    state.reviews.patch(review.id, {notHelpful: review.notHelpful + 1})
  else if (kind !== 'REPORT INAPPROPRIATE') throw new Refusal(400, 'Unknown feedback')
  return noContent
}

export const reviewRoutes: Route[] = [
  ['GET', '/product-exp-svc/v1/products/:id/reviews', listReviews],
  ['PUT', '/product-exp-svc/v1/products/:id/reviews/:reviewId/:feedbackType/:vote', giveFeedback],
]
