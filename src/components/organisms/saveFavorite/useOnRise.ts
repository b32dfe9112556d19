import {useEffect, useEffectEvent, useRef} from 'react'

/** Runs `onRise` whenever the flag changes to true, but not if it is already true at mount. */
export const useOnRise = (flag: boolean, onRise: () => void) => {
  const wasUp = useRef(flag)
  const run = useEffectEvent(onRise)
  useEffect(() => {
    if (flag && !wasUp.current) run()
    wasUp.current = flag
  }, [flag])
}
