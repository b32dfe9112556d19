import {getAppState} from '@/platform/appState'

let waiting: (() => void)[] = []

/**
 * For steps that open a screen or an alert without a press: links, push events, the end of an order. In the background
 * they wait until the app returns, because after a long absence it ends the session or goes to Home first.
 */
export const whenActive = (step: () => void) => {
  if (getAppState() === 'active') step()
  else waiting.push(step)
}

/** Called by `watchAppReturns` after it has checked the session. */
export const runWaitingSteps = () => {
  const steps = waiting
  waiting = []
  for (const step of steps) step()
}
