/*
 * Lays unsaved switches over the stored profile and sends them together. switched holds only the
 * keys touched on this screen, and an untouched one follows the profile even if that changes
 * meanwhile. After a failure switched stays, so the shopper can try again with the same choices.
 */
import {useState} from 'react'
import {
  reportMarketingSwitch,
  reportOrderSwitch,
  reportSavedChoices,
} from '@/components/organisms/textUpdates/textChoiceReports'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {useProfile} from '@/hooks/useStored'
import type {TextChoices} from '@/requests/profilePayloads'
import {showErrorAlert} from '@/utils/alerts'

/** The stored text message settings with the shopper's unsaved changes. Nothing is sent before Save. */
export const useTextChoices = (onSaved: () => void) => {
  const profile = useProfile()
  const [switched, setSwitched] = useState<TextChoices>({})
  // With true stored, one press puts false into switched, which ?? keeps. A second press puts true
  // there, and the key still counts as switched.
  const isOrderOn = switched.smsOptInOrder ?? Boolean(profile?.smsOptInOrder)
  const isMarketingOn = switched.smsOptinApp ?? Boolean(profile?.smsOptinApp)
  const {saveTextChoices, isBusy} = useProfileUpdate({
    onSaved,
    onFailed: error => {
      // A failure can come without an error, and then no alert is shown.
      if (error) showErrorAlert(error)
    },
  })

  return {
    phoneValue: profile?.phoneNumber ?? '',
    isOrderOn,
    isMarketingOn,
    isBusy,
    switchOrder: () => {
      reportOrderSwitch(!isOrderOn)
      setSwitched({...switched, smsOptInOrder: !isOrderOn})
    },
    switchMarketing: () => {
      reportMarketingSwitch(!isMarketingOn)
      setSwitched({...switched, smsOptinApp: !isMarketingOn})
    },
    save: async () => {
      // A press while a save is running is ignored. The report needs a truthy result, so choices
      // that were not sent are not reported.
      const sent = !isBusy && (await saveTextChoices(switched))
      if (sent) reportSavedChoices(sent)
    },
  }
}
