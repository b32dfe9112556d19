import {type ReactNode, type Ref, use, useEffect, useRef, useState} from 'react'
import {
  Animated,
  type DimensionValue,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {KeyboardArea} from '@/platform/KeyboardArea'
import {isBrowser} from '@/platform/system'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {ModalWindow} from './ModalWindow'
import {ModalGround} from './modalQueue'
import {SheetHeader, type SheetHeaderProps} from './SheetHeader'
import {sheetTiming} from './sheetTiming'
import {useSheetMotion} from './useSheetMotion'

export type SheetWindowProps = SheetHeaderProps & {
  visible: boolean
  /** The shopper asks to close: by the button, the backdrop, a swipe, the back key or Escape. */
  onClose: () => void
  children?: ReactNode
  /** Points, or a share of the screen ("90%"). Without it the sheet is as high as its content. */
  height?: DimensionValue
  /** A header of the caller's own: stays in place and drags the sheet. */
  header?: ReactNode
  /** Stays in place below the content, above the keyboard. */
  footer?: ReactNode
  /** False for content that brings its own list or scroll view. */
  scrollable?: boolean
  scrollRef?: Ref<ScrollView>
  closeOnBackdrop?: boolean
  closeOnSwipe?: boolean
  /** Takes the back key and Escape in place of `onClose`. */
  onBack?: () => void
  /** Lies over the whole window, such as a loader or a toast. */
  overlay?: ReactNode
  backdropOpacity?: number
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** Names a sheet that has no title. */
  accessibilityLabel?: string
  testID?: string
  backdropTestID?: string
}

export function SheetWindow({visible, accessibilityLabel, ...props}: SheetWindowProps) {
  return (
    <ModalWindow
      visible={visible}
      isSheet
      aria-label={accessibilityLabel ?? props.title}
      onRequestClose={props.onBack ?? props.onClose}
    >
      <Sheet {...props} />
    </ModalWindow>
  )
}

function Sheet({
  onClose,
  children,
  height,
  header,
  footer,
  scrollable = true,
  scrollRef,
  closeOnBackdrop = true,
  closeOnSwipe = true,
  onBack = onClose,
  overlay,
  backdropOpacity = 0.5,
  style,
  contentStyle,
  testID = 'BottomSheet',
  backdropTestID = 'BottomSheet:Backdrop',
  ...headerProps
}: Omit<SheetWindowProps, 'visible' | 'accessibilityLabel'>) {
  const insets = useSafeAreaInsets()
  const window = useWindowDimensions()
  const [panelHeight, setPanelHeight] = useState(window.height)
  const [viewHeight, setViewHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const isOpen = !use(ModalGround).isClosing
  // A sheet on its way out asks nothing more: `onClose` is often a toggle.
  const close = () => isOpen && onClose()
  const back = () => isOpen && onBack()
  // The second tap on the button that opened the sheet lands on the backdrop.
  const isTapAwaited = useRef(sheetTiming.secondTap > 0)
  useEffect(() => {
    const timer = setTimeout(() => {
      isTapAwaited.current = false
    }, sheetTiming.secondTap)
    return () => clearTimeout(timer)
  }, [])
  const closeByBackdrop = () => !isTapAwaited.current && close()
  const {shown, translateY, dragHandlers} = useSheetMotion(isOpen, panelHeight, close)

  const drag = closeOnSwipe ? dragHandlers : undefined
  const contentDrag = contentHeight <= viewHeight + 1 ? drag : undefined
  const dim = shown.interpolate({inputRange: [0, 1], outputRange: [0, backdropOpacity]})

  return (
    <>
      {/* Takes a browser's first focus, so that no field or button has it unasked. */}
      {isBrowser && <View tabIndex={-1} style={styles.firstFocus} />}
      <Animated.View style={[styles.dim, {opacity: dim}]} />
      <KeyboardArea style={[styles.window, !isOpen && styles.leaving]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={closeOnBackdrop ? closeByBackdrop : undefined}
          style={[styles.backdrop, {minHeight: insets.top + HD(24)}]}
          testID={backdropTestID}
        />
        <Animated.View
          onAccessibilityEscape={back}
          onLayout={({nativeEvent}) => setPanelHeight(nativeEvent.layout.height)}
          style={[styles.panel, {height, paddingBottom: insets.bottom}, style, {transform: [{translateY}]}]}
          testID={testID}
        >
          <View {...drag} style={drag && grip}>
            <SheetHeader showHandle={closeOnSwipe} {...headerProps} onClose={close} />
            {header}
          </View>
          {scrollable ? (
            <ScrollView
              ref={scrollRef}
              bounces={false}
              keyboardShouldPersistTaps="handled"
              tabIndex={isBrowser && contentHeight > viewHeight + 1 ? 0 : undefined}
              onLayout={({nativeEvent}) => setViewHeight(nativeEvent.layout.height)}
              onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
              contentContainerStyle={styles.growing}
            >
              <View {...contentDrag} style={[styles.growing, contentDrag && grip, contentStyle]}>
                {children}
              </View>
            </ScrollView>
          ) : (
            <View style={[styles.ownContent, contentStyle]}>{children}</View>
          )}
          {footer ? <View style={styles.footer}>{footer}</View> : null}
        </Animated.View>
        {overlay}
      </KeyboardArea>
    </>
  )
}

// Else a browser takes the drag for scrolling or for selecting text.
const grip = isBrowser ? ({touchAction: 'pan-x', userSelect: 'none'} as ViewStyle) : undefined

const styles = StyleSheet.create({
  firstFocus: {outlineWidth: 0, outlineStyle: 'solid'},
  dim: {...StyleSheet.absoluteFill, backgroundColor: readColor(Core.Common.backdropColor)},
  window: {flex: 1, overflow: 'hidden'},
  leaving: {pointerEvents: 'none'},
  backdrop: {flexGrow: 1, cursor: 'auto', outlineWidth: 0, outlineStyle: 'solid'},
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: WD(10),
    borderTopRightRadius: WD(10),
    backgroundColor: readColor(Core.white),
  },
  growing: {flexGrow: 1},
  ownContent: {flexGrow: 1, flexShrink: 1},
  footer: {
    gap: HD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(16),
    borderTopWidth: 1,
    borderTopColor: readColor(Core.Neutral.n20),
  },
})
