import {type FocusEvent, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CarouselPageProps} from './CarouselPage'

/** The keyboard reaches the buttons of all pages: the page that gets the focus is asked for. */
export function CarouselPage({onKeyboardFocus, ...rest}: CarouselPageProps) {
  const page = useRef<View>(null)

  // After every drawing, because the carousel hides its other pages from screen readers whenever it turns. Each page
  // is as wide as the screen and would keep presses from its neighbours.
  useLayoutEffect(() => {
    const place = (page.current as unknown as HTMLElement).parentElement
    place?.removeAttribute('aria-hidden')
    place?.style.setProperty('pointer-events', 'none')
  })

  const onFocus = ({target}: FocusEvent) => {
    if (target.matches(':focus-visible')) onKeyboardFocus()
  }

  return <View {...rest} ref={page} onFocus={onFocus as never} style={styles.page} />
}

const styles = StyleSheet.create({
  page: {flex: 1, pointerEvents: 'box-none'},
})
