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

const readSessionTime = () => LocalStorage.getItem<string>(StorageKeys.USER_SESSION_TIMESTAMP)

const isOver = (stored: string, now: number) => now - Number(stored) > sessionLifetime

/** An absence counts from here. A session that is over is left for the return to end. */
export const noteDeparture = (now: number) => {
  const stored = readSessionTime()
  if (stored && !isOver(stored, now)) sessionValidated(String(now))
}

/**
 * The rule for a return to the app, `now` in milliseconds as text. Without a stored time the absence counts as
 * long, unless it was one of the app's own prompts that covered the app.
 */
export const validateSession = (now: string, wasOwnPrompt = false) => {
  const stored = readSessionTime()
  if (stored && isOver(stored, Number(now))) {
    appSessionInvalidated()
    return
  }
  sessionValidated(now)
  if (!stored && wasOwnPrompt) return
  if (Number(now) - Number(stored ?? 0) > longestAbsence) reset({routes: [{name: RouteNames.home}]})
}
