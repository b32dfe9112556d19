/*
 * Runs review requests through the store against a simulated server, and checks that a failed
 * keyword search keeps the statistics loaded before it. Device and state are reset before each
 * test, so nothing carries over.
 */
import {waitFor} from '@testing-library/react-native'
import {sandbox} from '@/test/sandbox'
import {resetDevice} from '@/platform/__mocks__/device'
import {GET_REVIEW_LISTING_API, RESET_ALL_STATE} from './actions'
import {store} from './store'

/**
 * A function, so that each retry of `waitFor` reads the current state.
 */
const reviews = () => store.getState().reviewRatingReducer
const path = '/product-exp-svc/v1/products/7/reviews'

beforeEach(() => {
  resetDevice()
  store.dispatch(RESET_ALL_STATE())
})

it('keeps the product’s statistics through a search that fails', async () => {
  const reviewStatistics = {totalReviewCount: 3, ratingDistribution: [{ratingValue: 4, count: 3}]}
  sandbox.answer({method: 'GET', path, status: 200, body: {reviews: [], reviewStatistics, totalResults: 3}})
  store.dispatch(GET_REVIEW_LISTING_API({productId: '7', offset: 0, size: 8}))
  await waitFor(() => expect(reviews().apiResponceSuccess).toBe(true))
  // The server sent a count for rating 4 only. The list is filled up to ratings 1 to 5, so the 3
  // stands at index 3 among zeros.
  expect(reviews().reviewStatistics.ratingDistribution.map(({count}) => count)).toEqual([0, 0, 0, 3, 0])

  sandbox.answer({method: 'GET', path, drop: true})
  store.dispatch(GET_REVIEW_LISTING_API({productId: '7', offset: 0, size: 8, keyword: 'soft'}))
  await waitFor(() => expect(reviews().dataError).toBeTruthy())
  expect(reviews().reviewStatistics.totalReviewCount).toBe(3)
})
