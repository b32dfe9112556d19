/*
 * Repeats a failed fetch of the remote configuration at once, up to two times. After that only an
 * app without a stored configuration goes on, with a pause before each attempt, until one succeeds
 * or the component unmounts. `isDownloaded` turns true on success and is never set back.
 */
import {useEffect, useRef, useState} from 'react'
import {usePerformanceTrace} from '@/hooks/usePerformanceTrace'
import {log} from '@/platform/log'
import {isRemoteConfigDownloaded, updateRemoteConfiguration} from './remoteConfiguration'

const mostRetries = 2
const pauseWithoutConfiguration = 5000

/** Fetches the remote configuration, and tells whether the app has one. */
export const useRemoteConfiguration = () => {
  const {measureApiPerformance} = usePerformanceTrace('AppLaunchHelperComponent')
  const [isDownloaded, setIsDownloaded] = useState(isRemoteConfigDownloaded)
  const retries = useRef(0)
  const nextPass = useRef<ReturnType<typeof setTimeout>>(undefined)
  const hasEnded = useRef(false)

  useEffect(() => {
    // React's strict mode runs the cleanup and then the effect again, so the flag must be cleared
    // here, or no pause would be scheduled.
    hasEnded.current = false
    return () => {
      hasEnded.current = true
      clearTimeout(nextPass.current)
    }
  }, [])

  const fetchRemoteConfigFromFirebase = () =>
    measureApiPerformance(async () => {
      try {
        await updateRemoteConfiguration()
        setIsDownloaded(true)
      } catch (error) {
        log('Configuration not updated:', error)
        // The count is never reset: once 2 retries are used, a later call that fails gets no
        // immediate retry.
        if (retries.current < mostRetries) {
          retries.current += 1
          fetchRemoteConfigFromFirebase()
        } else if (!isRemoteConfigDownloaded() && !hasEnded.current) {
          // A first start has no stored configuration and can't show a screen without one, so it keeps trying.
          clearTimeout(nextPass.current)
          nextPass.current = setTimeout(fetchRemoteConfigFromFirebase, pauseWithoutConfiguration)
        }
      }
    }, 'getDataFromFirebaseAndAirshipSetup')

  return {isDownloaded, fetchRemoteConfigFromFirebase}
}
