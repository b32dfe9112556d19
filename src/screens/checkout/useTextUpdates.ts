import {useState} from 'react'
import type {SmsModalProps} from '@/components/organisms/textUpdates/useSmsModal'
import {useProfile} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {TextChoices} from '@/requests/profilePayloads'
import {GAManager} from '@/utils/GAManager'

/** The shopper's text message settings. Changes apply once they are saved, and are sent with the order. */
export const useTextUpdates = () => {
  const profile = useProfile()
  const [savedChoices, setSavedChoices] = useState<TextChoices>({})
  // Only what was switched in the open sheet. The rest follows the profile, whose update may still be under way.
  const [switched, setSwitched] = useState<TextChoices>()
  const choices = {...profile, ...savedChoices}
  const phoneNumber = profile?.phoneNumber ?? ''
  const isOptedIn = choices.smsOptInOrder === true
  const actionText = getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add')

  const openSheet = () => {
    GAManager.trackLinkClick(actionText)
    setSwitched({})
  }
  const closeSheet = () => setSwitched(undefined)

  const sheet: SmsModalProps | undefined = switched && {
    isComingFromCheckoutScreen: true,
    isSmsNotificationModelOpen: true,
    isPhoneEdit: true,
    phoneNumber,
    toggleEnabledOrder: switched.smsOptInOrder ?? choices.smsOptInOrder,
    toggleEnabledMarket: switched.smsOptinApp ?? choices.smsOptinApp,
    setToggleEnabledOrder: isOn => setSwitched({...switched, smsOptInOrder: isOn}),
    setToggleEnabledMarket: isOn => setSwitched({...switched, smsOptinApp: isOn}),
    onSaveButtonClick: () => setSavedChoices({...savedChoices, ...switched}),
    onAddEditSmsNotification: closeSheet,
    setIsSmsNotificationModelOpen: closeSheet,
  }

  return {savedChoices, phoneNumber, isOptedIn, actionText, openSheet, sheet}
}

export type TextUpdates = ReturnType<typeof useTextUpdates>
