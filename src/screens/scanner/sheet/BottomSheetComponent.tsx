import {createContext, type ReactNode, use, useEffect, useEffectEvent, useState} from 'react'
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useNoClickAfterDrag} from '@/components/lists/useNoClickAfterDrag'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isAndroid} from '@/config/device'
import {KeyboardArea} from '@/platform/KeyboardArea'
import {isBrowser} from '@/platform/system'
import {FULLY_OPEN} from './sheetPositions'
import {useSheetDrag} from './useSheetDrag'

type BottomSheetProps = {
  /** The sheet's initial height is the window height divided by this number. */
  defaultScreenHeightPortion?: number
  children: ReactNode
}

type Sheet = Omit<ReturnType<typeof useSheetDrag>, 'pan' | 'motion'>

const SheetContext = createContext<Sheet | undefined>(undefined)

/** The scanner's sheet. Unlike the app's other sheets it never closes, and stays where it is released. */
export function BottomSheetComponent({defaultScreenHeightPortion = 1.5, children}: BottomSheetProps) {
  const {pan, motion, ...sheet} = useSheetDrag(defaultScreenHeightPortion)
  const frame = useNoClickAfterDrag()
  const insets = useSafeAreaInsets()
  return (
    <GestureHandlerRootView style={styles.fill}>
      <View ref={frame} style={[styles.frame, isBrowser && unscrollable]}>
        <GestureDetector gesture={pan}>
          <Animated.View style={[styles.sheet, motion]} testID="ScanSheet:Panel">
            <View style={styles.handle} />
            <KeyboardArea offset={insets.top + HD(24) + FULLY_OPEN} style={styles.fill}>
              <SheetContext value={sheet}>{children}</SheetContext>
            </KeyboardArea>
          </Animated.View>
        </GestureDetector>
      </View>
    </GestureHandlerRootView>
  )
}

type SheetScrollViewProps = {
  /** The sheet stays so high that this much of the content is visible. */
  heightInSight: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The scrolling content of the sheet. Dragging it can also move the sheet. */
export function SheetScrollView({heightInSight, style, children}: SheetScrollViewProps) {
  const {scrolling, hiddenHeight, hideAtMost, noteScroll} = use(SheetContext)!
  const insets = useSafeAreaInsets()
  const [isAtTop, setIsAtTop] = useState(true)
  const [height, setHeight] = useState(0)
  const isOpen = hiddenHeight <= 0

  const start = useEffectEvent(() => noteScroll(0))
  useEffect(() => start(), [])

  const reveal = useEffectEvent(hideAtMost)
  useEffect(() => {
    if (height) reveal(height - heightInSight)
  }, [height, heightInSight])

  const content = (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      // Always true in browsers, so that the mouse wheel can scroll.
      scrollEnabled={isOpen || isBrowser}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => {
        noteScroll(nativeEvent.contentOffset.y)
        setIsAtTop(nativeEvent.contentOffset.y <= 0)
      }}
      contentContainerStyle={{paddingBottom: hiddenHeight + 100 + (isAndroid() ? insets.bottom : HD(80))}}
      style={[style, isBrowser && browserScrolling(hiddenHeight, isAtTop)]}
      testID="ScanSheet:Content"
    >
      {children}
    </ScrollView>
  )
  return isBrowser ? content : <GestureDetector gesture={scrolling}>{content}</GestureDetector>
}

// Browsers scroll an element with `overflow: hidden` to a child that receives focus.
const unscrollable = {overflow: 'clip'} as unknown as ViewStyle

/** Browsers handle every touch that may scroll, so `touchAction` tells them which ones do. */
const browserScrolling = (hiddenHeight: number, isAtTop: boolean) => {
  const whenOpen = isAtTop ? 'pan-down' : 'pan-y'
  return {touchAction: hiddenHeight > 0 ? 'none' : whenOpen, scrollPaddingBottom: hiddenHeight} as ViewStyle
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  frame: {flex: 1, overflow: 'hidden'},
  sheet: {
    position: 'absolute',
    top: FULLY_OPEN,
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: WD(20),
    borderTopRightRadius: WD(20),
    backgroundColor: readColor(Core.white),
    boxShadow: `0 2px 2px ${readColor(Core.black)}33`,
  },
  handle: {
    alignSelf: 'center',
    width: WD(30),
    height: HD(4),
    marginVertical: 15,
    borderRadius: WD(10),
    backgroundColor: readColor(Core.Neutral.n30),
  },
})
