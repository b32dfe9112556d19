import {useRef, useState} from 'react'

/** Runs an asynchronous step and ignores further presses until it has ended. */
export const useOnePress = () => {
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)

  const runOnce = async (step: () => Promise<void>) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    await step().finally(() => {
      isRunning.current = false
      setIsBusy(false)
    })
  }

  return {isBusy, runOnce}
}
