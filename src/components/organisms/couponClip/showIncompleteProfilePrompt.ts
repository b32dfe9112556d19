/*
 * Asks the shopper to complete the profile and, if they agree, records the click and opens the
 * profile screen. `openProfileToComplete` is exported by itself for callers that need no question
 * first.
 */
import {getLocalizedString} from '@/localization/localization'
import type {Navigation} from '@/types/routes'
import {showTwoButtonAlert} from '@/utils/alerts'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'

/**
 * Only `navigate` is required, so a caller can pass a small object instead of the full navigation.
 */
type Navigator = Pick<Navigation, 'navigate'>

export const openProfileToComplete = (navigation: Navigator) => {
  GAManager.trackButtonClick(buttonName.EDIT_PROFILE)
  navigation.navigate(RouteNames.profile, {isComingFromAccount: true})
}

/** Clips and favourites need a profile with a phone number. */
export const showIncompleteProfilePrompt = (navigation: Navigator, fromProduct = false) =>
  showTwoButtonAlert(
    getLocalizedString('profileUpdate.profileIncompleteAlertTitle'),
    getLocalizedString(
      fromProduct
        ? 'profileUpdate.completeYourProfileDescriptionFromProduct'
        : 'profileUpdate.completeYourProfileDescription',
    ),
    getLocalizedString('profileUpdate.completeYourProfile'),
    getLocalizedString('profileUpdate.profileIncompleteCloseButtonTitle'),
    () => openProfileToComplete(navigation),
  )
