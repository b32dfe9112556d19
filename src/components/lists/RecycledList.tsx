import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list'
import {type Ref, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {isBrowser} from '@/platform/system'
import {BrandRefreshControl} from '../loader/BrandRefreshControl'
import {KXLoader} from '../loader/KXLoader'
import {HD} from '../tokens/scaling'
import {getListKeys} from './listKeys'
import {useDrawDistance} from './useDrawDistance'

export type RecycledListRef<Item> = FlashListRef<Item>

type Replaced = 'data' | 'keyExtractor' | 'numColumns' | 'onRefresh' | 'refreshing' | 'onEndReached'

export type RecycledListProps<Item> = Omit<FlashListProps<Item>, Replaced> & {
  ref?: Ref<FlashListRef<Item>>
  data: readonly Item[] | null | undefined
  /** Returns an entry's unique id. Default: its `id` field. */
  getId?: (item: Item) => string | number | undefined
  /** More than one makes a grid. */
  columns?: number
  /** Whether an entry fills a whole row of the grid, such as an ad between tiles. */
  isFullWidth?: (item: Item) => boolean
  onRefresh?: () => void
  refreshing?: boolean
  /** Called near the end of a list that has entries, unless `isLoadingMore`. */
  onLoadMore?: () => void
  /** Shows a loader below the entries. */
  isLoadingMore?: boolean
}

// Selected by a CSS rule in public/index.html.
const browserMark = isBrowser && {dataSet: {recycledList: ''}}

const stickyHeaderConfig = {useNativeDriver: !isBrowser}

/**
 * Browsers report a row's size a moment late. Its view may show another entry by then, and FlashList throws if the list
 * no longer has the old one. So the report goes to the present entry's handler.
 */
const Row = ({onLayout, ...rest}: ViewProps) => {
  const report = useRef<ViewProps['onLayout']>(undefined)
  useLayoutEffect(() => {
    report.current = onLayout
    return () => {
      report.current = undefined
    }
  }, [onLayout])
  return <View {...rest} onLayout={event => report.current?.(event)} />
}

/**
 * A long list or grid that fills its parent. Rows are recycled for other entries, so a row must keep its state in
 * FlashList's `useRecyclingState`.
 */
export function RecycledList<Item>({
  data,
  getId,
  columns = 1,
  isFullWidth,
  onRefresh,
  refreshing = false,
  onLoadMore,
  isLoadingMore = false,
  ListFooterComponent,
  drawDistance,
  ...rest
}: RecycledListProps<Item>) {
  const keys = getListKeys(data ?? [], getId)
  const distance = useDrawDistance(keys.length > 0, drawDistance)
  return (
    <FlashList
      key={columns}
      data={data}
      keyExtractor={(_, index) => keys[index] ?? `#${index}`}
      numColumns={columns}
      CellRendererComponent={Row}
      drawDistance={distance}
      getItemType={isFullWidth && (item => (isFullWidth(item) ? 'row' : 'tile'))}
      overrideItemLayout={
        isFullWidth &&
        ((layout, item) => {
          layout.span = isFullWidth(item) ? columns : 1
        })
      }
      // Otherwise the list would scroll along with its first visible entry after a new sort.
      maintainVisibleContentPosition={{disabled: true}}
      // Without it browsers only report the start and end of a scroll, and the rows in between stay blank.
      scrollEventThrottle={16}
      stickyHeaderConfig={stickyHeaderConfig}
      keyboardShouldPersistTaps="handled"
      onEndReached={() => {
        if (keys.length > 0 && !isLoadingMore) onLoadMore?.()
      }}
      onEndReachedThreshold={0.5}
      ListFooterComponent={
        isLoadingMore ? <KXLoader style={styles.loader} testID="List:LoadingMore" /> : ListFooterComponent
      }
      refreshControl={onRefresh && <BrandRefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      {...browserMark}
      {...rest}
    />
  )
}

const styles = StyleSheet.create({
  loader: {height: HD(60), alignItems: 'center', justifyContent: 'center'},
})
