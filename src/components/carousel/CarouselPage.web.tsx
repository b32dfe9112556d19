import {type FocusEvent, useEffect, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {CarouselPageProps} from './CarouselPage'

/** A page that is less visible than this counts as hidden. */
const smallestPart = 0.1

/** Only visible pages can get the keyboard focus. The carousel scrolls to the page that gets it. */
export function CarouselPage({onKeyboardFocus, frame, ...rest}: CarouselPageProps) {
  const page = useRef<View>(null)

  // After every render, because the carousel library hides the other pages from screen readers whenever the page
  // changes. Each page is as wide as the screen and would catch its neighbours' clicks.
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
