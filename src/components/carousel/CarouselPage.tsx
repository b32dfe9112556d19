import type {RefObject} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'

export type CarouselPageProps = ViewProps & {
  /** The keyboard's focus came into this page: only a browser has one that does. */
  onKeyboardFocus: () => void
  /** What the pages move through. */
  frame: RefObject<View | null>
}

export function CarouselPage({onKeyboardFocus: _, onBlur: __, frame: ___, ...rest}: CarouselPageProps) {
  return <View {...rest} style={styles.page} />
}

const styles = StyleSheet.create({
  page: {flex: 1, pointerEvents: 'box-none'},
})
