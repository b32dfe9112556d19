/*
 * Loads the featured weekly ad for the preferred store and takes the products of its first
 * category. The query is keyed by store and by a count of pulls, so a change of either fetches
 * anew. A new audience refetches under the same key, and a return to the foreground fetches on the
 * side and replaces the cached ad if the answer holds one.
 */
import {useQuery, useQueryClient} from '@tanstack/react-query'
import {useState} from 'react'
import {getFeaturedWeeklyAd} from '@/api/marketing'
import {KXProductCarouselType} from '@/components/organisms/productCarousel/carouselTypes'
import {getDefaultStoreNumber, getWeeklyAdId, getWeeklyAdPageSize} from '@/config/configuration'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnForeground} from '@/hooks/useOnForeground'
import {useOnNewAudience} from '@/hooks/useOnNewAudience'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {getSessionNumber} from '@/localStorage/session'
import {isSuccess} from '@/normalize/result'
import {normalizeAdsAndBooksResponse} from '@/normalize/weeklyAd'
import {linkName} from '@/utils/analyticsNames'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/**
 * The default store applies when the number is undefined. Without an ad id or a page size no
 * request is sent, and null is returned because a query must not resolve to undefined.
 */
const fetchFeaturedAd = async (storeNumber = getDefaultStoreNumber()) => {
  const adId = getWeeklyAdId()
  const adPageSize = getWeeklyAdPageSize()
  if (!adId || !adPageSize) return null
  return (
    (await getFeaturedWeeklyAd({cid: readProfile()?.cid, storeId: storeNumber, adPageSize, adId})) ?? null
  )
}

const useFetchWeeklyAdData = (refreshing: boolean) => {
  const queryClient = useQueryClient()
  const storeNumber = usePreferredStore()?.storeNumber
  const [pulls, setPulls] = useState({refreshing, count: 0})
  // Setting state during render makes React render again at once; the condition is then false, so
  // it doesn't loop. Going from false to true raises the count from 0 to 1, and going back leaves
  // it at 1, so one pull makes one fetch.
  if (pulls.refreshing !== refreshing) setPulls({refreshing, count: pulls.count + (refreshing ? 1 : 0)})

  const queryKey = [QueryKeys.WeeklyAdData, storeNumber ?? null, pulls.count]
  const {data, error, isLoading, refetch} = useQuery({queryKey, queryFn: () => fetchFeaturedAd(storeNumber)})
  const {isError} = useQueryErrorHandler({data, error})
  useOnNewAudience(() => void refetch())

  // A new week may have begun. Without its ad the shown one stays.
  const takeNextAd = async () => {
    // The number is read before the request and compared after it, so an answer that arrives in
    // another session isn't written to the cache. The key is the one from the same render as the
    // store number, which keeps answer and store together.
    const session = getSessionNumber()
    const answer = (await fetchFeaturedAd(storeNumber)) ?? undefined
    const hasAd = isSuccess(answer) && (answer.data.publicationList ?? []).length > 0
    if (hasAd && session === getSessionNumber()) queryClient.setQueryData(queryKey, answer)
  }
  useOnForeground(takeNextAd, {evenWhenHidden: true})
  return {data, isError, isLoading}
}

export const useWeeklyAdCarousel = (refreshing: boolean) => {
  const navigation = useNavigation()
  const {data, isError, isLoading} = useFetchWeeklyAdData(refreshing)
  const selectedAd = data && !isError ? normalizeAdsAndBooksResponse(data).responseData[0] : undefined
  // Pages are joined in order: three products and two give five. A gap at any level gives an empty
  // list.
  const productList = selectedAd?.categories?.[0]?.pages?.flatMap(page => page.products ?? []) ?? []

  const navigateToAds = () => {
    GAManager.trackLinkClick(linkName.VIEW_WEEKLY_AD, {event_parameter7: KXProductCarouselType.WEEKLY_AD})
    // The click is tracked even before an ad has loaded, but navigation needs one to pass on.
    if (selectedAd) navigation.navigate(RouteNames.adsAndBooksLanding, {selectedAd})
  }

  return {
    carouselName: getLocalizedString('WeeklyAd.FeaturedWeeklyAd'),
    productList,
    isLoading,
    navigateToAds,
  }
}
