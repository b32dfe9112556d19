import {closeUpperModals} from '@/components/sheet/modalQueue'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {LinkExtra} from '@/utils/linkRouter'
import RouteNames from '@/utils/routeNames'
import {whenActive} from '@/utils/whenActive'
import {navigationRef} from '../navigationRef'

/** Whether a signed-in shopper is still in the onboarding steps, where there are no tabs yet. */
const isInSteps = () =>
  navigationRef.isReady() &&
  isUserAlreadyLoggedIn() &&
  navigationRef.getRootState()?.routes.at(-1)?.name === RouteNames.onBoardingStack

const whenStepsEnd = (open: () => void) => {
  if (!isInSteps()) {
    open()
    return
  }
  const stop = navigationRef.addListener('state', () => {
    if (isInSteps()) return
    stop()
    open()
  })
}

/**
 * Opens a link's screen, and closes nested sheets first. A link from outside waits until the app is active and the steps
 * after a sign-in have ended. A link on a screen is ignored while that screen is covered, like a `push` from there.
 */
export const openLink = (open: () => void, source?: LinkExtra['source']) => {
  if (!source) whenActive(() => whenStepsEnd(() => closeUpperModals(open)))
  else if (source.isFocused()) closeUpperModals(open)
}
