import type {ReactNode, Ref} from 'react'
import type {ScrollViewProps} from 'react-native'
import {ScrollView, StyleSheet, View} from 'react-native'
import {CodeSuspense} from '@/components/layout/lazyComponent'
import {RowBoundary} from '@/components/layout/RowBoundary'
import {getListKeys} from '@/components/lists/listKeys'
import {HD} from '@/components/tokens/scaling'
import {ScrolledAwayContext} from '@/hooks/useIsWatched'
import {getLocalizedString} from '@/localization/localization'
import type {HomeContentBlock} from '@/types/content'
import {useFeedWindow} from './useFeedWindow'

type BlockFeedProps = Omit<ScrollViewProps, 'children'> & {
  ref?: Ref<ScrollView>
  rows: HomeContentBlock[]
  renderRow: (item: HomeContentBlock) => ReactNode
  pinnedRow: number
  footer?: ReactNode
}

/**
 * The blocks of a page. Each mounts when the shopper scrolls near it, and then stays mounted, because a virtualized
 * list would discard its requests and scroll position.
 */
export function BlockFeed({rows, renderRow, pinnedRow, footer, ...props}: BlockFeedProps) {
  // Keyed by content, not by index, so that a block never takes over another one's state.
  const keys = getListKeys(rows, row => JSON.stringify(row))
  const {count, first, last, look, noteHeight} = useFeedWindow(keys)

  return (
    <ScrollView
      accessibilityLabel={getLocalizedString('accessibilityLabel.homeScreenElementsList')}
      role="group"
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[pinnedRow]}
      scrollEventThrottle={30}
      onLayout={({nativeEvent}) => look({window: nativeEvent.layout.height})}
      onContentSizeChange={(_, content) => look({content})}
      onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) => {
        // Browsers send the last scroll event late. If the screen is hidden by then, its offset seems to be 0.
        look(
          layoutMeasurement.height > 0
            ? {offset: contentOffset.y, isOffsetLost: false}
            : {isOffsetLost: true},
        )
      }}
      contentContainerStyle={styles.content}
      {...props}
    >
      {rows.slice(0, count).map((row, index) => (
        <View
          key={keys[index]}
          onLayout={({nativeEvent: {layout}}) => layout.width > 0 && noteHeight(keys[index], layout.height)}
        >
          <ScrolledAwayContext value={index < first || index > last}>
            <GuardedRow row={row} renderRow={renderRow} />
          </ScrolledAwayContext>
        </View>
      ))}
      {footer}
    </ScrollView>
  )
}

type RowProps = {row: HomeContentBlock} & Pick<BlockFeedProps, 'renderRow'>

const GuardedRow = ({row, renderRow}: RowProps) => (
  <RowBoundary item={row}>
    <CodeSuspense fallback={<View style={styles.comingBlock} />}>
      <Row row={row} renderRow={renderRow} />
    </CodeSuspense>
  </RowBoundary>
)

/** A component of its own, so that the row's error boundary catches what a renderer throws. */
const Row = ({row, renderRow}: RowProps) => renderRow(row)

const styles = StyleSheet.create({
  content: {paddingBottom: HD(16)},
  comingBlock: {height: HD(360)},
})
