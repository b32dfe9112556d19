import {useRef} from 'react'

const guardMs = 2000

/** Keeps a second tap from opening a screen twice. Every tap, dropped or not, ends the guard 2 s later. */
export const useDebounce = () => {
  const isGuarded = useRef(false)
  const guardEnds = useRef<number[]>([])

  const debounce = (action: () => void) => {
    const now = Date.now()
    const stillToCome = guardEnds.current.filter(end => end > now)
    if (stillToCome.length < guardEnds.current.length) isGuarded.current = false
    guardEnds.current = [...stillToCome, now + guardMs]
    if (isGuarded.current) return
    isGuarded.current = true
    action()
  }

  return {debounce}
}
