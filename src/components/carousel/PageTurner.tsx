import type {RefObject} from 'react'
import {type AccessibilityActionEvent, StyleSheet, View} from 'react-native'
import type {CarouselRef} from 'react-native-reanimated-carousel'
import {getLocalizedString} from '@/localization/localization'

type PageTurnerProps = {carousel: RefObject<CarouselRef | null>; page: number; total: number}

type KeyEvent = {key: string; preventDefault: () => void}

/** Changes the page without a swipe: an adjustable element for screen readers, the arrow keys in a browser. */
export function PageTurner({carousel, page, total}: PageTurnerProps) {
  const turn = (direction: string) => {
    if (direction === 'increment' || direction === 'ArrowRight') carousel.current?.next()
    else if (direction === 'decrement' || direction === 'ArrowLeft') carousel.current?.prev()
    else return false
    return true
  }
  const keys = {
    onKeyDown: (event: KeyEvent) => {
      if (turn(event.key)) event.preventDefault()
    },
  }
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={getLocalizedString('accessibilityRole.carousel')}
      aria-valuemin={1}
      aria-valuemax={total}
      aria-valuenow={page + 1}
      aria-valuetext={`${page + 1} / ${total}`}
      accessibilityActions={actions}
      onAccessibilityAction={({nativeEvent}: AccessibilityActionEvent) => turn(nativeEvent.actionName)}
      focusable
      {...keys}
      style={styles.overlay}
    />
  )
}

const actions = [{name: 'increment'}, {name: 'decrement'}]

const styles = StyleSheet.create({
  // Covers the pages, so that its focus ring surrounds them. Touches go through to the page below.
  overlay: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1, pointerEvents: 'none'},
})
