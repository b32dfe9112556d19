import {useState} from 'react'
import type {SmsModalProps} from '@/components/organisms/textUpdates/useSmsModal'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {TextChoices} from '@/requests/profilePayloads'

/** The shopper's text message settings. Unsaved changes are discarded when the sheet closes. */
export const useOrderTextUpdates = () => {
  const profile = useProfile()
  // Defined while the sheet is open.
  const [switches, setSwitches] = useState<TextChoices>()
  const [hasSaved, setHasSaved] = useState(false)
  const [isPhonePromptOpen, setIsPhonePromptOpen] = useState(false)
  const {smsOptInOrder, smsOptinApp} = switches ?? profile ?? {}
  const phoneNumber = profile?.phoneNumber ?? ''
  const isOptedIn = smsOptInOrder === true && (phoneNumber !== '' || hasSaved)
  const closeSheet = () => setSwitches(undefined)

  const header = {
    showSmsOptedView: isOptedIn,
    mobileNumber: phoneNumber,
    showRightActionButton: !(smsOptInOrder && phoneNumber),
    rightActionButtonText: getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add'),
    onRightButtonClick: () => setSwitches({smsOptInOrder, smsOptinApp}),
  }

  const sheet: SmsModalProps | undefined = switches && {
    isSmsNotificationModelOpen: true,
    setIsSmsNotificationModelOpen: closeSheet,
    onAddEditSmsNotification: closeSheet,
    phoneNumber,
    toggleEnabledOrder: smsOptInOrder,
    toggleEnabledMarket: smsOptinApp,
    setToggleEnabledOrder: isOn => setSwitches({...switches, smsOptInOrder: isOn}),
    setToggleEnabledMarket: isOn => setSwitches({...switches, smsOptinApp: isOn}),
    onSaveButtonClick: () => setHasSaved(true),
    onEditPhoneNumber: () => {
      closeSheet()
      setIsPhonePromptOpen(true)
    },
  }

  return {phoneNumber, header, sheet, isPhonePromptOpen, setIsPhonePromptOpen}
}
