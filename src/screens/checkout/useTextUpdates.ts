import {useState} from 'react'
import type {SmsModalProps} from '@/components/organisms/textUpdates/useSmsModal'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {TextChoices} from '@/requests/profilePayloads'
import {GAManager} from '@/utils/GAManager'

/** The shopper's text message settings. Changes apply once they are saved, and are sent with the order. */
export const useTextUpdates = () => {
  const profile = useProfile()
  const [savedChoices, setSavedChoices] = useState<TextChoices>()
  // Defined while the sheet is open.
  const [switches, setSwitches] = useState<TextChoices>()
  const {smsOptInOrder, smsOptinApp} = savedChoices ?? profile ?? {}
  const phoneNumber = profile?.phoneNumber ?? ''
  const isOptedIn = smsOptInOrder === true
  const actionText = getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add')

  const openSheet = () => {
    GAManager.trackLinkClick(actionText)
    setSwitches({smsOptInOrder, smsOptinApp})
  }
  const closeSheet = () => setSwitches(undefined)

  const sheet: SmsModalProps | undefined = switches && {
    isComingFromCheckoutScreen: true,
    isSmsNotificationModelOpen: true,
    isPhoneEdit: true,
    phoneNumber,
    toggleEnabledOrder: switches.smsOptInOrder,
    toggleEnabledMarket: switches.smsOptinApp,
    setToggleEnabledOrder: isOn => setSwitches({...switches, smsOptInOrder: isOn}),
    setToggleEnabledMarket: isOn => setSwitches({...switches, smsOptinApp: isOn}),
    onSaveButtonClick: () => setSavedChoices(switches),
    onAddEditSmsNotification: closeSheet,
    setIsSmsNotificationModelOpen: closeSheet,
  }

  return {savedChoices, phoneNumber, isOptedIn, actionText, openSheet, sheet}
}

export type TextUpdates = ReturnType<typeof useTextUpdates>
