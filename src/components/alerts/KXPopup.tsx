/*
 * Centres its children in a window, above a dark blur or, when transparency is to be reduced, a
 * plain white background. The window follows the focus of the screen, so an alert doesn't stay
 * above another screen, unless the caller passes its own `visible`, which is spread later and
 * wins.
 */
import {BlurView} from 'expo-blur'
import {type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useIsFocused} from '@/hooks/useFocus'
import {useReducedTransparency} from '@/hooks/useReducedTransparency'
import {isBrowser} from '@/platform/system'
import {ModalWindow} from '../sheet/ModalWindow'
import {Core, readColor} from '../tokens/colors'

type KXPopupProps = Omit<ModalProps, 'style'> & {
  /** Has no effect: the window always fills the screen. */
  style?: StyleProp<ViewStyle>
}

/**
 * `style` is taken out here so that it doesn't reach the window with `rest`.
 */
export function KXPopup({children, testID, style: _, ...rest}: KXPopupProps) {
  const isFocused = useIsFocused()
  const isOpaque = useReducedTransparency()
  return (
    <ModalWindow visible={isFocused} {...rest} testID={testID}>
      <View style={styles.content} testID={testID}>
        {/* Browsers focus the first element of a modal. A button would then show a focus ring. */}
        {isBrowser && <View tabIndex={-1} style={styles.firstFocus} />}
        {isOpaque ? (
          <View style={[styles.backdrop, styles.opaque]} />
        ) : (
          <BlurView intensity={50} tint="dark" style={styles.backdrop} />
        )}
        {children}
      </View>
    </ModalWindow>
  )
}

/**
 * `backdrop` is positioned absolutely, so it fills the window without taking part in the centring
 * of the children.
 */
const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  backdrop: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  firstFocus: {outlineWidth: 0, outlineStyle: 'solid'},
  opaque: {backgroundColor: readColor(Core.white)},
})
