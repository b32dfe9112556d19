import {useEffect, useState} from 'react'
import {getUserAgent} from '@/config/userAgent'
import {webUserAgent} from '@/platform/identifiers'

/** The web view's user agent plus the app's. Wait until it is defined, because a change reloads the page. */
export const useWebUserAgent = () => {
  const [userAgent, setUserAgent] = useState<string>()
  useEffect(() => {
    webUserAgent().then(
      deviceAgent => setUserAgent(deviceAgent ? `${deviceAgent}_${getUserAgent()}` : getUserAgent()),
      () => setUserAgent(getUserAgent()),
    )
  }, [])
  return userAgent
}
