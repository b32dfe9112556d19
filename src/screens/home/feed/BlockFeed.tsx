import type {ReactNode, Ref} from 'react'
import {Suspense, useEffect, useEffectEvent, useRef, useState} from 'react'
import type {ScrollViewProps} from 'react-native'
import {ScrollView, StyleSheet, View} from 'react-native'
import {RowBoundary} from '../../../components/layout/RowBoundary'
import {getListKeys} from '../../../components/lists/listKeys'
import {HD} from '../../../components/tokens/scaling'
import {getLocalizedString} from '../../../localization/localization'
import type {HomeContentBlock} from '../../../types/content'

type BlockFeedProps = Omit<ScrollViewProps, 'children'> & {
  ref?: Ref<ScrollView>
  rows: HomeContentBlock[]
  renderRow: (item: HomeContentBlock) => ReactNode
  pinnedRow: number
}

const firstRows = 8
/** Rows are mounted this many windows before they come into view, so that their content is there in time. */
const windowsAhead = 0.75

/**
 * The blocks of a page. They are mounted one by one as the shopper nears them, and then stay: a block owns its
 * requests and its scroll position, which a virtualized list would throw away.
 */
export function BlockFeed({rows, renderRow, pinnedRow, ...props}: BlockFeedProps) {
  const [count, setCount] = useState(firstRows)
  const place = useRef({window: 0, content: 0, offset: 0})
  // By content, not by position: a block must never take over the state of another.
  const keys = getListKeys(rows, row => JSON.stringify(row))

  const mountNextIfNear = (change?: Partial<typeof place.current>) => {
    const {window, content, offset} = Object.assign(place.current, change)
    // A hidden screen is laid out without a size.
    const isNear = window > 0 && content > 0 && content - offset < window * (1 + windowsAhead)
    if (isNear && count < rows.length) setCount(count + 1)
  }

  // A row without content changes no size, so no event tells that the next one is due.
  const lookAgain = useEffectEvent(() => mountNextIfNear())
  useEffect(() => {
    if (count >= rows.length) return
    const timer = setTimeout(() => lookAgain(), 100)
    return () => clearTimeout(timer)
  }, [count, rows])

  return (
    <ScrollView
      accessibilityLabel={getLocalizedString('accessibilityLabel.homeScreenElementsList')}
      role="group"
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[pinnedRow]}
      scrollEventThrottle={30}
      onLayout={({nativeEvent}) => mountNextIfNear({window: nativeEvent.layout.height})}
      onContentSizeChange={(_, content) => mountNextIfNear({content})}
      onScroll={({nativeEvent}) => mountNextIfNear({offset: nativeEvent.contentOffset.y})}
      contentContainerStyle={styles.content}
      {...props}
    >
      {rows.slice(0, count).map((row, index) => (
        <View key={keys[index]}>
          <RowBoundary item={row}>
            <Suspense fallback={<View style={styles.comingBlock} />}>
              <Row row={row} renderRow={renderRow} />
            </Suspense>
          </RowBoundary>
        </View>
      ))}
    </ScrollView>
  )
}

/** What a renderer throws must happen inside the row's boundary. */
const Row = ({row, renderRow}: {row: HomeContentBlock} & Pick<BlockFeedProps, 'renderRow'>) => renderRow(row)

const styles = StyleSheet.create({
  content: {paddingBottom: HD(16)},
  comingBlock: {height: HD(360)},
})
