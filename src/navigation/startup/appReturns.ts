import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getAppState, isPromptOpen, onAppStateChange} from '@/platform/appState'
import {FILTER_VALUES_ON_SCREEN, SORT_VALUES_ON_SCREEN} from '@/utils/screenMemory'
import {runWaitingSteps} from '@/utils/whenActive'
import {noteDeparture, validateSession} from './session'

type Reactions = {
  /** Renews the tokens of a signed-in shopper. */
  checkIfUserLoggedIn: () => void
  fetchConfiguration: () => void
}

/** Runs whenever the app becomes active: clears the sort order and filters of lists, and reloads the configuration. */
export const becomeActive = (fetchConfiguration: () => void) => {
  LocalStorage.removeItem(SORT_VALUES_ON_SCREEN)
  LocalStorage.removeItem(FILTER_VALUES_ON_SCREEN)
  LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
  fetchConfiguration()
}

/** Handles each return of the app to the foreground, but not its start. */
export const watchAppReturns = ({checkIfUserLoggedIn, fetchConfiguration}: Reactions) => {
  let lastState = getAppState()
  let wasActive = lastState === 'active'
  let wasOwnPrompt = false

  return onAppStateChange(state => {
    if (state !== 'active') {
      if (lastState === 'active') {
        wasOwnPrompt = isPromptOpen()
        noteDeparture(Date.now())
      }
      lastState = state
      return
    }
    if (wasActive && lastState !== 'active') {
      // First, because the tokens must not be renewed for a session that ends here.
      validateSession(String(Date.now()), wasOwnPrompt)
      checkIfUserLoggedIn()
      LocalStorage.removeItem(StorageKeys.PDP_REVIEW_FEEDBACK_IDS)
    }
    wasActive = true
    lastState = state
    becomeActive(fetchConfiguration)

    runWaitingSteps()
  })
}
