/*
 * Shows a publication's pages as a carousel on a tinted band, either as centred tiles or as cards.
 * The parent owns the selected index: a flip goes up through `onFlip`, and the selection comes
 * back as `selectedPageIndex`. A press goes up separately through `onPagePress`, with the page's
 * index in `pages`.
 */
import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import KXCarousel from '@/components/carousel/KXCarousel'
import {ProductImage} from '@/components/organisms/productInfo/ProductImage'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {AdPageRecord} from '@/types/weeklyAd'

/**
 * At a page width of 400 a tile is 340 wide, which leaves 60 beside it.
 */
const TILE_WIDTH = 0.85 * PAGE_WIDTH

type AdsAndBooksCarouselProps = {
  pages: AdPageRecord[]
  selectedPageIndex: number
  isCurrentAd: boolean
  onFlip: (index: number) => void
  onPagePress: (index: number) => void
}

export function AdsAndBooksCarousel({
  pages,
  selectedPageIndex,
  isCurrentAd,
  onFlip,
  onPagePress,
}: AdsAndBooksCarouselProps) {
  // Without pages the tinted band is left out too, not just the carousel.
  if (pages.length === 0) return null
  // Cards need both a current ad and a second page: three pages of a current ad give a height of
  // 290, a single page or another ad 244.
  const hasCards = isCurrentAd && pages.length > 1
  return (
    <View style={styles.band}>
      <KXCarousel
        data={pages}
        tileWidth={TILE_WIDTH}
        defaultPageIndex={selectedPageIndex}
        onFlipItem={onFlip}
        carouselStyle={{height: HD(hasCards ? 290 : 244)}}
        renderContent={(page, index) => (
          <Touchable
            testID={`AdsAndBooksCarousel: PageTestId_PageNo_${page.pageNo}`}
            accessibilityLabel={`${getLocalizedString('accessibilityLabel.adPage')} ${index + 1}`}
            accessibilityHint={getLocalizedString('accessibilityRole.carousel')}
            activeOpacity={0.8}
            onPress={() => onPagePress(index)}
            style={[styles.tile, hasCards && styles.card]}
          >
            <ProductImage imageURL={page.image2000hUrl} styles={styles.picture} />
          </Touchable>
        )}
      />
    </View>
  )
}

/**
 * `card` comes after `tile` in the style list, so its `flex-start` replaces the centring. Its
 * `overflow` clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  band: {paddingVertical: HD(16), backgroundColor: readColor(Core.Neutral.n15)},
  tile: {flex: 1, width: TILE_WIDTH, alignSelf: 'center'},
  card: {
    alignSelf: 'flex-start',
    marginLeft: WD(24),
    borderRadius: WD(8),
    overflow: 'hidden',
    backgroundColor: readColor(Core.white),
  },
  picture: {flex: 1},
})
