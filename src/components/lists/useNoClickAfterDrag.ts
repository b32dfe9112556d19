import {useEffect, useRef} from 'react'
import type {View} from 'react-native'
import {isBrowser} from '@/platform/system'

const dragSlop = 10

/**
 * Returns the ref for a row that can be dragged. Browsers would otherwise click the element under the mouse at the end
 * of a drag.
 */
export const useNoClickAfterDrag = () => {
  const frame = useRef<View>(null)
  useEffect(() => {
    if (!isBrowser) return
    const element = frame.current as unknown as HTMLElement
    let start = {x: 0, y: 0}
    const begin = (event: PointerEvent) => {
      start = {x: event.clientX, y: event.clientY}
    }
    const click = (event: MouseEvent) => {
      const distance = Math.hypot(event.clientX - start.x, event.clientY - start.y)
      if (event.detail > 0 && distance > dragSlop) event.stopPropagation()
    }
    const keepPicture = (event: Event) => event.preventDefault()
    element.addEventListener('pointerdown', begin, true)
    element.addEventListener('click', click, true)
    element.addEventListener('dragstart', keepPicture)
    return () => {
      element.removeEventListener('pointerdown', begin, true)
      element.removeEventListener('click', click, true)
      element.removeEventListener('dragstart', keepPicture)
    }
  }, [])
  return frame
}
