import {useEffect, useState} from 'react'
import {useScreenView} from '../../components/organisms/useScreenView'
import {setFirstTimeLoginFlag} from '../../localStorage/session'
import {GET_ONBOARDING_DETAILS, RESET_ALL_STATE} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import type {OnboardingContent, OnboardingPage} from '../../types/content'
import {screenName} from '../../utils/analyticsNames'
import {parseContent} from './parseContent'

const pagesOf = (content?: OnboardingContent) =>
  content?.components?.length ? content.components : undefined

/** Asks for the pages of the first run; until they come there are none. */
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
    if (!onboardingContentSuccess || !onboardingContentData) return
    const received = parseContent(onboardingContentData, pagesOf)
    if (received) setPages(received)
  }, [onboardingContentSuccess, onboardingContentData])

  return pages
}
