import {getTrendingData} from '@/api/search'
import {normalizeTrendingAPIResponse, normalizeTypeaheadAPIResponse} from '@/normalize/search'
import {
  trendingAPIFailure,
  trendingAPISuccess,
  typeaheadAPICall,
  typeaheadAPIFailure,
  typeaheadAPISuccess,
} from '@/slices/search'
import {TRENDING_ID} from '@/utils/constants/catalogue'
import {listWorkflow} from './workflow'

export const fetchTrendingData = listWorkflow({
  api: () => getTrendingData(TRENDING_ID),
  normalize: normalizeTrendingAPIResponse,
  success: trendingAPISuccess,
  failure: () => trendingAPIFailure(),
})

export const fetchTypeaheadData = listWorkflow({
  start: typeaheadAPICall,
  api: ({typeAhead}: {typeAhead: string}) => getTrendingData(typeAhead),
  normalize: normalizeTypeaheadAPIResponse,
  success: typeaheadAPISuccess,
  failure: () => typeaheadAPIFailure(),
})
