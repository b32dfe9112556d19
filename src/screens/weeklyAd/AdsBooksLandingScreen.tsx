/*
 * Loads one publication and shows it, or a loader or an error page in its place.
 * `useFetchWeeklyAdDetails` turns the route's parameters into data and a status, and `Publication`
 * hands the categories to `useAdsAndBooksLanding`, which supplies the pages and the selection. The
 * category menu and the carousel change that selection through the hook's functions, and the
 * product list follows the selected page. A press on a page opens the full viewer.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {PageLoader} from '@/components/loader/PageLoader'
import {isPublicationsError, PublicationsError} from '@/components/organisms/publications/PublicationsError'
import {Core, readColor} from '@/components/tokens/colors'
import {useNavigation} from '@/hooks/useNavigation'
import {useScreenView} from '@/hooks/useScreenView'
import type {ScreenProps} from '@/types/routes'
import type {PublicationRecord} from '@/types/weeklyAd'
import {screenName} from '@/utils/analyticsNames'
import RouteNames from '@/utils/routeNames'
import {AdsAndBooksCarousel} from './landing/AdsAndBooksCarousel'
import {AdsAndBooksProductList} from './landing/AdsAndBooksProductList'
import {AdsAndBooksTopCategoryMenu} from './landing/AdsAndBooksTopCategoryMenu'
import {useAdsAndBooksLanding} from './landing/useAdsAndBooksLanding'
import {useFetchWeeklyAdDetails} from './landing/useFetchWeeklyAdDetails'

/** One publication: its categories, its pages and the products of the current page. */
export function AdsBooksLandingScreen({navigation, route}: ScreenProps<'AdsBooksLanding'>) {
  // The name comes from the route, so the header has its title while the details are still
  // loading.
  const {selectedAd} = route.params ?? {}
  const {adData, isCurrentAd, isLoading, statusCode, storeNumber} = useFetchWeeklyAdDetails(route.params)
  useScreenView(screenName.ADS_AND_BOOKS_LANDING)

  return (
    <View testID="AdsAndBooks:MainComponent" style={styles.screen}>
      <KXAppHeader
        title={selectedAd?.name}
        onBackPress={() => navigation.goBack()}
        showBackIcon
        showTitle
        showDivider
      />
      {isLoading ? (
        <PageLoader />
      ) : isPublicationsError(statusCode) ? (
        <PublicationsError statusCode={statusCode} />
      ) : (
        <Publication
          key={`${storeNumber}/${selectedAd?.id}`}
          adData={adData}
          publicationName={selectedAd?.name}
          isCurrentAd={isCurrentAd}
        />
      )}
    </View>
  )
}

type PublicationProps = {adData?: PublicationRecord; publicationName?: string; isCurrentAd: boolean}

/**
 * A component of its own, because the key on it resets its state: another store or ad changes the
 * key, say from `12/7` to `15/7`, and React mounts a new instance whose hooks start afresh.
 */
function Publication({adData, publicationName, isCurrentAd}: PublicationProps) {
  const navigation = useNavigation()
  // A missing record, or one without categories, becomes an empty list, so the hook and the menu
  // needn't handle undefined.
  const categories = adData?.categories ?? []
  const {pages, selectedPageIndex, selectedCategory, selectedCategoryIndex, selectCategory, flipTo} =
    useAdsAndBooksLanding(categories)

  // The index counts within the same `pages` array that is passed on, so the viewer can look up
  // its frame: a press on the third page sends 2, and the viewer scrolls to `frames[2]`.
  const openViewer = (clickedPageIndex: number) =>
    navigation.navigate(RouteNames.fullAdView, {
      publicationName,
      publicationUrl: adData?.pdfUrl,
      pages,
      categories,
      clickedPageIndex,
    })

  return (
    <>
      <AdsAndBooksTopCategoryMenu
        categories={categories}
        selectedCategory={selectedCategory}
        selectedCategoryIndex={selectedCategoryIndex}
        setSelectedCategory={selectCategory}
      />
      <ScrollView>
        <AdsAndBooksCarousel
          pages={pages}
          selectedPageIndex={selectedPageIndex}
          isCurrentAd={isCurrentAd}
          onFlip={flipTo}
          onPagePress={openViewer}
        />
        <AdsAndBooksProductList
          products={pages[selectedPageIndex]?.products ?? []}
          isCurrentAd={isCurrentAd}
        />
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readColor(Core.white)},
})
