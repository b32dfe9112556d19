import {useEffect} from 'react'
import {getLaunchUrl, onUrl} from '@/platform/links'
import {setStoryLinkRouter} from '@/screens/whatsNew/storyLink'
import {setLinkRouter} from '@/utils/linkRouter'
import {navigateToMessageCentre, navigateToPage} from './navigateToPage'
import {updateUrl} from './updateUrl'

/** Opens the link that started the app, and every link that arrives while it runs or comes from its own screens. */
export const useLinking = () => {
  useEffect(() => {
    const open = (url: string | null) => {
      if (url) updateUrl({url})
    }
    setLinkRouter(navigateToPage, navigateToMessageCentre)
    setStoryLinkRouter(open)
    const stopListening = onUrl(open)
    getLaunchUrl().then(open, () => undefined)
    return stopListening
  }, [])
}
