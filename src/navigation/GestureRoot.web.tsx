import {type ReactNode, useEffect} from 'react'

/** The duration of a phone's screen transition. */
const movingMs = 350

const pressableOf = (target: EventTarget | null) =>
  (target as Element | null)?.closest('a, button, input, [role], [tabindex]') ?? target

/**
 * Phones ignore touches during a screen transition. A browser shows the next screen at once, where the second click of
 * a double click would press whatever is now under the pointer.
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
