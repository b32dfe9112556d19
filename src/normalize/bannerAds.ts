/*
 * Reads the ad slots of a banner response by holding its `ads` against a fixed shape; if that
 * yields nothing, the slots are an empty list.
 */
import type {ApiCallResult} from '@/network/AppRepository'
import type {BannerAdSlot, BannerAdsResponse} from '@/types/bannerAd'
import {keepShape, type Shape} from '@/utils/contentDocument'
import {type ListResult, normalizeListResponse} from './result'

const slots: Shape = [{banners: [{inHouseAd: 'text', appCTAUrl: 'text', coupons: [{}]}]}]

export const normalizeBannerAdsResponse = (
  answer: ApiCallResult<BannerAdsResponse>,
): ListResult<BannerAdSlot[]> =>
  normalizeListResponse(answer, ({ads}) => keepShape<BannerAdSlot[]>(ads, slots) ?? [], [])
