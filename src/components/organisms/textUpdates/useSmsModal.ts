import {useState} from 'react'
import {useProfileUpdate} from '@/hooks/useProfileUpdate'
import {useProfile} from '@/hooks/useStored'
import type {TextChoices} from '@/requests/profilePayloads'
import {showErrorAlert} from '@/utils/alerts'
import {reportMarketingSwitch, reportOrderSwitch, reportSavedChoices} from './textChoiceReports'

export type SmsModalProps = {
  isSmsNotificationModelOpen: boolean
  /** Called with false after a save or a press on a link. */
  setIsSmsNotificationModelOpen: (isOpen: boolean) => void
  /** Called when the shopper closes the sheet without saving. */
  onAddEditSmsNotification: () => void
  /** True when the number can't be changed here. */
  isPhoneEdit?: boolean
  /** Without one the switches are disabled. */
  phoneNumber?: string
  onEditPhoneNumber?: () => void
  /** The choice that was last saved. */
  toggleEnabledOrder?: boolean
  toggleEnabledMarket?: boolean
  /** Called after a save with what the shopper has switched. */
  onSaveButtonClick?: (switched: TextChoices) => void
  /** Called with the phone number after a save. */
  onDataFromChild?: (phoneNumber: string) => void
  /** True in checkout, which sends the choices itself, together with the order. */
  isComingFromCheckoutScreen?: boolean
}

export const useSmsModal = (props: SmsModalProps) => {
  const shownNumber = useProfile()?.phoneNumber ?? ''
  // Only what was switched here. The rest follows the profile, whose update may still be under way.
  const [switched, setSwitched] = useState<TextChoices>({})
  const isOrderOn = switched.smsOptInOrder ?? props.toggleEnabledOrder
  const isMarketingOn = switched.smsOptinApp ?? props.toggleEnabledMarket

  const finish = (phoneNumber: string) => {
    props.onDataFromChild?.(phoneNumber)
    props.onSaveButtonClick?.(switched)
    props.setIsSmsNotificationModelOpen(false)
  }

  const {saveTextChoices, isBusy} = useProfileUpdate({
    onSaved: user => finish(user.phoneNumber ?? ''),
    onFailed: error => {
      if (error) showErrorAlert(error)
    },
  })

  return {
    shownNumber,
    isBusy,
    isOrderOn,
    isMarketingOn,
    onOrderSwitch: () => {
      reportOrderSwitch(!isOrderOn)
      setSwitched({...switched, smsOptInOrder: !isOrderOn})
    },
    onMarketingSwitch: () => {
      reportMarketingSwitch(!isMarketingOn)
      setSwitched({...switched, smsOptinApp: !isMarketingOn})
    },
    onSave: async () => {
      if (props.isComingFromCheckoutScreen) {
        reportSavedChoices({smsOptInOrder: isOrderOn, smsOptinApp: isMarketingOn})
        finish(shownNumber)
        return
      }
      const sent = !isBusy && (await saveTextChoices(switched))
      if (sent) reportSavedChoices(sent)
    },
  }
}
