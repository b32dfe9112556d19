/*
 * Shows the ads of one placement as a carousel of slides, or as coupon tiles when the hook reports
 * `couponOnly`. `useBannerAdCarousel` supplies the ads and the reporting callbacks, while this
 * component decides on layout and on which slide counts as current. `InViewPort` tells the hook
 * whether the carousel is visible, and `isOffStage` keeps the slides beside the current one from
 * reporting impressions. Without ads it renders a place of the same height, or nothing once that
 * place is closed.
 */
import {useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native'
import KXCarousel from '@/components/carousel/KXCarousel'
import {HD, WD} from '@/components/tokens/scaling'
import {InViewPort} from '../InViewPort'
import {BannerAds} from './BannerAds'
import {BannerAdPlace} from './KXBannerAdImage'
import {SponsoredCoupons} from './SponsoredCoupons'
import {type BannerAdCarouselOptions, useBannerAdCarousel} from './useBannerAdCarousel'
import {useIsPlaceOpen} from './useIsPlaceOpen'

export const InViewTestID = 'ProductTile:InViewTestId:BannerAdCarousel'

type BannerAdCarouselProps = BannerAdCarouselOptions & {
  bannerType?: string
  autoPlay?: boolean
  loop?: boolean
  showPageIndicator?: boolean
}

/**
 * `styles.slide` uses the same `offset` as its margin, so the two change together.
 */
const modeConfig = {scale: 1, adjacentScale: 1, offset: WD(28)}

/** The ads of one placement as slides. Keeps their place while they are awaited. */
export function BannerAdCarousel({
  bannerType,
  autoPlay = true,
  loop = true,
  showPageIndicator = false,
  ...options
}: BannerAdCarouselProps) {
  // Everything except the four display props goes to the hook through `options`.
  const {
    banners,
    isAwaited,
    handleImpression,
    onScrollEnd,
    setIsVisible,
    couponOnly,
    sponseredCouponCarousalType,
  } = useBannerAdCarousel(options)
  const isPlaceOpen = useIsPlaceOpen(isAwaited)
  // The carousel's key: with other ads it remounts and starts at its first slide.
  const adIds = banners.map(({id}) => id).join()
  // The index is stored with the ads it belongs to. After the shopper settles on index 2 of
  // 'a,b,c', a change to 'd,e' makes the ids differ, and `shownIndex` is 0 in that same render, in
  // step with the remounted carousel.
  const [settled, setSettled] = useState({adIds, index: 0})
  const shownIndex = settled.adIds === adIds ? settled.index : 0
  // A coupon tile or a long heading is higher than an image, and must not be cut off.
  const [height, setHeight] = useState(HD(210))
  // The height only grows. A slide lower than the known height changes nothing, so the page
  // doesn't jump between slides, and the placeholder above uses the same value.
  const makeRoom = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    setHeight(known => Math.max(known, layout.height))
  if (banners.length === 0) {
    return (
      isPlaceOpen && (
        <BannerAdPlace isAwaited={isAwaited} type={bannerType} style={[styles.place, {height}]} />
      )
    )
  }

  return (
    <InViewPort testID={InViewTestID} onChange={setIsVisible}>
      {couponOnly ? (
        <SponsoredCoupons
          ads={banners}
          analyticsName={sponseredCouponCarousalType}
          onImpression={handleImpression}
        />
      ) : (
        <KXCarousel
          key={adIds}
          data={banners}
          modeConfig={modeConfig}
          carouselStyle={{height}}
          autoPlay={autoPlay}
          loop={loop && banners.length > 1}
          showPageIndicator={showPageIndicator}
          onScrollEnd={index => {
            // `adIds` must be saved along with the index, or the index would outlive its ads.
            setSettled({adIds, index})
            onScrollEnd(index)
          }}
          renderContent={(banner, index) => (
            <View style={styles.slide}>
              <View onLayout={makeRoom}>
                <BannerAds
                  adData={banner}
                  type={bannerType}
                  handleBannerAdImpression={handleImpression}
                  isOffStage={index !== shownIndex}
                />
              </View>
            </View>
          )}
        />
      )}
    </InViewPort>
  )
}

const styles = StyleSheet.create({
  place: {justifyContent: 'center'},
  // With a smaller margin, an edge of the neighbouring slides would be visible.
  slide: {flex: 1, justifyContent: 'center', marginHorizontal: modeConfig.offset, overflow: 'hidden'},
})
