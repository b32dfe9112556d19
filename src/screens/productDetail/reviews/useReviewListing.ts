import {useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '../../../hooks/useFocus'
import {useRequest} from '../../../hooks/useRequest'
import {defaultReviewStatisticsValue} from '../../../normalize/reviews'
import {GET_REVIEW_LISTING_API} from '../../../requests/actions'
import {useAppSelector} from '../../../slices/hooks'
import type {ReviewListingRequest} from '../../../types/product'
import {PAYLOAD_CONSTANT_VALUE} from './reviewChoices'

export type ReviewFilter = Pick<ReviewListingRequest, 'keyword' | 'rating' | 'sort'>
export type ReviewListingState = ReturnType<typeof useReviewListing>

type Query = ReviewFilter & {page: number}

const isFiltered = ({keyword, rating}: ReviewFilter) => Boolean(keyword || rating)

/** One page of a product's reviews: read at every focus, at a pull, and whenever the shopper asks for others. */
export const useReviewListing = (productId: string, refreshing: boolean) => {
  const isFocused = useIsFocused()
  // One record, so that a new sort or filter never goes out with the old page's offset.
  const [query, setQuery] = useState<Query>({page: 1})
  const reviews = useAppSelector(state => state.reviewRatingReducer.reviews)
  const total = useAppSelector(state => state.reviewRatingReducer.totalReviewResult)
  const isLoading = useAppSelector(state => state.reviewRatingReducer.reviewResponseDataLoading)
  const latestStatistics = useAppSelector(state => state.reviewRatingReducer.reviewStatistics)
  // A filtered answer brings no statistics, and those in the slice may be of a product that was opened meanwhile.
  const [ownStatistics, setOwnStatistics] = useState(defaultReviewStatisticsValue)

  const {send} = useRequest(GET_REVIEW_LISTING_API, {
    select: state => state.reviewRatingReducer.reviewStatistics,
    onAnswer: (statistics, request) => {
      if (!isFiltered(request)) setOwnStatistics(statistics)
    },
  })
  const fetchReviews = useEffectEvent(({page, ...filter}: Query, _refreshing: boolean) => {
    const size = PAYLOAD_CONSTANT_VALUE.SIZE
    send({productId, ...filter, offset: (page - 1) * size, size})
  })
  useEffect(() => {
    if (isFocused) fetchReviews(query, refreshing)
  }, [isFocused, query, refreshing])

  return {
    query,
    reviews,
    total,
    isLoading,
    isFiltered: isFiltered(query),
    statistics: isFiltered(query) ? ownStatistics : latestStatistics,
    setFilter: (name: keyof ReviewFilter, value?: string) =>
      setQuery(current => (current[name] === value ? current : {...current, [name]: value, page: 1})),
    showPage: (page: number) => setQuery(current => ({...current, page})),
  }
}
