import {useEffect} from 'react'

let runningCount = 0
let waiting: (() => void)[] = []

/**
 * For links, because the page that follows a sign-in would replace theirs. Runs the step as soon as no sign-in runs,
 * whether it succeeded or not.
 */
export const whenNoSignInRuns = (step: () => void) => {
  if (runningCount === 0) step()
  else waiting.push(step)
}

const start = () => {
  runningCount += 1
  return end
}

const end = () => {
  runningCount -= 1
  if (runningCount > 0) return
  const steps = waiting
  waiting = []
  for (const step of steps) step()
}

/** Counts a form's sign-in as running until the next page has opened or the form has closed. */
export const useRunningSignIn = (isRunning: boolean) =>
  useEffect(() => (isRunning ? start() : undefined), [isRunning])
