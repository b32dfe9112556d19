import {useState} from 'react'
import {useOnRefocus} from '@/hooks/useFocus'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {Navigation} from '@/types/routes'
import {closeForms} from './onboardingFlow'

/** Closes a guest's form on the return to it if the guest has signed in elsewhere meanwhile, such as in another tab. */
export const useGuestForm = (navigation: Navigation, isEnabled = true) => {
  const [wasSignedIn] = useState(isUserAlreadyLoggedIn)
  useOnRefocus(() => {
    if (isEnabled && !wasSignedIn && isUserAlreadyLoggedIn()) closeForms(navigation)
  })
}
