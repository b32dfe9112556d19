/*
 * Loads the onboarding and the welcome content, each into its own slice through a shared workflow
 * that is given the API function, the normalizer and the two outcome actions.
 */
import {put} from 'redux-saga/effects'
import {getOnboardingContentDetails, getWelcomeContentDetails} from '@/api/content'
import {normalizeHomeContentResponse, normalizeWelcomeContentResponse} from '@/normalize/content'
import {onboardingContentFailure, onboardingContentSuccess, resetOnboarding} from '@/slices/onboardingContent'
import {welcomeContentFailure, welcomeContentSuccess} from '@/slices/welcomeContent'
import {recordWorkflow} from './workflow'

export const getOnboardingContent = recordWorkflow({
  api: getOnboardingContentDetails,
  normalize: normalizeHomeContentResponse,
  success: onboardingContentSuccess,
  failure: onboardingContentFailure,
})

/**
 * Sends no request and only puts an action, so it needs none of the workflow's failure handling.
 */
export function* resetOnboardingContentState() {
  yield put(resetOnboarding())
}

export const fetchWelcomeContent = recordWorkflow({
  api: getWelcomeContentDetails,
  normalize: normalizeWelcomeContentResponse,
  success: welcomeContentSuccess,
  failure: welcomeContentFailure,
})
