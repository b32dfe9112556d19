/*
 * Loads the category tree and the bottom banner, and passes them to MainCategory, or shows a
 * loader until the tree is there. Presses on tiles and rows meet in openCategory, which reports
 * them and opens the subcategory page. A deep link that names a section goes straight on to the
 * same page, without the click reports.
 */
import {useEffect, useEffectEvent} from 'react'
import {SafeAreaView} from 'react-native-safe-area-context'
import {PageLoader} from '@/components/loader/PageLoader'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {useOnFocus} from '@/hooks/useFocus'
import {useScreenView} from '@/hooks/useScreenView'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {CategoryRow, ScreenProps} from '@/types/routes'
import {eventName, screenName} from '@/utils/analyticsNames'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {EpsilonEvents, sendEventToEpsilon} from '@/utils/epsilon'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {MainCategory} from './MainCategory'
import {pageStyles} from './pageStyles'
import {useCategoryTree} from './useCategoryTree'

/**
 * One stable object for the hook, made once and not on each render.
 */
const bottomBanner = {
  placement: BANNER_PLACEMENT.RUN_OF_SITE,
  bannerSlotIds: [{slotId: BANNER_TYPE.MEDIUM_BANNER, maxNumberOfAds: 1}],
}

export function MainCategoryScreen({navigation, route}: ScreenProps<'MainCategory'>) {
  // The page can be opened without params, and then has no back icon and no link to follow.
  const {showBack, isComingFromDeepLink, categoryId} = route.params ?? {}
  const {mainSections, featuredSections, isLoading, load} = useCategoryTree()
  // Asked for here rather than in MainCategory, so the banner doesn't wait for the tree and
  // outlasts a switch to the loader.
  const {bannerAds, handleBannerAdImpression} = useBannerAds(bottomBanner)
  const searchEntry = useSearchEntry({ScreenNameComingFrom: screenName.MAIN_CATEGORY})
  useScreenView(screenName.MAIN_CATEGORY)
  // Written on focus rather than on mount, because the screen stays mounted below the pages that
  // it opens.
  useOnFocus(() => LocalStorage.saveItem(StorageKeys.PLPToPDP, false))

  const followLink = useEffectEvent(() => {
    // Featured sections are searched first, so they win if an id occurs in both lists. The test
    // for an id keeps a section without one from matching a link that has no categoryId.
    const section = [...featuredSections, ...mainSections].find(({id}) => id && id === categoryId)
    if (section) navigation.navigate(RouteNames.subCategory, {rowItem: section})
  })
  // The flag is the one dependency, so a reload of the tree doesn't open the section again. An
  // unknown id leaves the shopper on this page.
  useEffect(() => {
    if (isComingFromDeepLink) followLink()
  }, [isComingFromDeepLink])

  // Tiles and rows differ in the event name alone. Both reports go out before the page changes.
  const openCategory = (event: string, rowItem: CategoryRow) => {
    GAManager.trackCategoryClick(event, {event_parameter4: rowItem.name})
    sendEventToEpsilon(EpsilonEvents.Department, {department: rowItem.name})
    navigation.navigate(RouteNames.subCategory, {rowItem})
  }

  return (
    <SafeAreaView testID="MainCategory:Component" edges={['top']} style={pageStyles.screen}>
      <KXPlpSearchHeader
        {...searchEntry}
        testID="MainCategory:Header"
        showBackIcon={showBack}
        onBackPress={() => navigation.goBack()}
      />
      {isLoading ? (
        <PageLoader />
      ) : (
        <MainCategory
          mainSections={mainSections}
          featuredSections={featuredSections}
          banner={bannerAds?.[0]?.banners?.[0]}
          onBannerEvent={handleBannerAdImpression}
          onFeaturedPress={category => openCategory(eventName.FEATURED_CATEGORY_CLICK, category)}
          onRowPress={category => openCategory(eventName.MAIN_CATEGORY_CLICK, category)}
          onRetry={load}
        />
      )}
    </SafeAreaView>
  )
}
