/*
 * Holds the category record that belongs to a list page, along with the state of its request. Each
 * action replaces the whole state, so a category never outlasts the next call.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {CategoryResult} from '@/normalize/categories'
import type {CategoryRecord} from '@/types/category'

/** Written but never read: `dataLoading`, `dataError`. */
type PlpCategoryState = {
  dataLoading: boolean
  dataError?: string | number
  /** The category of the current list page. */
  plpCategoryData: Partial<CategoryRecord>
}

const initialState: PlpCategoryState = {dataLoading: false, dataError: undefined, plpCategoryData: {}}

const slice = createSlice({
  name: 'plpCategory',
  initialState,
  reducers: {
    // Empties `plpCategoryData` to `{}` rather than undefined. Readers can access its fields
    // without a check, but must expect each to be missing while loading or after a failure.
    plpCategoryAPICall: () => ({...initialState, dataLoading: true}),
    plpCategoryAPISuccess: (_, {payload}: PayloadAction<CategoryResult<CategoryRecord>>) => ({
      ...initialState,
      plpCategoryData: payload.responseData,
    }),
    plpCategoryAPIFailure: (_, {payload}: PayloadAction<{errorMessage?: string | number} | undefined>) => ({
      ...initialState,
      dataError: payload?.errorMessage,
    }),
  },
})

export const plpCategoryReducer = slice.reducer
export const {plpCategoryAPICall, plpCategoryAPISuccess, plpCategoryAPIFailure} = slice.actions
