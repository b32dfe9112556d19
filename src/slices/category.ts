/*
 * Keeps the results of four category requests: the whole tree, a subcategory, the featured
 * categories and the top categories. Each has a call that clears its own data, a success that
 * fills it and a failure that clears it again. Loading flag and error are shared, so with two
 * requests under way the first to settle sets both fields for the other too. The small helpers
 * below supply these shared fields, and each reducer adds its own data to them.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {CategoryResult, CategorySection} from '@/normalize/categories'
import type {CategoryRecord} from '@/types/category'

type CategoryState = {
  /** The whole category tree: one section after a success. */
  categoryData: CategorySection[]
  subCategoryData: Partial<CategoryRecord>
  /** One flag and one error for all four requests. */
  dataLoading: boolean
  dataError?: string | number
  featuredCategoryData: CategorySection[]
  /** The departments of the category tree. Undefined after an empty response. */
  couponsCategoryData?: CategoryRecord[]
  /** An empty object while a request runs and after a failure. */
  topCategoryData: CategoryRecord[] | Record<string, never>
}

const initialState: CategoryState = {
  categoryData: [],
  subCategoryData: {},
  dataLoading: false,
  dataError: undefined,
  featuredCategoryData: [],
  couponsCategoryData: [],
  topCategoryData: [],
}

/**
 * The payload may be missing; the error is then undefined although the request failed.
 */
type Failure = PayloadAction<{errorMessage?: string | number} | undefined>

/**
 * Works for arrays as well, whose keys are their positions: both {} and [] give false.
 */
const hasFields = (record: object) => Object.keys(record).length > 0
/**
 * Starting a request also removes the error of an earlier one, whichever of the four it came from.
 */
const loading = {dataLoading: true, dataError: undefined}
const done = {dataLoading: false, dataError: undefined}
const failedWith = ({payload}: Failure) => ({dataLoading: false, dataError: payload?.errorMessage})

const slice = createSlice({
  name: 'category',
  initialState,
  reducers: {
    // Emptying the tree here is what keeps it at one section, since the success appends to it.
    categoryAPICall: state => ({...state, ...loading, categoryData: [], couponsCategoryData: []}),
    // Departments are taken from the response even when it is empty, which leaves them undefined,
    // while the tree gains a section only from a response with fields.
    categoryAPISuccess: (state, {payload}: PayloadAction<CategoryResult<CategorySection>>) => ({
      ...state,
      ...done,
      couponsCategoryData: payload.responseData.data,
      categoryData: hasFields(payload.responseData)
        ? [...state.categoryData, payload.responseData]
        : state.categoryData,
    }),
    categoryAPIFailure: (state, action: Failure) => ({
      ...state,
      ...failedWith(action),
      categoryData: [],
      couponsCategoryData: [],
    }),

    subCategoryAPICall: state => ({...state, ...loading, subCategoryData: {}}),
    // An empty response counts as a failure here: loading ends, the error comes from the message
    // in the same payload, and the subcategory keeps the {} set by the call.
    subCategoryAPISuccess: (state, action: PayloadAction<CategoryResult<CategoryRecord>>) =>
      hasFields(action.payload.responseData)
        ? {...state, ...done, subCategoryData: action.payload.responseData}
        : {...state, ...failedWith(action)},
    subCategoryAPIFailure: (state, action: Failure) => ({
      ...state,
      ...failedWith(action),
      subCategoryData: {},
    }),

    featuredCategoryAPICall: state => ({...state, ...loading, featuredCategoryData: []}),
    // Appends like the tree does. Two answers after a single call would leave two sections, so
    // each request has to begin with its call.
    featuredCategoryAPISuccess: (state, {payload}: PayloadAction<CategoryResult<CategorySection>>) => ({
      ...state,
      ...done,
      featuredCategoryData: hasFields(payload.responseData)
        ? [...state.featuredCategoryData, payload.responseData]
        : state.featuredCategoryData,
    }),
    featuredCategoryAPIFailure: (state, action: Failure) => ({
      ...state,
      ...failedWith(action),
      featuredCategoryData: [],
    }),

    // Sets an object and not a list, so code that reads the data while loading can't rely on
    // length or map.
    topCategoryAPICall: state => ({...state, ...loading, topCategoryData: {}}),
    // Ends loading without touching data or error. After a call the data therefore stays {}.
    topCategoryAPICancelled: state => ({...state, dataLoading: false}),
    // An empty list has no keys and is not stored. After a call, [] leaves {} in place, so an
    // answer without categories looks the same as none.
    topCategoryAPISuccess: (state, {payload}: PayloadAction<CategoryResult<CategoryRecord[]>>) => ({
      ...state,
      ...done,
      topCategoryData: hasFields(payload.responseData) ? payload.responseData : state.topCategoryData,
    }),
    topCategoryAPIFailure: (state, action: Failure) => ({
      ...state,
      ...failedWith(action),
      topCategoryData: {},
    }),
  },
})

export const categoryReducer = slice.reducer
export const {
  categoryAPICall,
  categoryAPISuccess,
  categoryAPIFailure,
  subCategoryAPICall,
  subCategoryAPISuccess,
  subCategoryAPIFailure,
  featuredCategoryAPICall,
  featuredCategoryAPISuccess,
  featuredCategoryAPIFailure,
  topCategoryAPICall,
  topCategoryAPICancelled,
  topCategoryAPISuccess,
  topCategoryAPIFailure,
} = slice.actions
