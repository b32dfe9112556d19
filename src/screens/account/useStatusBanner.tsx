/*
 * Gives a scrolling page its status banner. The page must attach scrollViewRef to its ScrollView
 * and render banner, which is undefined until showBanner sets a status and again after hideBanner.
 */
import {useRef, useState} from 'react'
import type {ScrollView} from 'react-native'
import {ProfileAlert} from '@/components/banner/ProfileAlert'
import {PROFILE_ERROR, PROFILE_SUCCESS} from '@/utils/constants/account'

/** A success or error banner at the top of a scrolling page. */
export const useStatusBanner = () => {
  const scrollViewRef = useRef<ScrollView>(null)
  const [status, setStatus] = useState<{heading: string; subheading: string}>()
  const hideBanner = () => setStatus(undefined)

  return {
    scrollViewRef,
    banner: status && <ProfileAlert {...status} onDismiss={hideBanner} />,
    // Scrolls up because the banner could otherwise appear out of sight. Without an attached
    // ScrollView only the scrolling is skipped.
    showBanner: (isSuccess: boolean, message = '') => {
      scrollViewRef.current?.scrollTo({x: 0, y: 0, animated: true})
      setStatus({heading: isSuccess ? PROFILE_SUCCESS : PROFILE_ERROR, subheading: message})
    },
    hideBanner,
  }
}
