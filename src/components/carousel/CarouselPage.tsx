import type {RefObject} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'

export type CarouselPageProps = ViewProps & {
  /** Called when the keyboard focus enters the page. Browsers only. */
  onKeyboardFocus: () => void
  /** The carousel's viewport. */
  frame: RefObject<View | null>
}

export function CarouselPage({onKeyboardFocus: _, onBlur: __, frame: ___, ...rest}: CarouselPageProps) {
  return <View {...rest} style={styles.page} />
}

const styles = StyleSheet.create({
  page: {flex: 1, pointerEvents: 'box-none'},
})
