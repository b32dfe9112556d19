/*
 * Asks for one banner ad by the brand's linked id, then lists the products that come with that ad.
 * The answer drives both parts of the page: a loader stands below the banner's place during the
 * wait, and the banner's product ads go to the list afterwards. The search header is outside the
 * scroll view, so it stays in place.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXLoader} from '@/components/loader/KXLoader'
import {BannerAds} from '@/components/organisms/bannerAds/BannerAds'
import {useBannerAds} from '@/components/organisms/bannerAds/useBannerAds'
import {KXPlpSearchHeader} from '@/components/organisms/searchBar/KXPlpSearchHeader'
import {useSearchEntry} from '@/components/organisms/searchBar/useSearchEntry'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import type {ScreenProps} from '@/types/routes'
import {BANNER_PLACEMENT, BANNER_TYPE} from '@/utils/constants/bannerAds'
import {BrandProductList} from './BrandProductList'
import {getLinkedId} from './linkedId'
import {pageStyles} from './pageStyles'

/** A brand's banner and the products that it promotes. Opened only by deep links. */
export function BrandedLandingScreen({navigation, route}: ScreenProps<'BrandedLandingScreen'>) {
  const searchEntry = useSearchEntry()
  const {bannerAds, isAwaited, handleBannerAdImpression} = useBannerAds({
    placement: BANNER_PLACEMENT.BRAND_PAGE,
    bannerSlotIds: [{slotId: BANNER_TYPE.BRAND_PAGE, maxNumberOfAds: 1}],
    brandPageUrl: getLinkedId(route.params?.params),
  })
  // One slot with at most one ad is requested, so the first banner of the first entry is the one
  // to show. A gap at any level gives undefined, the same as no ad.
  const banner = bannerAds?.[0]?.banners?.[0]

  // A banner counts for more than isAwaited: once it is there, the products replace the loader
  // even if isAwaited is still true. If the wait ends without a banner, the product list renders
  // with undefined for its ads.
  return (
    <SafeAreaView edges={['top']} style={pageStyles.screen}>
      <View style={styles.header}>
        <KXPlpSearchHeader
          {...searchEntry}
          showScanIcon
          showBackIcon
          onBackPress={() => navigation.goBack()}
        />
      </View>
      <ScrollView testID="BrandedLandingPageTestID" contentContainerStyle={pageStyles.content}>
        <View style={styles.ground}>
          {/* Without an ad its place closes at once, because only a loader is below it. */}
          {(banner || isAwaited) && (
            <BannerAds
              adData={banner}
              isAwaited={isAwaited}
              type={BANNER_TYPE.SQUARE_BANNER}
              handleBannerAdImpression={handleBannerAdImpression}
            />
          )}
        </View>
        {isAwaited && !banner ? (
          <KXLoader style={pageStyles.loader} />
        ) : (
          <BrandProductList productAds={banner?.productAds} />
        )}
      </ScrollView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  header: {marginTop: HD(8)},
  ground: {backgroundColor: readColor(Core.Neutral.n15)},
})
