import type {ApiCallResult} from '../network/AppRepository'
import type {BannerAdSlot, BannerAdsResponse} from '../types/bannerAd'
import {type ListResult, normalizeListResponse} from './result'

export const normalizeBannerAdsResponse = (
  answer: ApiCallResult<BannerAdsResponse>,
): ListResult<BannerAdSlot[]> => normalizeListResponse(answer, ({ads}) => ads ?? [], [])
