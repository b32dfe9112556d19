/*
 * Holds the state of the onboarding content request, built by `createApiSlice`.
 */
import {createApiSlice} from './createApiSlice'

/**
 * The data may be a string or an object, so a reader must check which one it got.
 */
const slice = createApiSlice({
  name: 'onboardingContentSlice',
  fields: [
    'onboardingContentLoading',
    'onboardingContentSuccess',
    'onboardingContentError',
    'onboardingContentData',
  ],
  actions: [
    'onboardingContentAPICall',
    'onboardingContentSuccess',
    'onboardingContentFailure',
    'resetOnboarding',
  ],
  emptyData: undefined as string | object | undefined,
})

export const onboardingContentReducer = slice.reducer
export const {onboardingContentAPICall, onboardingContentSuccess, onboardingContentFailure, resetOnboarding} =
  slice.actions
