/*
 * Shows a list of banners as a looping carousel that plays by itself, or as one plain banner when
 * there is only one. The carousel's code is loaded on demand, and the same renderBanner supplies
 * both its pages and the placeholder. A press is first counted, then passed to openFrameOrLink
 * with the banner's link data.
 */
import {Suspense} from 'react'
import {StyleSheet, View} from 'react-native'
import {lazyPart} from '@/components/layout/lazyComponent'
import {HD, PAGE_WIDTH} from '@/components/tokens/scaling'
import {isAppZV} from '@/config/brand'
import {useNavigation} from '@/hooks/useNavigation'
import type {ContentBannerItem} from '@/types/content'
import {GAManager} from '@/utils/GAManager'
import {openFrameOrLink} from '../feed/blockLinks'
import {BANNER_HEIGHT, HomeBanner} from './HomeBanner'

const KXCarousel = lazyPart(() => import('@/components/carousel/KXCarousel'), 'default')

type HomeContentCarouselProps = {carouselData: ContentBannerItem[]; bannerAdPlacement: string}

export function HomeContentCarousel({carouselData, bannerAdPlacement}: HomeContentCarouselProps) {
  const navigation = useNavigation()
  // Must stay below the hook: React needs the same hooks on every render, also when an empty list
  // fills later.
  if (carouselData.length === 0) return null

  // The first parameter carries the banner's name in one brand's app and its subtitle in the
  // other, so the two can't be compared directly.
  const open = (banner: ContentBannerItem) => {
    GAManager.trackEvent(banner.analyticsName ?? '', {
      event_parameter1: isAppZV() ? banner.name : banner.subTitle,
      event_parameter3: bannerAdPlacement,
      promoted_banner_click: 1,
      metric1: 1,
    })
    openFrameOrLink(navigation, banner)
  }
  const renderBanner = (banner: ContentBannerItem) => (
    <HomeBanner itemData={banner} onBannerPress={() => open(banner)} />
  )

  // One banner needs no paging or dots, so it skips the carousel and the extra height of the
  // frame.
  if (carouselData.length === 1) return <View testID="carousel">{renderBanner(carouselData[0])}</View>
  return (
    <View style={styles.frame} testID="carousel">
      {/* Shows the first banner until the carousel's code has loaded. */}
      <Suspense fallback={renderBanner(carouselData[0])}>
        <KXCarousel
          data={carouselData}
          renderContent={renderBanner}
          tileWidth={PAGE_WIDTH}
          carouselStyle={styles.pages}
          showPageIndicator
          autoPlay
          loop
        />
      </Suspense>
    </View>
  )
}

const styles = StyleSheet.create({
  // The height of the banners with the page dots below.
  frame: {minHeight: BANNER_HEIGHT + HD(48)},
  pages: {height: BANNER_HEIGHT},
})
