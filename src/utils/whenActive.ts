import {getAppState} from '@/platform/appState'

let waiting: (() => void)[] = []

/**
 * For what opens a screen or an alert by itself: a link, a push event, the end of an order. Runs the step at once, or
 * when the app is back: a long absence may end the session or lead to Home first.
 */
export const whenActive = (step: () => void) => {
  if (getAppState() === 'active') step()
  else waiting.push(step)
}

/** For whoever handles the app's return, when the session and the first screen are settled. */
export const runWaitingSteps = () => {
  const steps = waiting
  waiting = []
  for (const step of steps) step()
}
