/*
 * Fetches weekly ad publications, banner ads and sponsored products, and reports interactions with
 * banner ads. The publication calls derive their headers from the request through `couponHeaders`.
 * The ad calls combine the session id of the request with the customer from the stored profile,
 * which is read anew for each call, so a change of profile takes effect with the next request.
 */
import {
  ADS_AND_BOOKS_API,
  BANNER_ADS_API,
  FEATURED_WEEKLY_AD_API,
  FEATURED_WEEKLY_AD_DETAILS_API,
  POST_BANNER_ADS_IMPRESSION_API,
  SPONSORED_PRODUCT_API,
} from '@/config/urls'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {AppRepository} from '@/network/AppRepository'
import type {
  BannerAdInteraction,
  BannerAdRequest,
  BannerAdsResponse,
  SponsoredProductRequest,
} from '@/types/bannerAd'
import type {SponsoredProductsResponse} from '@/types/product'
import type {PublicationsResponse} from '@/types/weeklyAd'
import {BANNER_PLACEMENT} from '@/utils/constants/bannerAds'
import {couponHeaders} from '@/utils/couponStorage'
import {reportStorePassedOn} from './storePassedOn'

const repository = new AppRepository()

export type PublicationsRequest = {
  /** The store's number, not its id as in other requests. */
  storeId?: string
  cid?: string
  shopperToken?: string
}

/**
 * Without a stored profile or `cid` the customer id is an empty string, so the field is still
 * there.
 */
const adHeaders = (sessionId: string) => ({sessionId, customerId: readProfile()?.cid ?? ''})

const identityHeaders = () => {
  const profile = readProfile()
  // Either a login or a stored `cid` is enough. An empty id becomes undefined: with `ciamId` 'x'
  // and an empty `iamAssociateCode`, the result has 'x' and undefined.
  return isUserAlreadyLoggedIn() || profile?.cid
    ? {ciamuuid: profile?.ciamId || undefined, 'Associate-Id': profile?.iamAssociateCode || undefined}
    : {}
}

export const getAdsAndBooks = async (request: PublicationsRequest) =>
  repository.getResponse<PublicationsResponse>(ADS_AND_BOOKS_API(request), couponHeaders(request))

export const getFeaturedWeeklyAd = async (
  request: PublicationsRequest & {adPageSize?: number; adId?: string},
) => repository.getResponse<PublicationsResponse>(FEATURED_WEEKLY_AD_API(request), couponHeaders(request))

export const getFeaturedWeeklyAdDetail = async (request: PublicationsRequest & {adId?: string}) =>
  repository.getResponse<PublicationsResponse>(
    FEATURED_WEEKLY_AD_DETAILS_API(request),
    couponHeaders(request),
  )

export const getBannerAds = async (request: BannerAdRequest) => {
  const {sessionId, placement, bannerSlotIds, category, brandPageUrl, searchTerm} = request
  // Empty optional fields become undefined. The search term counts only for the search placement:
  // with any other placement, 'milk' is dropped and the field is undefined.
  return repository.postRequest<BannerAdsResponse>(
    BANNER_ADS_API(request),
    {
      bannerSlotIds,
      category: category || undefined,
      brandPageUrl: brandPageUrl || undefined,
      searchTerm: (placement === BANNER_PLACEMENT.SEARCH && searchTerm) || undefined,
    },
    {...adHeaders(sessionId), ...identityHeaders()},
  )
}

/**
 * The ad id goes to the URL builder, and the body holds only the event. The time is the caller's
 * and isn't set here.
 */
export const postBannerAdsImpression = async (interaction: BannerAdInteraction) => {
  const {adId, eventType, timestamp, sessionId} = interaction
  return repository.postRequest(
    POST_BANNER_ADS_IMPRESSION_API(adId),
    {eventType, timestamp},
    adHeaders(sessionId),
  )
}

export const getSponsoredProduct = async (request: SponsoredProductRequest) => {
  reportStorePassedOn('getSponsoredProduct', request.storeId)
  // The `ciamuuid` is taken from the profile directly, without the login test of
  // `identityHeaders`.
  return repository.getResponse<SponsoredProductsResponse>(SPONSORED_PRODUCT_API(request), {
    ...adHeaders(request.sessionId),
    ciamuuid: readProfile()?.ciamId,
    feature: 'ibotta',
  })
}
