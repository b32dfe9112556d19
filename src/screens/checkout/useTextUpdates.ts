/*
 * Layers the choices saved in the sheet over the stored profile, and derives the label, the opt-in
 * flag and the sheet's props from the result. `sheet` is false while closed, so a caller can test
 * it before rendering. Saving changes only this hook's state, which is lost when the component
 * unmounts.
 */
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
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const choices = {...profile, ...savedChoices}
  const phoneNumber = profile?.phoneNumber ?? ''
  const isOptedIn = choices.smsOptInOrder === true
  const actionText = getLocalizedString(isOptedIn ? 'paymentOption.edit' : 'paymentOption.add')

  const openSheet = () => {
    GAManager.trackLinkClick(actionText)
    setIsSheetOpen(true)
  }
  const closeSheet = () => setIsSheetOpen(false)

  const sheet: SmsModalProps | false = isSheetOpen && {
    isComingFromCheckoutScreen: true,
    isSmsNotificationModelOpen: true,
    isPhoneEdit: true,
    phoneNumber,
    toggleEnabledOrder: choices.smsOptInOrder,
    toggleEnabledMarket: choices.smsOptinApp,
    // Earlier choices stay unless `switched` has the same key: saving {smsOptInOrder: true} and
    // then {smsOptinApp: false} keeps both.
    onSaveButtonClick: switched => setSavedChoices({...savedChoices, ...switched}),
    onAddEditSmsNotification: closeSheet,
    setIsSmsNotificationModelOpen: closeSheet,
  }

  return {savedChoices, phoneNumber, isOptedIn, actionText, openSheet, sheet}
}

export type TextUpdates = ReturnType<typeof useTextUpdates>
