/*
 * Shows one page of `data` at a time and keeps three ways of turning in step: the drag, commands
 * to the carousel's ref, and autoplay. The drag moves the carousel by writing the `offset` that
 * both share, while arrow keys, screen readers, keyboard focus and the browser's own scrolling go
 * through the ref. A finished turn arrives in `onSettled`, which tells the caller and stores the
 * page that `PageTurner` and the dots display.
 */
import {type ReactElement, type RefObject, useEffect, useRef, useState} from 'react'
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler'
import {Carousel, type CarouselLayout, type CarouselRef} from 'react-native-reanimated-carousel'
import {isAndroid} from '@/config/device'
import {useIsWatched} from '@/hooks/useIsWatched'
import {useReducedMotion} from '@/hooks/useReducedMotion'
import {HD} from '../tokens/scaling'
import {useBrowserFrame} from './browserFrame'
import {CarouselPage} from './CarouselPage'
import KXPageIndicator from './KXPageIndicator'
import {PageTurner} from './PageTurner'
import {switchOffDrag} from './switchOffDrag'
import {usePageDrag} from './usePageDrag'

export const KXCarouselTestID = 'KXCarousel:TestID'
export const KXCarouselViewTestID = 'KXCarouselView:TestID'

type KXCarouselProps<Item> = {
  data: Item[]
  renderContent: (item: Item, index: number) => ReactElement
  /** Required without `modeConfig`: the neighbouring pages start 16 points beside a tile of this width. */
  tileWidth?: number
  /**
   * Replaces the layout derived from `tileWidth`. In a window 390 wide, a tile of 300 gives an
   * offset of 390 - 300 - 16 = 74, so the next page is 390 - 74 = 316 from this one: the tile plus
   * the gap of 16.
   */
  modeConfig?: Omit<Extract<CarouselLayout, {type: 'parallax'}>, 'type'>
  carouselStyle?: StyleProp<ViewStyle>
  /** Shows page dots below the carousel if there are several pages. */
  showPageIndicator?: boolean
  /** The carousel moves to this page whenever it changes. */
  defaultPageIndex?: number
  /** Only read at mount. Autoplay pauses while the carousel is hidden. */
  autoPlay?: boolean
  autoPlayInterval?: number
  loop?: boolean
  /**
   * This and the next two callbacks run together, in the order snap, flip, end, once a page has
   * settled. They get its index, counted from 0.
   */
  onSnapToItem?: (index: number) => void
  onFlipItem?: (index: number) => void
  onScrollEnd?: (index: number) => void
  carouselRef?: RefObject<CarouselRef | null>
  /** Has no effect: there is no margin. */
  removeTopMargin?: boolean
}

export default function KXCarousel<Item>({
  data,
  renderContent,
  tileWidth,
  modeConfig,
  carouselStyle,
  showPageIndicator = false,
  defaultPageIndex = 0,
  autoPlay = false,
  autoPlayInterval = 4000,
  loop = false,
  onSnapToItem,
  onFlipItem,
  onScrollEnd,
  carouselRef,
}: KXCarouselProps<Item>) {
  // The drag and the carousel must use the same page width, because the drag settles at multiples
  // of it.
  const {width} = useWindowDimensions()
  const isMotionReduced = useReducedMotion()
  const isWatched = useIsWatched()
  const [turnsByItself] = useState(autoPlay)
  const [isKeyboardInside, setIsKeyboardInside] = useState(false)
  const ownRef = useRef<CarouselRef>(null)
  const carousel = carouselRef ?? ownRef

  const total = data.length
  // An index outside the data, such as 7 or -1 with three items, falls back to the first page. So
  // does any index while `data` is empty.
  const firstPage = defaultPageIndex in data ? defaultPageIndex : 0
  const [settledPage, setSettledPage] = useState(firstPage)
  // If `data` shrinks from five items to three while page 4 is settled, this gives 2, the new last
  // page.
  const page = Math.min(settledPage, total - 1)

  useEffect(() => {
    // Runs at mount and when the resolved index changes. Passing the same index again doesn't
    // bring back a page that the user has left.
    carousel.current?.scrollTo({index: firstPage})
  }, [carousel, firstPage])

  const onSettled = (index: number) => {
    onSnapToItem?.(index)
    setSettledPage(index)
    onFlipItem?.(index)
    onScrollEnd?.(index)
  }
  const {drag, offset, isDragged} = usePageDrag({pageWidth: width, total, loop, onSettled})

  const frame = useRef<View>(null)
  // The index is read from an item's test id. The remainder keeps it within the data: 3 becomes 1
  // with two pages.
  useBrowserFrame(frame, index => carousel.current?.scrollTo({index: index % total}))

  // A height in percent is relative to the wrapper's parent.
  const {height} = StyleSheet.flatten(carouselStyle) ?? {}
  // With a height such as '50%', the wrapper takes that height and the layers inside it fill it. A
  // height in points stays on the carousel itself.
  const isAsHighAsParent = typeof height === 'string'

  const pages = (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View ref={frame} style={isAsHighAsParent && styles.asHighAsParent}>
        <Carousel
          ref={carousel}
          data={data}
          renderItem={({item, index}) => (
            <CarouselPage
              frame={frame}
              onKeyboardFocus={() => {
                // Stops autoplay while the focus is inside, as it would otherwise turn away the
                // page that the user is working in. The blur starts it again.
                setIsKeyboardInside(true)
                carousel.current?.scrollTo({index})
              }}
              onBlur={() => setIsKeyboardInside(false)}
            >
              {renderContent(item, index)}
            </CarouselPage>
          )}
          itemSize={width}
          style={[styles.pages, {width}, carouselStyle, isAsHighAsParent && styles.asHighAsParent]}
          layout={{
            type: 'parallax',
            ...(modeConfig ?? {scale: 1, adjacentScale: 1, offset: width - (tileWidth ?? width) - 16}),
          }}
          defaultIndex={firstPage}
          loop={loop}
          autoplay={turnsByItself && isWatched && !isMotionReduced && !isKeyboardInside && !isDragged}
          autoplayInterval={autoPlayInterval}
          scrollEnabled={false}
          onConfigurePanGesture={switchOffDrag}
          scrollOffsetValue={offset}
          onSnapToItem={onSettled}
          testID={KXCarouselTestID}
        />
      </View>
    </GestureDetector>
  )

  // A single page gets neither the page turner nor dots. On Android the gestures need a root view
  // above them, which has to pass on a height in percent too.
  return (
    <View style={[styles.wrapper, isAsHighAsParent && {height}]} testID={KXCarouselViewTestID}>
      {total > 1 && <PageTurner carousel={carousel} page={page} total={total} />}
      {isAndroid() ? (
        <GestureHandlerRootView style={isAsHighAsParent && styles.asHighAsParent}>
          {pages}
        </GestureHandlerRootView>
      ) : (
        pages
      )}
      {showPageIndicator && total > 1 && <KXPageIndicator index={page} total={total} />}
    </View>
  )
}

const styles = StyleSheet.create({
  wrapper: {alignItems: 'center', justifyContent: 'center'},
  pages: {height: HD(240)},
  asHighAsParent: {height: '100%', flexShrink: 1},
})
