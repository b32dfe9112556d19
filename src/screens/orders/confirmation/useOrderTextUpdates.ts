/*
 * Turns the stored profile and three local flags into ready-made props for the settings header,
 * the settings sheet and the phone prompt.
 */
import {useState} from 'react'
import type {SmsModalProps} from '@/components/organisms/textUpdates/useSmsModal'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'

/** The shopper's text message settings. */
export const useOrderTextUpdates = () => {
  const profile = useProfile()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  // Set by a save and not reset while the screen is mounted.
  const [hasSaved, setHasSaved] = useState(false)
  const [isPhonePromptOpen, setIsPhonePromptOpen] = useState(false)
  const {smsOptInOrder, smsOptinApp} = profile ?? {}
  const phoneNumber = profile?.phoneNumber ?? ''
  // Opting in counts once there is a number or a save was made here. With smsOptInOrder true and
  // no number, the button reads Add before the save and Edit after it.
  const isOptedIn = smsOptInOrder === true && (phoneNumber !== '' || hasSaved)
  const closeSheet = () => setIsSheetOpen(false)

  const header = {
    showSmsOptedView: isOptedIn,
    mobileNumber: phoneNumber,
    showRightActionButton: !(smsOptInOrder && phoneNumber),
    rightActionButtonText: getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add'),
    onRightButtonClick: () => setIsSheetOpen(true),
  }

  const sheet: SmsModalProps | false = isSheetOpen && {
    isSmsNotificationModelOpen: true,
    setIsSmsNotificationModelOpen: closeSheet,
    onAddEditSmsNotification: closeSheet,
    phoneNumber,
    toggleEnabledOrder: smsOptInOrder,
    toggleEnabledMarket: smsOptinApp,
    onSaveButtonClick: () => setHasSaved(true),
    // The sheet closes in the same update that opens the prompt, so the two are not shown
    // together.
    onEditPhoneNumber: () => {
      closeSheet()
      setIsPhonePromptOpen(true)
    },
  }

  return {phoneNumber, header, sheet, isPhonePromptOpen, setIsPhonePromptOpen}
}
