import {useState} from 'react'
import type {SmsModalProps} from '@/components/organisms/textUpdates/useSmsModal'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {TextChoices} from '@/requests/profilePayloads'

/** The shopper's text message settings. Unsaved changes are discarded when the sheet closes. */
export const useOrderTextUpdates = () => {
  const profile = useProfile()
  // Only what was switched in the open sheet. The rest follows the profile, whose update may still be under way.
  const [switched, setSwitched] = useState<TextChoices>()
  const [hasSaved, setHasSaved] = useState(false)
  const [isPhonePromptOpen, setIsPhonePromptOpen] = useState(false)
  const {smsOptInOrder, smsOptinApp} = {...profile, ...switched}
  const phoneNumber = profile?.phoneNumber ?? ''
  const isOptedIn = smsOptInOrder === true && (phoneNumber !== '' || hasSaved)
  const closeSheet = () => setSwitched(undefined)

  const header = {
    showSmsOptedView: isOptedIn,
    mobileNumber: phoneNumber,
    showRightActionButton: !(smsOptInOrder && phoneNumber),
    rightActionButtonText: getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add'),
    onRightButtonClick: () => setSwitched({}),
  }

  const sheet: SmsModalProps | undefined = switched && {
    isSmsNotificationModelOpen: true,
    setIsSmsNotificationModelOpen: closeSheet,
    onAddEditSmsNotification: closeSheet,
    phoneNumber,
    toggleEnabledOrder: smsOptInOrder,
    toggleEnabledMarket: smsOptinApp,
    setToggleEnabledOrder: isOn => setSwitched({...switched, smsOptInOrder: isOn}),
    setToggleEnabledMarket: isOn => setSwitched({...switched, smsOptinApp: isOn}),
    onSaveButtonClick: () => setHasSaved(true),
    onEditPhoneNumber: () => {
      closeSheet()
      setIsPhonePromptOpen(true)
    },
  }

  return {phoneNumber, header, sheet, isPhonePromptOpen, setIsPhonePromptOpen}
}
