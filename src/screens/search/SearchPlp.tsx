/*
 * Shows the results of a search as a list of products or of coupons, with one of the two mounted
 * at a time. Both searches belong to the caller and arrive as `products` and `coupons`; the state
 * here covers the chosen tab, the coupon view, the notice and the banner. The filter bar and the
 * frame are built once per render for whichever list is shown, and `isKXApp` decides whether the
 * bar is pinned or scrolls with the header.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {useIsPlaceOpen} from '@/components/organisms/bannerAds/useIsPlaceOpen'
import {UnclipNotice, useUnclipNotice} from '@/components/organisms/couponTiles/UnclipNotice'
import {KXTwoTopTabs} from '@/components/organisms/KXTwoTopTabs'
import {FilterAndSorting} from '@/components/organisms/productList/FilterAndSorting'
import {LoadMore} from '@/components/organisms/productList/LoadMore'
import {ProductListTile} from '@/components/organisms/productList/ProductListTile'
import type {ProductListState} from '@/components/organisms/productList/useProductList'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {onScanButtonPress} from '@/components/organisms/searchBar/scanButton'
import {KXStoreHeader} from '@/components/organisms/storeHeader/KXStoreHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isKXApp} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString} from '@/localization/localization'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {SEARCH_COUPON} from '@/utils/constants/catalogue'
import {CouponList} from './CouponList'
import {NoResults} from './NoResults'
import {reportCouponView, reportSearchStart} from './searchReports'
import type {CouponSearch} from './useCouponSearch'

type SearchPlpProps = {
  term: string
  /** The screen that opened the search. Undefined for the global search, the only one with tabs. */
  screenName?: string
  products: ProductListState
  coupons: CouponSearch
  onPullToRefresh: () => void
  onBackPress: () => void
  /** The shopper has tapped into the search bar. */
  onCancel: () => void
  onViewProduct: (productId: string) => void
}

export function SearchPlp(props: SearchPlpProps) {
  const {term, screenName, products, coupons, onPullToRefresh, onBackPress, onCancel, onViewProduct} = props
  const navigation = useNavigation()
  // The screen's name sets the first list only. After that `changeTab` is the one way to switch,
  // and without tabs the choice stays.
  const [showsCoupons, setShowsCoupons] = useState(screenName === SEARCH_COUPON)
  const [isListView, setIsListView] = useState(true)
  const {isNoticeShown, hideNotice} = useUnclipNotice()
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds({
    placement: BANNER_PLACEMENT.SEARCH,
    bannerSlotIds: [{slotId: BANNER_TYPE.THIN_BANNER, maxNumberOfAds: 1}],
    searchTerm: term,
  })
  // Each tab has its own list with its own header.
  const isBannerPlaceKept = useIsPlaceOpen(isAwaited)

  const isKovex = isKXApp()
  // Also true if a filter matches nothing, so that the shopper can reset it.
  const hasProducts = products.items.length > 0 || products.choiceNumber > 0
  const hasCoupons = coupons.coupons.length > 0
  // An empty list counts as 0 only after the search has ended without a failure. Until then the
  // count is undefined, while coupons that are already there are counted even after a failure.
  const isCouponCountKnown = hasCoupons || !(coupons.isWaiting || coupons.failure)
  const hasResults = hasProducts || hasCoupons
  // Results on one side are enough: with no products and 3 coupons the tabs still appear, so that
  // the shopper can reach the coupons.
  const hasTabs = isKovex && !screenName && hasResults

  // Both lists get the same pinned area, so the notice about coupons would stay above the products
  // if it weren't hidden here.
  const changeTab = (isCouponsTab: boolean) => {
    setShowsCoupons(isCouponsTab)
    reportSearchStart(isCouponsTab)
    if (!isCouponsTab) hideNotice()
  }

  // Serves both bars and sorts the search whose list is visible; the order of the other one stays
  // as it is.
  const sort = (label: string) => {
    if (showsCoupons) coupons.sortBy(label)
    else products.bar.onSortingOptionChange(label)
    hideNotice()
  }

  // Changes the layout of the coupons; the product list doesn't get `isListView`.
  const changeView = (showsList: boolean) => {
    setIsListView(showsList)
    reportCouponView(showsList, term)
  }

  // The coupon bar also appears without coupons if there are products, and may then show a count
  // of 0. It reports a failure only next to coupons, since `NoResults` does so for an empty list.
  // In the product bar `onSortingOptionChange` must follow the spread, or the bar's own handler
  // would win and the notice would stay.
  const bar = showsCoupons
    ? hasResults && (
        <FilterAndSorting
          couponsFlag
          count={isCouponCountKnown ? coupons.coupons.length : undefined}
          keyword={term}
          selectedSortValue={coupons.sortLabel}
          onSortingOptionChange={sort}
          isListView={isListView}
          onListViewToggleOptionChange={changeView}
          hasFailed={hasCoupons && coupons.failure !== undefined}
        />
      )
    : hasProducts && <FilterAndSorting {...products.bar} keyword={term} onSortingOptionChange={sort} />

  // Shared by both lists. A tab change mounts the tabs again in the other list's header, so
  // `initialTab` has to carry the choice over. `selectedTab` does nothing, because `onTabChange`
  // already handles the change.
  const frame = {
    testID: 'scrollElement',
    onRefresh: isKovex ? onPullToRefresh : undefined,
    refreshing: products.isRefreshing,
    header: (
      <>
        <KXStoreHeader />
        <BannerAds
          adData={bannerAds?.[0]?.banners?.[0]}
          isAwaited={isAwaited}
          isPlaceKept={isBannerPlaceKept}
          type={BANNER_TYPE.THIN_BANNER}
          handleBannerAdImpression={handleBannerAdImpression}
        />
        {hasTabs && (
          <KXTwoTopTabs
            tab1Title={getLocalizedString('searchPlp.title')}
            tab2Title={getLocalizedString('searchPlp.coupons')}
            initialTab={showsCoupons ? 1 : 0}
            selectedTab={() => undefined}
            onTabChange={changeTab}
          />
        )}
        {!isKovex && bar && <View style={styles.band}>{bar}</View>}
      </>
    ),
    pinned: isKovex && (
      <>
        {bar}
        {isNoticeShown && <UnclipNotice onDismiss={hideNotice} />}
      </>
    ),
  }

  // While coupons are awaited the list gets an empty array, so that the loader in `NoResults`
  // replaces any older coupons. Products also count as awaited before the first answer or failure,
  // even if nothing is loading yet; otherwise the message for no results would appear too early.
  // Paging is left out as long as there are no products.
  return (
    <>
      <KXPlpSearchHeader
        testID="SearchPlp:BackSearch"
        isDisable={false}
        showBackIcon
        selectedText={term}
        onBackPress={onBackPress}
        onClicked={onCancel}
        onScanClick={() => onScanButtonPress(navigation)}
      />
      {showsCoupons ? (
        <CouponList
          {...frame}
          coupons={coupons.isWaiting ? [] : coupons.coupons}
          isListView={isListView}
          ListEmptyComponent={
            <NoResults
              term={term}
              isProducts={false}
              isWaiting={coupons.isWaiting}
              failure={coupons.failure}
            />
          }
        />
      ) : (
        <ProductListTile
          {...frame}
          items={products.items}
          keyword={term}
          choiceNumber={products.choiceNumber}
          onViewProduct={onViewProduct}
          footer={products.items.length > 0 ? <LoadMore {...products.paging} isProducts /> : null}
          empty={
            <NoResults
              term={term}
              isProducts
              isWaiting={products.isLoading || !(products.hasAnswer || products.failure)}
              failure={products.failure}
            />
          }
        />
      )}
    </>
  )
}

/**
 * The thick border separates the bar from the header above it where the bar isn't pinned.
 */
const styles = StyleSheet.create({
  band: {borderTopWidth: HD(10), borderTopColor: readColor(Core.Neutral.n15)},
})
