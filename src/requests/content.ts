/*
 * Loads the content records of the app's screens, each into its own slice. All handlers are built
 * by recordWorkflow from an API call, a normalizer for its answer and the actions for success and
 * failure. They differ in two optional parts: the start action and the report.
 */
import {
  getBrowseContentDetails,
  getHomeContentDetails,
  getInstaCartContentDetails,
  getMenuContentDetails,
  getOccasionContentDetails,
} from '@/api/content'
import {
  normalizeBrowseContentResponse,
  normalizeHomeContentResponse,
  normalizeInstaCartContentResponse,
  normalizeMenuContentResponse,
  normalizeOccasionContentResponse,
} from '@/normalize/content'
import {browseContentAPICall, browseContentFailure, browseContentSuccess} from '@/slices/browseContent'
import {setError} from '@/slices/error'
import {homeContentAPICall, homeContentFailure, homeContentSuccess} from '@/slices/homeContent'
import {instaCartContentFailure, instaCartContentSuccess} from '@/slices/instaCartContent'
import {menuContentAPICall, menuContentFailure, menuContentSuccess} from '@/slices/menuContent'
import {
  occasionContentAPICall,
  occasionContentFailure,
  occasionContentSuccess,
} from '@/slices/occasionContent'
import {recordWorkflow} from './workflow'

/**
 * The parts belong together: the normalizer must fit the answer of the API call and give what the
 * success action stores.
 */
export const fetchHomeContent = recordWorkflow({
  start: homeContentAPICall,
  api: getHomeContentDetails,
  normalize: normalizeHomeContentResponse,
  success: homeContentSuccess,
  failure: homeContentFailure,
})

export const fetchMenuContent = recordWorkflow({
  start: menuContentAPICall,
  api: getMenuContentDetails,
  normalize: normalizeMenuContentResponse,
  success: menuContentSuccess,
  failure: menuContentFailure,
})

export const fetchBrowseContent = recordWorkflow({
  start: browseContentAPICall,
  api: getBrowseContentDetails,
  normalize: normalizeBrowseContentResponse,
  success: browseContentSuccess,
  failure: browseContentFailure,
})

/**
 * Has no start action, so unlike the other handlers it doesn't mark its slice as loading.
 */
export const fetchInstaCartContent = recordWorkflow({
  api: getInstaCartContentDetails,
  normalize: normalizeInstaCartContentResponse,
  success: instaCartContentSuccess,
  failure: instaCartContentFailure,
})

/**
 * The only handler here with a report: setError belongs to the error slice, apart from the failure
 * action of the content's own slice.
 */
export const fetchOccasionContent = recordWorkflow({
  start: occasionContentAPICall,
  api: getOccasionContentDetails,
  normalize: normalizeOccasionContentResponse,
  success: occasionContentSuccess,
  failure: occasionContentFailure,
  report: setError,
})
