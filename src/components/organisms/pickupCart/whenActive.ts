import {getAppState, onAppStateChange} from '@/platform/appState'

/** For what tells of an order: a screen that opens while the app is away is lost when a long absence ends on Home. */
export const whenActive = (step: () => void) => {
  if (getAppState() === 'active') return step()
  const stopListening = onAppStateChange(state => {
    if (state !== 'active') return
    stopListening()
    step()
  })
}
