import {onAppStateChange} from './appState'

export type BackgroundTimer = {cancel: () => void}

/**
 * Phones stop and browsers slow the timers of an app in the background, so the clock counts: a time that ran out
 * there is acted on when the app comes back, also when the caller cancels the timer on that occasion.
 */
const start = (milliseconds: number, callback: () => void): BackgroundTimer => {
  const due = Date.now() + milliseconds
  let isPending = true
  const end = () => {
    isPending = false
    clearTimeout(timer)
    stopListening()
  }
  const run = () => {
    if (!isPending) return
    end()
    callback()
  }
  const timer = setTimeout(run, milliseconds)
  const stopListening = onAppStateChange(state => {
    if (state === 'active' && Date.now() >= due) run()
  })
  return {cancel: () => (Date.now() >= due ? run() : end())}
}

export const backgroundTimer = {
  start,
  cancel: (timer: BackgroundTimer): void => timer.cancel(),
}
