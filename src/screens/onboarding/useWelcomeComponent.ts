import {useEffect, useEffectEvent, useState} from 'react'
import {getLocalizedString} from '@/localization/localization'
import {GET_WELCOME_DATA} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {WelcomePageContent} from '@/types/content'
import {showErrorAlert} from '@/utils/alerts'
import {readWelcomePage} from './onboardingContent'

const patience = 1000

const ownContent = (): WelcomePageContent => ({
  title: getLocalizedString('welcomeScreen.title'),
  description: `${getLocalizedString('welcomeScreen.subTitle1')} ${getLocalizedString('welcomeScreen.subTitle2')}`,
})

/** The server's welcome text, or the app's own one if the response is late or unusable. */
export const useWelcomeComponent = (): WelcomePageContent | undefined => {
  const dispatch = useAppDispatch()
  const {welcomeContentSuccess, welcomeContentData} = useAppSelector(state => state.welcomeReducer)
  const [content, setContent] = useState<WelcomePageContent>()

  useEffect(() => {
    dispatch(GET_WELCOME_DATA())
    const timer = setTimeout(() => setContent(shown => shown ?? ownContent()), patience)
    return () => clearTimeout(timer)
  }, [dispatch])

  const receive = useEffectEvent(() => {
    if (!welcomeContentData) return
    const received = readWelcomePage(welcomeContentData)
    if (received) setContent(received)
    else showErrorAlert(getLocalizedString('error.message'))
  })

  // Not for a newer document after a successful one, so that the text doesn't change while it is being read.
  useEffect(() => {
    if (welcomeContentSuccess) receive()
  }, [welcomeContentSuccess])

  return content
}
