import {useEffect} from 'react'
import {encode} from '@/config/urls'
import {useIsFocused} from '@/hooks/useFocus'
import {GET_TRENDING_SEARCH_API, GET_TYPEAHEAD_SEARCH_API} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {KEYWORD, TYPEAHEAD_ID} from '@/utils/constants/catalogue'
import {limitTrendingData} from '@/utils/recentSearches'

export const SHORTEST_PHRASE = 2

/** The trending terms, and the suggestions for the typed text. */
export const useSuggestions = (text: string) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const {trendingData, typeaheadSuggestions, dataLoading} = useAppSelector(state => state.searchReducer)

  useEffect(() => {
    dispatch(GET_TRENDING_SEARCH_API())
  }, [dispatch])

  // Again at each focus, because a search in another tab replaces the suggestions.
  useEffect(() => {
    if (!isFocused || text.length < SHORTEST_PHRASE) return
    dispatch(GET_TYPEAHEAD_SEARCH_API({typeAhead: KEYWORD + encode(text) + TYPEAHEAD_ID}))
  }, [dispatch, isFocused, text])

  return {trending: limitTrendingData(trendingData), typeahead: typeaheadSuggestions, isLoading: dataLoading}
}
