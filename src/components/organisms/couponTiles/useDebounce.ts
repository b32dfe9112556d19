import {useRef} from 'react'

const guardMs = 2000

/** Ignores a second tap, which would open a screen twice. Each tap, even an ignored one, lifts the block after 2 s. */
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
