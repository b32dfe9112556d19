import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list'
import type {Ref} from 'react'
import {StyleSheet} from 'react-native'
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
  /** What tells an entry from the others, where that isn't its `id`. */
  getId?: (item: Item) => string | number | undefined
  /** More than one makes a grid. */
  columns?: number
  /** The entries that take a whole row of a grid, such as an ad between tiles. */
  isFullWidth?: (item: Item) => boolean
  onRefresh?: () => void
  refreshing?: boolean
  /** Called near the end of a list that has entries, unless `isLoadingMore`. */
  onLoadMore?: () => void
  /** Shows a loader below the entries. */
  isLoadingMore?: boolean
}

// For a style rule in public/index.html.
const browserMark = isBrowser && {dataSet: {recycledList: ''}}

const stickyHeaderConfig = {useNativeDriver: !isBrowser}

/**
 * A long list or grid that fills its parent. Rows are reused for other entries: what a row keeps in its own state
 * goes into `useRecyclingState` of the list library.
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
      drawDistance={distance}
      getItemType={isFullWidth && (item => (isFullWidth(item) ? 'row' : 'tile'))}
      overrideItemLayout={
        isFullWidth &&
        ((layout, item) => {
          layout.span = isFullWidth(item) ? columns : 1
        })
      }
      // Else the list follows its first visible entry to wherever a new sort puts it.
      maintainVisibleContentPosition={{disabled: true}}
      // Without it a browser reports only the start and the end of a scroll, and the rows between stay blank.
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
