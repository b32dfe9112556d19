import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {logOutUser, saveUserSessionTimestamp} from '@/localStorage/session'
import RouteNames from '@/utils/routeNames'
import {isSignInFormOpen, reset} from '../rootNavigation'

const sessionLifetime = 100 * 24 * 60 * 60 * 1000
const longestAbsence = 5 * 60 * 1000

export const sessionValidated = (now: string) => saveUserSessionTimestamp(now)

export const appSessionInvalidated = () => {
  logOutUser()
  reset({routes: [{name: RouteNames.onBoarding}]})
}

const readSessionTime = () => LocalStorage.getItem<string>(StorageKeys.USER_SESSION_TIMESTAMP)

const isOver = (stored: string, now: number) => now - Number(stored) > sessionLifetime

/** Stores when the app was left. An expired session keeps its old time, and ends when the app returns. */
export const noteDeparture = (now: number) => {
  const stored = readSessionTime()
  if (stored && !isOver(stored, now)) sessionValidated(String(now))
}

/**
 * Decides what happens when the app returns to the foreground. `now` is in milliseconds, as a string. Without a stored
 * time the absence counts as long, unless the app was only covered by one of its own system prompts, or a reset would
 * lose what was typed into a sign-in form.
 */
export const validateSession = (now: string, wasOwnPrompt = false) => {
  const stored = readSessionTime()
  if (stored && isOver(stored, Number(now))) {
    appSessionInvalidated()
    return
  }
  sessionValidated(now)
  if (!stored && (wasOwnPrompt || isSignInFormOpen())) return
  if (Number(now) - Number(stored ?? 0) > longestAbsence) reset({routes: [{name: RouteNames.home}]})
}
