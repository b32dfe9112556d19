import {useEffect, useState} from 'react'
import {getUserAgent} from '@/config/userAgent'
import {webUserAgent} from '@/platform/identifiers'

/** The web view's own name followed by the app's. Not known at first: a page that learns it later loads again. */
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
