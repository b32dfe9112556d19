import {useRef, useState} from 'react'
import {usePerformanceTrace} from '../../components/organisms/usePerformanceTrace'
import {isRemoteConfigDownloaded, updateRemoteConfiguration} from './remoteConfiguration'

const mostRetries = 2

/** The configuration passes of one run of the app, and whether there is a configuration to work with. */
export const useRemoteConfiguration = () => {
  const {measureApiPerformance} = usePerformanceTrace('AppLaunchHelperComponent')
  const [isDownloaded, setIsDownloaded] = useState(isRemoteConfigDownloaded)
  const retries = useRef(0)

  const fetchRemoteConfigFromFirebase = () =>
    measureApiPerformance(async () => {
      try {
        await updateRemoteConfiguration()
        setIsDownloaded(true)
      } catch (error) {
        console.log('Configuration not updated:', error)
        if (retries.current >= mostRetries) return
        retries.current += 1
        fetchRemoteConfigFromFirebase()
      }
    }, 'getDataFromFirebaseAndAirshipSetup')

  return {isDownloaded, fetchRemoteConfigFromFirebase}
}
