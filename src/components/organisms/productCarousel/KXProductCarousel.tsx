/*
 * Lays out products in a horizontal list under a title and picks the tile for each by the
 * carousel's type. The analytics data of the whole carousel is passed down and completed for each
 * tile with its position and the length of the list. Every row sits in its own `RowBoundary`.
 */
import {FlatList, StyleSheet, View} from 'react-native'
import {useCarouselScrollAnalytics} from '@/components/carousel/scrollAnalytics'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {getListKeys} from '@/components/lists/listKeys'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import type {ProductRecord} from '@/types/product'
import type {AdProductRecord} from '@/types/weeklyAd'
import {HeaderComponent} from '../couponTiles/HeaderComponent'
import {type CarouselAnalytics, KXProductCarouselType, type TileAnalytics} from './carouselTypes'
import {KXAdCarouselTile} from './KXAdCarouselTile'
import {KXProductCarouselTile} from './KXProductCarouselTile'

type CarouselItem = ProductRecord | AdProductRecord

type KXProductCarouselProps = {
  title?: string
  linkText?: string
  onPressLink?: () => void
  /** Weekly ad products for the type `WEEKLY_AD`, catalogue products for all others. */
  data?: readonly CarouselItem[] | null
  /**
   * Its `carouselType` must match the kind of products in `data`, because the tile is chosen by it
   * alone.
   */
  analyticsData: CarouselAnalytics
}

/** A row of compact product tiles with a title. Renders nothing without products. */
export function KXProductCarousel({
  title,
  linkText,
  onPressLink,
  data,
  analyticsData,
}: KXProductCarouselProps) {
  // Has to stay above the early return, since React needs the same hooks on each render, with or
  // without products.
  const {trackOnScrollEvent} = useCarouselScrollAnalytics({carouselName: analyticsData.carouselName ?? ''})
  if (!data?.length) return null
  // Worked out for the list as a whole, then looked up by index, so `keys` and `data` must have
  // the same order.
  const keys = getListKeys(data)
  return (
    <View>
      <HeaderComponent title={title} link={linkText} onPress={onPressLink} />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={data}
        keyExtractor={(_, index) => keys[index]}
        renderItem={({item, index}) => (
          <RowBoundary item={item}>
            <CarouselItemRenderer
              item={item}
              analyticsData={{...analyticsData, index, listLength: data.length}}
            />
          </RowBoundary>
        )}
        ItemSeparatorComponent={Rule}
        initialNumToRender={4}
        windowSize={5}
        onScroll={trackOnScrollEvent}
        scrollEventThrottle={30}
        contentContainerStyle={styles.tiles}
      />
    </View>
  )
}

/**
 * Typed as plain strings so that `includes` accepts a type that isn't in the enumeration.
 */
const knownTypes: string[] = Object.values(KXProductCarouselType)

export function CarouselItemRenderer({
  item,
  analyticsData,
}: {
  item: CarouselItem
  analyticsData: TileAnalytics
}) {
  // An unknown type renders nothing. Without this check it would fall through to the catalogue
  // tile below.
  if (!knownTypes.includes(analyticsData.carouselType)) return null
  // The item itself isn't inspected, so the cast in the second branch relies on the caller pairing
  // type and data correctly.
  return analyticsData.carouselType === KXProductCarouselType.WEEKLY_AD ? (
    <KXAdCarouselTile item={item} analyticsData={analyticsData} />
  ) : (
    <KXProductCarouselTile item={item as ProductRecord} analyticsData={analyticsData} />
  )
}

/**
 * As the list's separator it is drawn between tiles only, not before the first or after the last.
 */
const Rule = () => <View style={styles.rule} />

const styles = StyleSheet.create({
  tiles: {paddingHorizontal: WD(14), paddingVertical: HD(12)},
  rule: {width: 1, marginHorizontal: WD(8), backgroundColor: readColor(Core.Common.lightGray)},
})
