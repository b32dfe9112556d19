/*
 * Shows up to five orders as tiles that snap into place in a horizontal list, with a closing tile
 * that leads to the full list when there are more. The scroll offset is turned into a page number,
 * which drives the dots below.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import KXPageIndicator from '@/components/carousel/KXPageIndicator'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import type {OrderStatusEntry} from '@/normalize/orders'
import {AllOrdersTile, RecentOrderTile} from './RecentOrderTile'
import {TILE_GAP, TILE_WIDTH} from './RecentOrderTile.styles'

const MOST_ORDER_TILES = 5
/**
 * The distance from one tile's left edge to the next. Snapping and the page number both rely on
 * it, so it must match the tile's width plus its margin.
 */
const step = TILE_WIDTH + TILE_GAP

export function KXRecentOrderCarousel({
  data,
  carouselName,
}: {
  data: OrderStatusEntry[]
  carouselName: string
}) {
  const [page, setPage] = useState(0)
  // The closing tile counts as a slot: 3 orders give 3 slots, 5 give 5, and 9 give 6. With fewer
  // than two slots the dots are left out.
  const slotCount = Math.min(data.length, MOST_ORDER_TILES + 1)
  // Joined without separators, so spaces must come from the localized texts. The number covers all
  // orders, including those without a tile.
  const label = [
    getLocalizedString('KXCarousel.title1'),
    carouselName,
    data.length,
    getLocalizedString('KXCarousel.title2'),
  ]

  // The page is the offset divided by the step, rounded: at 2.4 steps it is 2. Overscrolling can
  // push it outside the slots, so it is clamped before it reaches the dots.
  return (
    <View role="group" accessibilityLabel={label.join('')} testID="KXRecentOrderCarousel:Container">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        snapToAlignment="start"
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setPage(Math.round(nativeEvent.contentOffset.x / step))}
        contentContainerStyle={styles.slots}
        style={styles.list}
        testID="KXRecentOrderCarousel:List"
      >
        {data.slice(0, MOST_ORDER_TILES).map((item, index) => (
          <RowBoundary key={`${item.orderItemStatusId}:${item.deliveryType}`} item={item}>
            <RecentOrderTile item={item} index={index} />
          </RowBoundary>
        ))}
        {data.length > MOST_ORDER_TILES && <AllOrdersTile />}
      </ScrollView>
      {slotCount > 1 && (
        <View style={styles.dots}>
          <KXPageIndicator index={Math.max(0, Math.min(page, slotCount - 1))} total={slotCount} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  list: {marginBottom: HD(15)},
  // The padding at the end lets the last tile scroll to the left edge.
  slots: {paddingLeft: WD(20), paddingRight: TILE_WIDTH + WD(40)},
  // Compensates for the dots' own margins.
  dots: {marginVertical: HD(-16)},
})
