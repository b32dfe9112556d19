/*
 * Keeps the slots of the banner ads and the state of their request, undefined standing for no
 * data.
 */
import type {BannerAdSlot} from '@/types/bannerAd'
import {createApiSlice} from './createApiSlice'

/**
 * The name bannerAdsSuccess serves both as a state field and as an action.
 */
const slice = createApiSlice({
  name: 'bannerAds',
  fields: ['bannerAdsLoading', 'bannerAdsSuccess', 'bannerAdsError', 'bannerAdsData'],
  actions: ['bannerAdsAPICall', 'bannerAdsSuccess', 'bannerAdsFailure', 'resetBannerAds'],
  emptyData: undefined as BannerAdSlot[] | undefined,
})

export const bannerAdsReducer = slice.reducer
export const {bannerAdsAPICall, bannerAdsSuccess, bannerAdsFailure, resetBannerAds} = slice.actions
