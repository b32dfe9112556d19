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
  toggleEnabledOrder?: boolean
  setToggleEnabledOrder: (isOn: boolean) => void
  toggleEnabledMarket?: boolean
  setToggleEnabledMarket: (isOn: boolean) => void
  onSaveButtonClick?: () => void
  /** Called with the phone number after a save. */
  onDataFromChild?: (phoneNumber: string) => void
  /** True in checkout, which sends the choices itself, together with the order. */
  isComingFromCheckoutScreen?: boolean
}

export const useSmsModal = (props: SmsModalProps) => {
  const {toggleEnabledOrder, toggleEnabledMarket} = props
  const shownNumber = useProfile()?.phoneNumber ?? ''
  const [switched, setSwitched] = useState<TextChoices>({})

  const finish = (phoneNumber: string) => {
    props.onDataFromChild?.(phoneNumber)
    props.onSaveButtonClick?.()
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
    onOrderSwitch: () => {
      reportOrderSwitch(!toggleEnabledOrder)
      setSwitched({...switched, smsOptInOrder: !toggleEnabledOrder})
      props.setToggleEnabledOrder(!toggleEnabledOrder)
    },
    onMarketingSwitch: () => {
      reportMarketingSwitch(!toggleEnabledMarket)
      setSwitched({...switched, smsOptinApp: !toggleEnabledMarket})
      props.setToggleEnabledMarket(!toggleEnabledMarket)
    },
    onSave: async () => {
      if (props.isComingFromCheckoutScreen) {
        reportSavedChoices({smsOptInOrder: toggleEnabledOrder, smsOptinApp: toggleEnabledMarket})
        finish(shownNumber)
        return
      }
      const sent = !isBusy && (await saveTextChoices(switched))
      if (sent) reportSavedChoices(sent)
    },
  }
}
