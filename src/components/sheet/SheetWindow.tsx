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
import {useKeyboardHeight} from '@/hooks/useKeyboardHeight'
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
  /** Called by the close button, the backdrop, a swipe, the back button and Escape. */
  onClose: () => void
  children?: ReactNode
  /** In points, or a percentage of the screen ("90%"). Default: the height of the content. */
  height?: DimensionValue
  /** Doesn't scroll. Dragging it drags the sheet. */
  header?: ReactNode
  /** Doesn't scroll. Stays above the keyboard. */
  footer?: ReactNode
  /** False for content with its own list or scroll view. */
  scrollable?: boolean
  scrollRef?: Ref<ScrollView>
  closeOnBackdrop?: boolean
  closeOnSwipe?: boolean
  /** Replaces `onClose` for the back button and Escape. */
  onBack?: () => void
  /** Rendered above the sheet and its backdrop, such as a loader or a toast. */
  overlay?: ReactNode
  backdropOpacity?: number
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** For a sheet without a title. */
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
  // The keyboard covers the area at the screen's bottom edge that content must leave free.
  const paddingBottom = useKeyboardHeight() > 0 ? 0 : insets.bottom
  const window = useWindowDimensions()
  const [panelHeight, setPanelHeight] = useState(window.height)
  const [viewHeight, setViewHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const isOpen = !use(ModalGround).isClosing
  // Not while the sheet slides out, because `onClose` is often a toggle.
  const close = () => isOpen && onClose()
  const back = () => isOpen && onBack()
  // The second tap of a double tap on the button that opened the sheet hits the backdrop.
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
      {/* Browsers focus the first element of a modal, which should not be a field or button. */}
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
          style={[styles.panel, {height, paddingBottom}, style, {transform: [{translateY}]}]}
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

// Otherwise browsers would scroll or select text during a drag.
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
