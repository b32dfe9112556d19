import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {logOutUser, saveUserSessionTimestamp} from '../../localStorage/session'
import RouteNames from '../../utils/routeNames'
import {reset} from '../rootNavigation'

const sessionLifetime = 100 * 24 * 60 * 60 * 1000
const longestAbsence = 5 * 60 * 1000

export const sessionValidated = (now: string) => saveUserSessionTimestamp(now)

export const appSessionInvalidated = () => {
  logOutUser()
  reset({routes: [{name: RouteNames.onBoarding}]})
}

/**
 * The rule for a return to the app, `now` in milliseconds as text. Without a stored time the absence counts as
 * long, unless it was one of the app's own prompts that covered the app.
 */
export const validateSession = (now: string, wasOwnPrompt = false) => {
  const stored = LocalStorage.getItem<string>(StorageKeys.USER_SESSION_TIMESTAMP)
  const absence = Number(now) - Number(stored ?? 0)
  if (stored && absence > sessionLifetime) {
    appSessionInvalidated()
    return
  }
  sessionValidated(now)
  if (!stored && wasOwnPrompt) return
  if (absence > longestAbsence) reset({routes: [{name: RouteNames.home}]})
}
