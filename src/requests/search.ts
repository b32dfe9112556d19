/*
 * Fetches trending terms and typeahead suggestions for the search slice. Both go through the same
 * API function, the first with a fixed id and the second with the text typed so far, and differ in
 * how the answer is normalized and which actions report it.
 */
import {call, put} from 'redux-saga/effects'
import {getTrendingData} from '@/api/search'
import type {ApiCallResult} from '@/network/AppRepository'
import {type Keywords, normalizeTrendingAPIResponse, normalizeTypeaheadAPIResponse} from '@/normalize/search'
import {
  trendingAPIFailure,
  trendingAPISuccess,
  typeaheadAPICall,
  typeaheadAPIFailure,
  typeaheadAPISuccess,
} from '@/slices/search'
import {TRENDING_ID} from '@/utils/constants/catalogue'
import {listWorkflow, workflow} from './workflow'

/** Any response that can't be used leaves the terms as they were. */
export const fetchTrendingData = workflow(
  () => trendingAPIFailure(),
  function* () {
    const answer: ApiCallResult<Keywords> = yield call(getTrendingData, TRENDING_ID)
    yield put(answer ? trendingAPISuccess(normalizeTrendingAPIResponse(answer)) : trendingAPIFailure())
  },
)

export const fetchTypeaheadData = listWorkflow({
  start: typeaheadAPICall,
  api: ({typeAhead}: {typeAhead: string}) => getTrendingData(typeAhead),
  normalize: normalizeTypeaheadAPIResponse,
  success: typeaheadAPISuccess,
  // The wrapper drops any argument, so the action goes out without a payload.
  failure: () => typeaheadAPIFailure(),
})
