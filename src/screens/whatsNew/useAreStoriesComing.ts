import {useEffect, useState} from 'react'
import {isKXApp} from '@/config/brand'
import {useAppSelector} from '@/slices/hooks'
import {getWhatsNewSelector} from '@/slices/selectors'

const longestWait = 5000

/** Whether the stories may still load, as after a deep link at app start. During onboarding nothing loads them. */
export const useAreStoriesComing = () => {
  const {whatsNewContentSuccess, whatsNewContentError} = useAppSelector(getWhatsNewSelector)
  const [hasWaited, setHasWaited] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), longestWait)
    return () => clearTimeout(timer)
  }, [])

  return isKXApp() && !whatsNewContentSuccess && whatsNewContentError === undefined && !hasWaited
}
