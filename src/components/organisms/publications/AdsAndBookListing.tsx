/*
 * Lists publications as pressable rows that open the landing screen, or shows an error instead
 * when the status code calls for it. The data and the code come from the caller; the store details
 * come from the route and are passed on with the selected publication.
 */
import {View} from 'react-native'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {useNavigation} from '@/hooks/useNavigation'
import type {PublicationRecord} from '@/types/weeklyAd'
import {formatDateToMonthDay} from '@/utils/dates'
import RouteNames from '@/utils/routeNames'
import {KxAdRowView} from './KxAdRowView'
import {isPublicationsError, PublicationsError} from './PublicationsError'
import {useAdsBooksParams} from './useAdsAndBooks'

export const AdsAndBookLandingLabel = 'AdsAndBookLanding'

type AdsAndBookListingProps = {
  publicationData: PublicationRecord[]
  /** From `useAdsAndBooks`. */
  errorCode: number | undefined
}

/** Empty for an invalid date. */
const toMonthDay = (date = '') => (Number.isNaN(Date.parse(date)) ? '' : formatDateToMonthDay(date))

export function AdsAndBookListing({publicationData, errorCode}: AdsAndBookListingProps) {
  const navigation = useNavigation()
  // The params may be empty, so the flag gets a default while the store ID can stay undefined.
  const {isComingFromStoreDetail = false, storeId} = useAdsBooksParams()
  // Replaces the whole list, even if there are publications. A code of 500 does this; 400 or
  // undefined doesn't. The hooks stay above this return so that they run in every render.
  if (isPublicationsError(errorCode)) return <PublicationsError statusCode={errorCode} />

  const open = (selectedAd: PublicationRecord) =>
    navigation.navigate(RouteNames.adsAndBooksLanding, {selectedAd, isComingFromStoreDetail, storeId})

  // The row shows its dates only as a pair, so one invalid date hides both.
  return (
    <View role="group" accessibilityLabel={AdsAndBookLandingLabel}>
      {publicationData.map(publication => (
        <RowBoundary key={publication.id} item={publication}>
          <KxAdRowView
            imageURL={publication.storefrontImages?.carouselOrganic}
            title={publication.name}
            validFrom={toMonthDay(publication.validFrom)}
            validTo={toMonthDay(publication.validTo)}
            onPress={() => open(publication)}
            showLeftImage
            showRightIcon
            showDivider
          />
        </RowBoundary>
      ))}
    </View>
  )
}
