import {useEffect, useState} from 'react'
import {isKXApp} from '@/config/brand'
import {useAppSelector} from '@/slices/hooks'
import {getWhatsNewSelector} from '@/slices/selectors'

const longestWait = 5000

/** A link that starts the app is here before the home's request is answered. In a first run there is no such request. */
export const useAreStoriesComing = () => {
  const {whatsNewContentSuccess, whatsNewContentError} = useAppSelector(getWhatsNewSelector)
  const [hasWaited, setHasWaited] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), longestWait)
    return () => clearTimeout(timer)
  }, [])

  return isKXApp() && !whatsNewContentSuccess && whatsNewContentError === undefined && !hasWaited
}
