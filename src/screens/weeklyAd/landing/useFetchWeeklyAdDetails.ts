/*
 * Chooses between the record the caller passed and a freshly loaded publication. The stored ad
 * name decides whether the selected ad is the current one, and only then does the query run by
 * itself. Until it succeeds, or if it fails, the caller's record stays in use.
 */
import {useQuery} from '@tanstack/react-query'
import {getFeaturedWeeklyAdDetail} from '@/api/marketing'
import {getDefaultStoreNumber, getWeeklyAdId, getWeeklyAdName} from '@/config/configuration'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {usePreferredStore, useStored} from '@/hooks/useStored'
import {readProfile} from '@/localStorage/profile'
import {isSuccess} from '@/normalize/result'
import {normalizeAdsAndBooksResponse} from '@/normalize/weeklyAd'
import type {ScreenProps} from '@/types/routes'
import {QueryKeys} from '@/utils/constants/queryKeys'

type Params = ScreenProps<'AdsBooksLanding'>['route']['params']

/** The publication to show. The current weekly ad is loaded with its coupons, any other is the caller's record. */
export const useFetchWeeklyAdDetails = ({selectedAd, storeId, isComingFromStoreDetail}: Params = {}) => {
  const preferredStore = usePreferredStore()
  const adId = useStored(getWeeklyAdId)
  const currentAdName = useStored(getWeeklyAdName)
  // Without the first check, a missing stored name would equal a missing selected name and pass as
  // the current ad.
  const isCurrentAd = Boolean(currentAdName) && selectedAd?.name === currentAdName
  // A visit from the store details uses exactly the store passed in, without falling back to the
  // preferred or default store.
  const storeNumber = isComingFromStoreDetail
    ? storeId
    : (preferredStore?.storeNumber ?? getDefaultStoreNumber())

  const isEnabled = isCurrentAd && Boolean(adId)
  const {data, error, isFetching, refetch} = useQuery({
    queryKey: [QueryKeys.WeeklyDetailsAdData, preferredStore?.storeId, storeNumber, adId, selectedAd?.id],
    // The query library treats `undefined` as a failed query, so an empty answer is stored as
    // `null` and turned back below.
    queryFn: async () =>
      (await getFeaturedWeeklyAdDetail({cid: readProfile()?.cid, storeId: storeNumber, adId})) ?? null,
    enabled: isEnabled,
  })
  useOnNewAudience(() => {
    // `refetch` ignores `enabled`, so the condition has to be repeated here.
    if (isEnabled) refetch()
  })
  const answer = data ?? undefined
  const hasDetail = isSuccess(answer)
  // Ignores an error that an earlier visit has left in the cache.
  const isLoading = isFetching && !hasDetail
  const {statusCode} = useQueryErrorHandler({data: isLoading ? undefined : data, error})

  return {
    adData: hasDetail ? normalizeAdsAndBooksResponse(answer).responseData[0] : selectedAd,
    isCurrentAd,
    isLoading,
    statusCode,
    storeNumber,
  }
}
