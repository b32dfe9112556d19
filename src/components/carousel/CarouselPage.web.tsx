import {type FocusEvent, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CarouselPageProps} from './CarouselPage'

/**
 * The keyboard reaches the buttons of all pages, also of those beside the screen. So no page is hidden from screen
 * readers, and the page that gets the focus is asked for.
 */
export function CarouselPage({onKeyboardFocus, ...rest}: CarouselPageProps) {
  const page = useRef<View>(null)

  // After every drawing: the carousel hides its other pages anew whenever it turns.
  useLayoutEffect(() => {
    const element = page.current as unknown as HTMLElement | null
    element?.parentElement?.removeAttribute('aria-hidden')
  })

  const onFocus = (event: FocusEvent) => {
    if (!event.target.matches(':focus-visible')) return
    // The browser has scrolled the frame to the focused button; the carousel moves by itself.
    for (let frame = event.target.parentElement; frame; frame = frame.parentElement) {
      if (getComputedStyle(frame).overflowX === 'hidden') frame.scrollLeft = 0
    }
    onKeyboardFocus()
  }

  return <View {...rest} ref={page} onFocus={onFocus as never} style={styles.page} />
}

const styles = StyleSheet.create({
  page: {flex: 1, pointerEvents: 'box-none'},
})
