/*
 * Puts the two-step phone number change into a form sheet for the text message settings. The
 * current number decides between adding and editing, and `usePhoneNumberEdit` supplies the state
 * that `PhoneNumberEdit` renders.
 */
import {getLocalizedString} from '@/localization/localization'
import {buttonName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {FormSheet} from '../form/FormSheet'
import {PhoneNumberEdit} from './PhoneNumberEdit'
import {type PhoneNumberEditProps, usePhoneNumberEdit} from './usePhoneNumberEdit'

type SmsOptPhoneNumberProps = Partial<PhoneNumberEditProps> & {
  showPhoneUpdateModal: boolean
  setShowPhoneUpdateModal: (isShown: boolean) => void
  /** The shopper's current number, if any. */
  phoneNumber?: string
}

/** The sheet for adding or changing the number for text messages. Mount it only while it is open. */
export function SmsOptPhoneNumber({
  showPhoneUpdateModal,
  setShowPhoneUpdateModal,
  phoneNumber,
  ...editProps
}: SmsOptPhoneNumberProps) {
  // Also runs when a consent link is opened, because the first step closes the sheet then too.
  // That counts as a close click as well.
  const closeModal = () => {
    GAManager.trackButtonClick(buttonName.CLOSE)
    setShowPhoneUpdateModal(false)
  }
  // An empty `phoneNumber` counts as none and gives the adding variant. `editProps` is spread
  // last, so a caller's own `closeModal` replaces the one above, including its tracking.
  const editor = usePhoneNumberEdit({
    closeModal,
    isEditPhone: Boolean(phoneNumber),
    isAddPhone: !phoneNumber,
    isSmsOptInScreen: true,
    ...editProps,
  })
  return (
    <FormSheet
      visible={showPhoneUpdateModal}
      accessibilityLabel={getLocalizedString('phoneNumber.title')}
      cornerRadius={15}
      testID="SmsOptPhoneNumber:Modal"
    >
      <PhoneNumberEdit {...editor} />
    </FormSheet>
  )
}
