/*
 * Lays out the store finder: header, search row, optional map, and the results with a banner. The
 * state and handlers come from `useStoreFinder` as props; what is kept here is the key that
 * remounts the map and the refs for scrolling. The error code decides how much of the page
 * remains, and `Results` decides which blocks stand in the scrolling part. Map pins and list rows
 * share `currentSelectedStore`, so a selection in one shows in the other.
 */
import {useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {ServiceError} from '@/components/toasts/ServiceError'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {useOnRefocus} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {StoreMapView} from '../StoreMapView'
import {FinderAlert} from './FinderAlert'
import {MyStoreComponent} from './MyStoreComponent'
import {StoreList} from './StoreList'
import {StoreSearch} from './StoreSearch'
import type {useStoreFinder} from './useStoreFinder'
import {ViewSwitch} from './ViewSwitch'

/**
 * The props are exactly what the hook returns, so a field changed there shows up here as a type
 * error.
 */
type StoreFinderProps = ReturnType<typeof useStoreFinder>

/**
 * Built once outside the component, so that renders hand `useBannerAds` the same object.
 */
const bannerRequest = {
  placement: BANNER_PLACEMENT.STORE_LOCATOR,
  bannerSlotIds: [{slotId: BANNER_TYPE.STORE_LOCATOR_BANNER, maxNumberOfAds: 1}],
}

/**
 * Keeps the placement but names no slots, which leaves nothing to ask for while a choice is being
 * saved.
 */
const noBannerRequest = {...bannerRequest, bannerSlotIds: []}

export function StoreFinder(finder: StoreFinderProps) {
  // A missing code counts as 0 and passes for no error. A code such as 400 also leaves the results
  // in place.
  const {errorCode = 0, isOnboardingJourney, isViewTypeMap, userLocation} = finder
  // The finder closes once the chosen store is saved, so it needs no banner for that store.
  const ads = useBannerAds(finder.isLoading ? noBannerRequest : bannerRequest)
  // Remounts the map on focus, because on phones it may be blank after another screen has covered it.
  const [mapKey, setMapKey] = useState(0)
  // A new key makes React drop the old map and mount a fresh one, so whatever state the map held
  // is lost. The updater form counts on from the latest key, for example from 0 to 1 and then to
  // 2.
  useOnRefocus(() => setMapKey(key => key + 1))

  // Used in two places. With 503, say, it replaces the search row, map and results; with 404 it
  // replaces just the results, so the shopper can still search for something else.
  const serviceError = (
    <ServiceError forScreen="Store" statusCode={errorCode} navigateToHome={finder.navigateToHome} />
  )

  // Onboarding adds the skip link and, as long as no position is known, puts the focus in the
  // search field.
  return (
    <View style={styles.page} testID="StoreFinder:MainView">
      <KXAppHeader
        showBackIcon
        onBackPress={finder.handleBack}
        showTitle
        title={getLocalizedString('store.storeScreenHeading')}
        showDivider
        showRightTitle={isOnboardingJourney}
        isLinkText
        rightTitle={getLocalizedString('enableMyLocation.skipText')}
        onTitlePress={finder.onSkipPress}
      />
      {errorCode >= 500 ? (
        serviceError
      ) : (
        <>
          <View style={styles.searchRow} testID="StoreFinder:SearchBar">
            <StoreSearch
              setSearchValue={finder.setSearchValue}
              isFocused={isOnboardingJourney && !userLocation}
            />
            <ViewSwitch isViewTypeMap={isViewTypeMap} onPress={finder.changeViewType} />
          </View>
          {isViewTypeMap && (
            <View testID="StoreFinder:MapView">
              <StoreMapView
                key={mapKey}
                storeData={finder.storesList}
                selectedStore={finder.currentSelectedStore}
                setSelectedStore={finder.setCurrentSelectedStore}
                userLocation={userLocation}
                moveToCurrentLocation={finder.moveToCurrentLocation}
              />
            </View>
          )}
          <View style={styles.results}>
            {errorCode === 404 ? serviceError : <Results finder={finder} ads={ads} />}
            {(finder.isLoading || finder.isSearchAPILoading) && <KXLoader style={styles.loader} />}
          </View>
        </>
      )}
      {finder.isNoStoreAlertOpen && (
        <FinderAlert
          title="store.noStoreHeader"
          subtitle="store.noStoreErrorZV"
          button="store.tryAgain"
          onClose={finder.closeNoStoreAlert}
          testID="KXLocationSkipAlert:Alert"
        />
      )}
    </View>
  )
}

/**
 * The scrolling part below the map. The shopper's own store has a row in the map view alone, while
 * the banner needs `myStore` but appears in both views. `isOnlyGuessed` hides the list just beside
 * the map; in the list view the same stores are listed, since there are no pins to show them.
 */
function Results({finder, ads}: {finder: StoreFinderProps; ads: ReturnType<typeof useBannerAds>}) {
  const {myStore, storesList, currentSelectedStore, isViewTypeMap} = finder
  const scroller = useRef<ScrollView>(null)
  // Rows are measured against this view, which moves with the scrolling, so their offsets don't
  // depend on the current scroll position. `collapsable={false}` keeps Android from removing the
  // native view that the measuring needs.
  const content = useRef<View>(null)
  // During onboarding, stores near a guessed ZIP code are only shown as pins, not in the list.
  const isOnlyGuessed =
    finder.isOnboardingJourney && !finder.userLocation && !currentSelectedStore && !finder.searchManuallyDone

  // Passed to `StoreList`. A row that starts 340 below the top of the content gives a `y` of 340,
  // and scrolling there brings it to the upper edge, as far as the content is long enough. Before
  // the content is mounted nothing happens.
  const scrollToRow = (row: View) => {
    if (content.current) row.measureLayout(content.current, (_, y) => scroller.current?.scrollTo({y}))
  }

  // With "handled", a tap on a row works while the keyboard is open. By default the first tap
  // would just close the keyboard.
  return (
    <ScrollView ref={scroller} keyboardShouldPersistTaps="handled">
      <View ref={content} collapsable={false}>
        {isViewTypeMap && myStore && (
          <MyStoreComponent
            storeItem={myStore}
            onStoreTapped={finder.openMyStore}
            currentSelectedStore={currentSelectedStore}
            setSelectedStore={finder.setCurrentSelectedStore}
          />
        )}
        {myStore && (
          <BannerAds
            adData={ads.bannerAds?.[0]?.banners?.[0]}
            isAwaited={ads.isAwaited}
            type={BANNER_TYPE.STORE_LOCATOR_BANNER}
            handleBannerAdImpression={ads.handleBannerAdImpression}
          />
        )}
        <View style={styles.band} />
        {storesList.length > 0 && !(isViewTypeMap && isOnlyGuessed) && (
          <StoreList
            storeData={storesList}
            selectedStore={currentSelectedStore}
            setSelectedStore={finder.onStoreSelection}
            onDetailsPress={finder.openDetails}
            scrollToRow={scrollToRow}
          />
        )}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: WD(12),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
  },
  results: {flex: 1},
  // Lies over the list instead of above it, so that the rows don't move when a search starts and ends.
  loader: {
    position: 'absolute',
    top: HD(8),
    alignSelf: 'center',
    pointerEvents: 'none',
    padding: WD(8),
    borderRadius: WD(30),
    backgroundColor: readColor(Core.white),
  },
  band: {height: HD(20)},
})
