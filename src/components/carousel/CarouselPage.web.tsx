import {type FocusEvent, useEffect, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CarouselPageProps} from './CarouselPage'

/** A neighbour of which no more than an edge shows is off screen. */
const smallestPart = 0.1

/** The keyboard reaches the buttons of the pages in sight: the page that gets the focus is asked for. */
export function CarouselPage({onKeyboardFocus, frame, ...rest}: CarouselPageProps) {
  const page = useRef<View>(null)

  // After every drawing, because the carousel hides its other pages from screen readers whenever it turns. Each page
  // is as wide as the screen and would keep presses from its neighbours.
  useLayoutEffect(() => {
    const place = (page.current as unknown as HTMLElement).parentElement
    place?.removeAttribute('aria-hidden')
    place?.style.setProperty('pointer-events', 'none')
  })

  useEffect(() => {
    const element = page.current as unknown as HTMLElement
    const observer = new IntersectionObserver(
      entries => {
        element.inert = (entries.at(-1)?.intersectionRatio ?? 1) < smallestPart
      },
      {root: frame.current as unknown as HTMLElement, threshold: smallestPart},
    )
    observer.observe(element)
    return () => observer.disconnect()
  }, [frame])

  const onFocus = ({target}: FocusEvent) => {
    if (target.matches(':focus-visible')) onKeyboardFocus()
  }

  return <View {...rest} ref={page} onFocus={onFocus as never} style={styles.page} />
}

const styles = StyleSheet.create({
  page: {flex: 1, pointerEvents: 'box-none'},
})
