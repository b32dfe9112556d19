import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {defaultReviewStatisticsValue} from '@/normalize/reviews'
import {GET_REVIEW_LISTING_API} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {ReviewListingRequest, ReviewRecord} from '@/types/product'
import {PAYLOAD_CONSTANT_VALUE} from './reviewChoices'

export type ReviewFilter = Pick<ReviewListingRequest, 'keyword' | 'rating' | 'sort'>
export type ReviewListingState = ReturnType<typeof useReviewListing>

type Query = ReviewFilter & {page: number}

/** Not to another keyword, because the shopper may still be typing in the search field. */
const canGoBack = (from: Query, to: Query) => from !== to && from.keyword === to.keyword

const isFiltered = ({keyword, rating}: ReviewFilter) => Boolean(keyword || rating)

/** One page of a product's reviews, reloaded on focus, on pull to refresh and for each new page, sort or filter. */
export const useReviewListing = (productId: string, refreshing: boolean) => {
  const isFocused = useIsFocused()
  // One object, so that a new sort or filter is never requested with the old page's offset.
  const [query, setQuery] = useState<Query>({page: 1})
  const reviews = useAppSelector(state => state.reviewRatingReducer.reviews)
  const total = useAppSelector(state => state.reviewRatingReducer.totalReviewResult)
  const isLoading = useAppSelector(state => state.reviewRatingReducer.reviewResponseDataLoading)
  // A filtered response has no statistics, and those in the slice may belong to a product opened since.
  const [statistics, setStatistics] = useState(defaultReviewStatisticsValue)
  const [lastPage, setLastPage] = useState<{query: Query; reviews: ReviewRecord[]; total: number}>()
  const [hasFailed, setHasFailed] = useState(false)
  const restored = useRef<Query>(undefined)

  const {send} = useRequest(GET_REVIEW_LISTING_API, {
    select: state => state.reviewRatingReducer,
    onAnswer: (answer, request) => {
      const {apiResponceSuccess: isSuccess = false} = answer
      setHasFailed(!isSuccess)
      if (isSuccess) {
        setLastPage({query, reviews: answer.reviews, total: answer.totalReviewResult})
        if (!isFiltered(request)) setStatistics(answer.reviewStatistics)
      } else if (lastPage && canGoBack(query, lastPage.query)) {
        // Restores the previous page, stars and sort order, without requesting them again.
        restored.current = lastPage.query
        setQuery(lastPage.query)
      }
    },
  })
  const fetchReviews = useEffectEvent((wanted: Query, _refreshing: boolean) => {
    const isRestored = restored.current === wanted
    restored.current = undefined
    if (isRestored) return
    const {page, ...filter} = wanted
    const size = PAYLOAD_CONSTANT_VALUE.SIZE
    send({productId, ...filter, offset: (page - 1) * size, size})
  })
  useEffect(() => {
    if (isFocused) fetchReviews(query, refreshing)
  }, [isFocused, query, refreshing])

  return {
    query,
    ...(hasFailed && !isLoading && lastPage?.query === query ? lastPage : {reviews, total}),
    isLoading,
    isFiltered: isFiltered(query),
    statistics,
    setFilter: (name: keyof ReviewFilter, value?: string) =>
      setQuery(current => (current[name] === value ? current : {...current, [name]: value, page: 1})),
    showPage: (page: number) => setQuery(current => ({...current, page})),
  }
}
