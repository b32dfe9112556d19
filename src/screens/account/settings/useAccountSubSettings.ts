/*
 * Joins the push switch with the e-mail and text message opt-ins of the profile. A change is noted
 * in switched and sent at once; while the request runs the noted value is shown, and afterwards
 * the stored profile decides again. Success and failure therefore need no code of their own here.
 */
import {useState} from 'react'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {useProfile} from '@/hooks/useStored'
import type {UserProfile} from '@/types/user'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {usePushSwitch} from './usePushSwitch'

type OptIns = Pick<UserProfile, 'emailOptin' | 'smsOptinApp'>

/** The communication switches. An opt-in changes at once, and changes back if the request fails. */
export const useAccountSubSettings = () => {
  const push = usePushSwitch()
  const profile = useProfile()
  const [switched, setSwitched] = useState<OptIns>({})
  const {saveFields, isBusy} = useProfileUpdate()
  // With emailOptin stored as true, switching off shows false while busy, and ?? lets that false
  // count. After a failed request the profile still says true, and so does the switch.
  const unanswered = isBusy ? switched : {}

  const save = (change: OptIns, click: string) => {
    GAManager.trackButtonClick(click)
    // Starting from unanswered keeps the pending value of another switch but drops values that
    // were already answered.
    setSwitched({...unanswered, ...change})
    saveFields(change)
  }

  return {
    ...push,
    emailOptin: unanswered.emailOptin ?? Boolean(profile?.emailOptin),
    onEmailOptin: (emailOptin: boolean) =>
      save({emailOptin}, emailOptin ? buttonName.EMAIL_UPDATES_ENABLED : buttonName.EMAIL_UPDATES_DISABLED),
    smsOptIn: unanswered.smsOptinApp ?? Boolean(profile?.phoneNumber && profile.smsOptinApp),
    onSmsOptIn: (smsOptinApp: boolean) =>
      save(
        {smsOptinApp},
        smsOptinApp ? buttonName.SMS_NOTIFICATION_ENABLED : buttonName.SMS_NOTIFICATION_DISABLED,
      ),
  }
}
