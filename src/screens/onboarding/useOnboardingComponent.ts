/*
 * Requests the onboarding pages when the screen opens and hands them out once they can be shown.
 * The request leaves as an action, and its answer comes back through the store, where a second
 * effect reads it and copies the usable pages into local state. An answer without such pages
 * raises an alert and leaves the pages as they were.
 */
import {useEffect, useState} from 'react'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {setFirstTimeLoginFlag} from '@/localStorage/session'
import {GET_ONBOARDING_DETAILS, RESET_ALL_STATE} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {OnboardingPage} from '@/types/content'
import {showErrorAlert} from '@/utils/alerts'
import {screenName} from '@/utils/analyticsNames'
import {readOnboardingPages} from './onboardingContent'

/** Loads the onboarding pages. Returns an empty array until then. */
export const useOnboardingComponent = (): OnboardingPage[] => {
  const dispatch = useAppDispatch()
  const {onboardingContentSuccess, onboardingContentData} = useAppSelector(
    state => state.onboardingContentReducer,
  )
  const [pages, setPages] = useState<OnboardingPage[]>([])

  useScreenView(screenName.ONBOARDING)

  useEffect(() => {
    setFirstTimeLoginFlag(false)
    dispatch(GET_ONBOARDING_DETAILS())
    dispatch(RESET_ALL_STATE())
  }, [dispatch])

  useEffect(() => {
    // Nothing happens before the answer is complete. Pages already shown also stay if the store is
    // emptied later.
    if (!onboardingContentSuccess || !onboardingContentData) return
    const received = readOnboardingPages(onboardingContentData)
    if (received) setPages(received)
    else showErrorAlert(getLocalizedString('error.message'))
  }, [onboardingContentSuccess, onboardingContentData])

  return pages
}
