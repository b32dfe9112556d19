/*
 * Holds the Redux state behind search: the trending section, the typeahead suggestions, one
 * loading flag that both share, and the flag for Cancel. A typeahead request drops the old
 * suggestions and raises the loading flag, and the success or failure action lowers it. Reducers
 * return a copy of the state, so fields that an action doesn't name keep their values.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ListResult} from '@/normalize/result'
import type {Keywords, SuggestionSection} from '@/normalize/search'

type SearchState = {
  /** At most one section. */
  trendingData: SuggestionSection[]
  typeaheadSuggestions: Keywords
  dataLoading: boolean
  /** True if the search was opened from the results. Its Cancel button then returns to them. */
  isCancelClicked: boolean
}

const initialState: SearchState = {
  trendingData: [],
  typeaheadSuggestions: {},
  dataLoading: false,
  isCancelClicked: false,
}

const slice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    // Wraps the single section in a list. A response without data keeps the section already
    // stored, while a failure empties the list.
    trendingAPISuccess: (state, {payload}: PayloadAction<ListResult<SuggestionSection | undefined>>) => ({
      ...state,
      trendingData: payload.responseData ? [payload.responseData] : state.trendingData,
      dataLoading: false,
    }),
    trendingAPIFailure: state => ({...state, trendingData: [], dataLoading: false}),
    typeaheadAPICall: state => ({...state, typeaheadSuggestions: {}, dataLoading: true}),
    // `??` falls back only on null or undefined, so an empty suggestions object from the response
    // is still stored.
    typeaheadAPISuccess: (state, {payload}: PayloadAction<ListResult<Keywords | undefined>>) => ({
      ...state,
      typeaheadSuggestions: payload.responseData ?? state.typeaheadSuggestions,
      dataLoading: false,
    }),
    typeaheadAPIFailure: state => ({...state, typeaheadSuggestions: {}, dataLoading: false}),
    navigationOnClickOfCancel: (state, {payload}: PayloadAction<{isCancel: boolean}>) => ({
      ...state,
      isCancelClicked: payload.isCancel,
    }),
  },
})

export const searchReducer = slice.reducer
export const {
  trendingAPISuccess,
  trendingAPIFailure,
  typeaheadAPICall,
  typeaheadAPISuccess,
  typeaheadAPIFailure,
  navigationOnClickOfCancel,
} = slice.actions
