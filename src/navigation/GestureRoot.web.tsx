import {type ReactNode, useEffect} from 'react'

/** As long as a phone's page takes to move in. */
const movingMs = 350

const pressableOf = (target: EventTarget | null) =>
  (target as Element | null)?.closest('a, button, input, [role], [tabindex]') ?? target

/**
 * Phones take no touches while a page moves in. A browser shows the next page at once: the second click of a double
 * click must not press what lies there now.
 */
export function GestureRoot({children}: {children: ReactNode}) {
  useEffect(() => {
    let last = {pressed: null as unknown, time: 0}
    const heedDoubleClick = (event: MouseEvent) => {
      const pressed = pressableOf(event.target)
      const isSecond = event.detail > 1 && event.timeStamp - last.time < movingMs
      if (isSecond && pressed !== last.pressed) {
        event.preventDefault()
        event.stopPropagation()
      } else {
        last = {pressed, time: event.timeStamp}
      }
    }
    document.addEventListener('click', heedDoubleClick, true)
    return () => document.removeEventListener('click', heedDoubleClick, true)
  }, [])

  return children
}
