import {isOnboardingPage} from '@/components/organisms/onboardingFlow/onboardingFlow'
import {closeUpperModals} from '@/components/sheet/modalQueue'
import {whenNoSignInRuns} from '@/hooks/runningSignIns'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {LinkExtra} from '@/utils/linkRouter'
import RouteNames from '@/utils/routeNames'
import {whenActive} from '@/utils/whenActive'
import {navigationRef} from '../navigationRef'
import {isSignInFormOpen, reset} from '../rootNavigation'

type Options = {
  source?: LinkExtra['source']
  /** For a link that a shopper awaits at a form, such as the one for a new password. */
  opensOverForms?: boolean
}

/** Whether a signed-in shopper is still in the onboarding stack, which has no tabs. */
const lacksTabs = () =>
  navigationRef.isReady() &&
  isUserAlreadyLoggedIn() &&
  navigationRef.getRootState()?.routes.at(-1)?.name === RouteNames.onBoardingStack

const isStepShown = () => {
  const shown = navigationRef.getCurrentRoute()
  return shown !== undefined && isOnboardingPage(shown)
}

/** Waits for the end of a form or step after a sign-in. Any other page of the onboarding stack gives way to the tabs. */
const openWithTabs = (open: () => void, opensOverForms: boolean) => {
  const isFormOpen = isSignInFormOpen()
  if (!lacksTabs() || (isFormOpen && opensOverForms)) {
    open()
  } else if (isFormOpen || isStepShown()) {
    const stop = navigationRef.addListener('state', () => {
      stop()
      openWithTabs(open, opensOverForms)
    })
  } else {
    reset({routes: [{name: RouteNames.home}]})
    open()
  }
}

/**
 * Opens a link's screen, and closes nested sheets first. A link from outside waits until the app is active, no sign-in is
 * running, and no form or step after a sign-in is shown. A link on a screen is ignored while that screen is covered, like
 * a `push` from there.
 */
export const openLink = (open: () => void, {source, opensOverForms = false}: Options = {}) => {
  if (source) {
    if (source.isFocused()) closeUpperModals(open)
    return
  }
  whenActive(() => whenNoSignInRuns(() => openWithTabs(() => closeUpperModals(open), opensOverForms)))
}
