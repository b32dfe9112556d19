import {useEffect, useEffectEvent, useRef} from 'react'

/** Runs whenever the flag turns true. One that is already up at mount is old news. */
export const useOnRise = (flag: boolean, onRise: () => void) => {
  const wasUp = useRef(flag)
  const run = useEffectEvent(onRise)
  useEffect(() => {
    if (flag && !wasUp.current) run()
    wasUp.current = flag
  }, [flag])
}
