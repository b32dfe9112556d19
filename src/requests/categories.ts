/*
 * Loads the category lists and stores each through its own set of slice actions. A handler is a
 * set of parts for listWorkflow: the action that marks the start, the API call, the normalizer for
 * its answer, and the actions for success and failure. Only the top categories have a step before
 * that, which decides whether a request is needed at all.
 */
import {put} from 'redux-saga/effects'
import {getCategory, getTopCategory} from '@/api/catalogue'
import {
  normalizeCategoryResponse,
  normalizePlpCategoryResponse,
  normalizeSubCategoryResponse,
  normalizeTopCategoryResponse,
} from '@/normalize/categories'
import {
  categoryAPICall,
  categoryAPIFailure,
  categoryAPISuccess,
  featuredCategoryAPICall,
  featuredCategoryAPIFailure,
  featuredCategoryAPISuccess,
  subCategoryAPICall,
  subCategoryAPIFailure,
  subCategoryAPISuccess,
  topCategoryAPICall,
  topCategoryAPICancelled,
  topCategoryAPIFailure,
  topCategoryAPISuccess,
} from '@/slices/category'
import {plpCategoryAPICall, plpCategoryAPIFailure, plpCategoryAPISuccess} from '@/slices/plpCategory'
import {CHANNEL_ID, MAIN_CATEGORY_ID} from '@/utils/constants/catalogue'
import type {TOP_CATEGORIES_DATA_CALL} from './actions'
import {listWorkflow} from './workflow'

/**
 * Shared by the handlers whose request names its category. It turns the payload's fields into the
 * separate arguments that getCategory takes.
 */
const getRequestedCategory = ({categoryId, channel}: {categoryId: string; channel: string}) =>
  getCategory(categoryId, channel)

export const fetchCategoryData = listWorkflow({
  start: categoryAPICall,
  // Takes nothing from the request: this list is always that of the main category.
  api: () => getCategory(MAIN_CATEGORY_ID, CHANNEL_ID),
  normalize: normalizeCategoryResponse,
  success: categoryAPISuccess,
  failure: categoryAPIFailure,
})

export const fetchSubCategoryData = listWorkflow({
  start: subCategoryAPICall,
  api: getRequestedCategory,
  normalize: normalizeSubCategoryResponse,
  success: subCategoryAPISuccess,
  failure: subCategoryAPIFailure,
})

/**
 * Uses the same normalizer as fetchCategoryData, but its own actions.
 */
export const fetchFeaturedCategoryData = listWorkflow({
  start: featuredCategoryAPICall,
  api: getRequestedCategory,
  normalize: normalizeCategoryResponse,
  success: featuredCategoryAPISuccess,
  failure: featuredCategoryAPIFailure,
})

export const fetchPlpCategoryData = listWorkflow({
  start: plpCategoryAPICall,
  api: getRequestedCategory,
  normalize: normalizePlpCategoryResponse,
  success: plpCategoryAPISuccess,
  failure: plpCategoryAPIFailure,
})

/**
 * Not exported, because fetchTopCategoryData has to catch a request without ids first.
 */
const fetchNamedCategories = listWorkflow({
  start: topCategoryAPICall,
  api: ({categoryIds}: {categoryIds: string}) => getTopCategory(categoryIds, CHANNEL_ID),
  normalize: normalizeTopCategoryResponse,
  success: topCategoryAPISuccess,
  failure: topCategoryAPIFailure,
})

/** Without ids no request is sent, but the loading flag of the request that this one cancelled must be cleared. */
export function* fetchTopCategoryData(request: ReturnType<typeof TOP_CATEGORIES_DATA_CALL>) {
  // With yield* the request runs as part of this generator, so cancelling this one stops it as
  // well.
  if (request.payload.categoryIds) yield* fetchNamedCategories(request)
  else yield put(topCategoryAPICancelled())
}
