import {onAppStateChange} from './appState'

export type BackgroundTimer = {cancel: () => void}

/**
 * Phones pause the timers of an app in the background, and browsers slow them down. So a timer that expires there runs
 * its callback when the app becomes active again, even if the caller cancels it at that moment.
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
