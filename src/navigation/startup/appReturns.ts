import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {getAppState, isPromptOpen, onAppStateChange} from '../../platform/appState'
import {FILTER_VALUES_ON_SCREEN, SORT_VALUES_ON_SCREEN} from '../../utils/screenMemory'
import {noteDeparture, validateSession} from './session'

let waiting: (() => void)[] = []

/**
 * For links and push events: they may arrive before the app is active again, and the rules of the return would
 * then replace the screen that they open.
 */
export const whenActive = (step: () => void) => {
  if (getAppState() === 'active') step()
  else waiting.push(step)
}

type Reactions = {
  /** Renews the tokens of a signed-in shopper. */
  checkIfUserLoggedIn: () => void
  fetchConfiguration: () => void
}

/** With every change to the active state, lists forget how they were sorted, and the configuration is read anew. */
export const becomeActive = (fetchConfiguration: () => void) => {
  LocalStorage.removeItem(SORT_VALUES_ON_SCREEN)
  LocalStorage.removeItem(FILTER_VALUES_ON_SCREEN)
  LocalStorage.saveItem(StorageKeys.PLPToPDP, false)
  fetchConfiguration()
}

/** What happens whenever the app comes to the foreground. A start is no return. */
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
      // The session first: a token must not be renewed for one that ends here.
      validateSession(String(Date.now()), wasOwnPrompt)
      checkIfUserLoggedIn()
      LocalStorage.removeItem(StorageKeys.PDP_REVIEW_FEEDBACK_IDS)
    }
    wasActive = true
    lastState = state
    becomeActive(fetchConfiguration)

    const steps = waiting
    waiting = []
    for (const step of steps) step()
  })
}
