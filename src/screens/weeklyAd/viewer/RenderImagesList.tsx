/*
 * Renders the ad pages as a vertical list and connects it to scrolling, zooming and taps. The
 * shared `scroll` object receives the list and its offset, which lets other controls move it. On
 * native iOS the list zooms by itself; elsewhere a gesture detector around it drives a transform
 * from `createPageZoom`. The page in view is reported upwards as the user scrolls.
 */
import {useEffect, useState} from 'react'
import {Animated, FlatList, StyleSheet, View, type ViewStyle, type ViewToken} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {isIOS} from '@/config/device'
import {isBrowser} from '@/platform/system'
import type {AdPageRecord, AdProductRecord} from '@/types/weeklyAd'
import {AdsAndBookLookBook} from './AdsAndBookLookBook'
import type {PageFrame} from './pageGeometry'
import type {PageScroll} from './pageScroll'
import {createPageZoom, MAX_ZOOM} from './pageZoom'

type RenderImagesListProps = {
  pages: AdPageRecord[]
  /**
   * One entry per page in the same order, computed for the same `width`. Both the list layout and
   * the page heights read it by index.
   */
  frames: PageFrame[]
  width: number
  scroll: PageScroll
  onCurrentPage: (page?: AdPageRecord) => void
  /** Called for every tap on a page, also on a product. */
  onPagePress: () => void
  onProductPress: (product: AdProductRecord) => void
}

/**
 * FlatList doesn't support changing this setting while mounted. A page counts as visible once half
 * of it shows, and the first such page is reported as current.
 */
const viewabilityConfig = {itemVisiblePercentThreshold: 50}

/** The pages below each other, with zoom. */
export function RenderImagesList({
  pages,
  frames,
  width,
  scroll,
  onCurrentPage,
  onPagePress,
  onProductPress,
}: RenderImagesListProps) {
  const {attach, onScroll} = scroll
  // The height of the visible area, used for the space after the last page. With an area of 800
  // and a last page of 600, the footer is 200; a last page taller than the area needs none. While
  // zoomed, the footer is the full 800.
  const [height, setHeight] = useState(0)
  const [{isZoomed, isPinching}, setZoomState] = useState({isZoomed: false, isPinching: false})
  // Created once and kept for the component's life, so it stays bound to the `scroll` object of
  // the first render.
  const [zoom] = useState(() => createPageZoom(scroll, setZoomState))
  useEffect(() => zoom.stop, [zoom])

  const system = isIOS() ? 'IOS' : 'Android'
  // The list's zoom scale properties work only in the native iOS scroll view.
  const zoomsByItself = isIOS() && !isBrowser

  const onTap = (product?: AdProductRecord) => {
    onPagePress()
    // For a tap beside the products this does nothing. Where the gesture detector is used,
    // `zoom.tap` receives it instead of it being run directly.
    const open = () => product && onProductPress(product)
    if (zoomsByItself) open()
    else zoom.tap(open)
  }

  // Lets the last page scroll to the top and, in a zoomed list, its end into the visible part.
  const roomAtEnd = isZoomed ? height : Math.max(0, height - (frames.at(-1)?.length ?? 0))

  // The known frames let the list find a distant page without having rendered the ones before it.
  const list = (
    <FlatList
      ref={attach}
      testID={`RenderListFor${system}TestID`}
      data={pages}
      keyExtractor={page => `${page.categoryName}_${page.pageNo}`}
      getItemLayout={(_, index) => frames[index]}
      renderItem={({item, index}) => (
        <AdsAndBookLookBook
          page={item}
          index={index}
          width={width}
          height={frames[index].length}
          onTap={onTap}
        />
      )}
      ListFooterComponent={<View style={{height: roomAtEnd}} />}
      initialNumToRender={2}
      windowSize={7}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={({viewableItems}: {viewableItems: ViewToken<AdPageRecord>[]}) =>
        onCurrentPage(viewableItems[0]?.item)
      }
      onScroll={onScroll}
      scrollEventThrottle={16}
      scrollEnabled={!isPinching}
      showsVerticalScrollIndicator={false}
      minimumZoomScale={1}
      maximumZoomScale={MAX_ZOOM}
      style={isBrowser && verticalTouchesOnly}
    />
  )

  // The detector is attached to an outer view that isn't transformed, while the zoom applies to
  // the one inside. `collapsable={false}` keeps that outer view from being flattened away, since
  // the detector needs a native view.
  return (
    <View
      testID={`RenderImagesListFor${system}TestID`}
      onLayout={({nativeEvent: {layout}}) => {
        // A layout without height is skipped, so the last usable size stays in force.
        if (layout.height === 0) return
        setHeight(layout.height)
        zoom.resize(layout)
      }}
      style={styles.filling}
    >
      {zoomsByItself ? (
        list
      ) : (
        <GestureDetector gesture={zoom.gesture(isZoomed)} touchAction="pan-y">
          <View collapsable={false} style={styles.filling}>
            <Animated.View style={[styles.filling, zoom.style]}>{list}</Animated.View>
          </View>
        </GestureDetector>
      )}
    </View>
  )
}

// Otherwise browsers would handle pinches and horizontal drags themselves.
const verticalTouchesOnly = {touchAction: 'pan-y'} as ViewStyle

const styles = StyleSheet.create({filling: {flex: 1}})
