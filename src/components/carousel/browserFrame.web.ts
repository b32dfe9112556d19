import {type RefObject, useEffect, useEffectEvent} from 'react'
import type {View} from 'react-native'

/** If the pointer has moved further than this, a click was the end of a drag. */
const dragDistance = 10

// Remove the search for test ids when the carousel reports the position of its pages.
const findPageAtCenter = (frame: HTMLElement): number => {
  const {left, width} = frame.getBoundingClientRect()
  const pages = [...frame.querySelectorAll<HTMLElement>('[data-testid^="__CAROUSEL_ITEM_"]')]
    .map(page => ({
      index: Number(page.dataset.testid?.match(/\d+/)),
      left: page.getBoundingClientRect().left,
    }))
    .filter(page => page.left <= left + width / 2)
    .sort((one, other) => other.left - one.left)
  return pages[0]?.index ?? 0
}

/**
 * When a browser looks for something on a hidden page, such as a match of "find in page", it scrolls the frame of the
 * pages. The carousel turns to that page instead. Also ignores the click that browsers send at the end of a mouse drag.
 */
export const useBrowserFrame = (frame: RefObject<View | null>, onReached: (index: number) => void): void => {
  const reach = useEffectEvent(onReached)

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    let pressedAt = 0
    const turnInsteadOfScrolling = ({target}: Event) => {
      const scrolled = target as HTMLElement
      if (!scrolled.scrollLeft || getComputedStyle(scrolled).overflowX !== 'hidden') return
      const index = findPageAtCenter(element)
      scrolled.scrollLeft = 0
      reach(index)
    }
    const notePress = ({clientX}: PointerEvent) => {
      pressedAt = clientX
    }
    const dropPressAfterDrag = (event: MouseEvent) => {
      const isByKeyboard = event.detail === 0
      if (isByKeyboard || Math.abs(event.clientX - pressedAt) <= dragDistance) return
      event.stopPropagation()
      event.preventDefault()
    }
    element.addEventListener('scroll', turnInsteadOfScrolling, true)
    element.addEventListener('pointerdown', notePress, true)
    element.addEventListener('click', dropPressAfterDrag, true)
    return () => {
      element.removeEventListener('scroll', turnInsteadOfScrolling, true)
      element.removeEventListener('pointerdown', notePress, true)
      element.removeEventListener('click', dropPressAfterDrag, true)
    }
  }, [frame])
}
