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
 * The blocks of a page. They are mounted one by one as the shopper nears them, and then stay: a block owns its
 * requests and its scroll position, which a virtualized list would throw away.
 */
export function BlockFeed({rows, renderRow, pinnedRow, footer, ...props}: BlockFeedProps) {
  // By content, not by position: a block must never take over the state of another.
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
        // A browser tells the end of a scroll late: a screen that is hidden by then seems to be at its top.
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

/** What a renderer throws must happen inside the row's boundary. */
const Row = ({row, renderRow}: RowProps) => renderRow(row)

const styles = StyleSheet.create({
  content: {paddingBottom: HD(16)},
  comingBlock: {height: HD(360)},
})
