/*
 * Lists the publications of a store below the app header, a store header and a thin banner ad.
 * `useAdsAndBooks` supplies the list, its errors and whether the user came from a store's details,
 * while `useBannerAds` supplies the ad separately. Without a store, a banner replaces the store
 * header and `NoStoreForAds` appears above the listing. Two effects work beside the display: one
 * clears a stored coupon change on mount, the other reports screen views on focus.
 */
import {useEffect, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {LoadFailure} from '@/components/layout/LoadFailure'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {AdsAndBookListing} from '@/components/organisms/publications/AdsAndBookListing'
import {useAdsAndBooks} from '@/components/organisms/publications/useAdsAndBooks'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {NoStoreSelectedBannerHomeScreen} from '@/components/organisms/storeHeader/NoStoreSelectedBannerHomeScreen'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import {reportScreen} from '@/hooks/useScreenView'
import {usePreferredStore} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {NoStoreForAds} from './NoStoreForAds'

/**
 * Kept outside the component, so that the hook gets the same object on each render. It asks for
 * one slot with at most one ad, hence the single banner read below.
 */
const bannerParams = {
  placement: BANNER_PLACEMENT.RUN_OF_SITE,
  bannerSlotIds: [{slotId: BANNER_TYPE.THIN_BANNER, maxNumberOfAds: 1}],
}

/** A store's current publications. */
export function AdsBooksScreen() {
  const navigation = useNavigation()
  const {
    isLoading,
    publicationList,
    errorCode,
    isUnanswered,
    retry,
    showBackIcon,
    isComingFromStoreDetail,
    storeAddress,
  } = useAdsAndBooks()
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds(bannerParams)
  const banner = bannerAds?.[0]?.banners?.[0]
  const storeId = usePreferredStore()?.storeId
  // Coming from a store's details counts as having a store, even if no preferred one is saved; the
  // header then also gets `hideChangeStore`.
  const hasStore = isComingFromStoreDetail || Boolean(storeId)

  // Clears the last clip change, so that ads opened from here show each coupon's own state.
  useEffect(() => LocalStorage.removeItem(StorageKeys.WEEKLY_ADS_UPDATED_COUPON), [])

  // Reports one screen view per store.
  const isFocused = useIsFocused()
  // The object tells "nothing reported yet" from "reported without a store": the first focus
  // without a store reports and keeps `{id: undefined}`, the next focus is skipped, and choosing
  // store 12 reports again.
  const reportedStore = useRef<{id?: string}>(undefined)
  useEffect(() => {
    // Nothing is recorded while unfocused, so a store changed meanwhile is reported on return.
    // Just the last store is remembered: 12, 15, 12 gives three reports.
    if (!isFocused || (reportedStore.current && reportedStore.current.id === storeId)) return
    reportedStore.current = {id: storeId}
    reportScreen(screenName.ADS_BOOKS)
  }, [isFocused, storeId])

  return (
    <View style={styles.screen}>
      <KXAppHeader
        title={getLocalizedString('adsAndBook.headerTitle')}
        showBackIcon={showBackIcon}
        onBackPress={() => navigation.goBack()}
        showTitle
        showDivider
      />
      {hasStore ? (
        <KXStoreHeader hideChangeStore={isComingFromStoreDetail} storeAddress={storeAddress} />
      ) : (
        <NoStoreSelectedBannerHomeScreen />
      )}
      {isAppZV() && <ViewDivider style={styles.band} />}
      <ScrollView testID="AdaAndBooksComponent: component" contentContainerStyle={styles.body}>
        {isLoading ? (
          <KXLoader />
        ) : (
          <>
            <View style={[styles.bannerArea, (banner || isAwaited) && styles.ruled]}>
              <BannerAds
                adData={banner}
                isAwaited={isAwaited}
                type={BANNER_TYPE.THIN_BANNER}
                analyticsName="weekly ads"
                handleBannerAdImpression={handleBannerAdImpression}
              />
            </View>
            {!hasStore && <NoStoreForAds />}
            {isUnanswered && <LoadFailure onRetry={retry} />}
            <AdsAndBookListing publicationData={publicationList} errorCode={errorCode} />
          </>
        )}
      </ScrollView>
    </View>
  )
}

/**
 * The banner area has its borders from the start, in the screen's white. `ruled` only recolours
 * them, so the content below doesn't shift by the width of two borders when the lines appear.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
  band: {marginVertical: 0},
  body: {flexGrow: 1, paddingBottom: HD(24)},
  bannerArea: {borderTopWidth: HD(1), borderBottomWidth: HD(1), borderColor: readColor(Core.white)},
  ruled: {borderColor: readColor(Core.Neutral.n20)},
})
