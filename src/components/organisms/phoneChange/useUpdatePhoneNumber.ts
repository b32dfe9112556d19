/*
 * Holds the input, the consent and the error of the first step, and requests the code through
 * `useCodeRequest`. When the code has been sent, the number and the step change go to the store,
 * which is how the second step takes over.
 */
import {useState} from 'react'
import {Keyboard} from 'react-native'
import {useNavigation} from '@/hooks/useNavigation'
import {readProfile} from '@/localStorage/profile'
import {useAppDispatch} from '@/slices/hooks'
import {enteredMobileNumber, handleClickNext} from '@/slices/updateUser'
import {phoneNumberFormat} from '@/utils/formats'
import {isValidPhoneNumber} from '@/utils/validators'
import {type ConsentPage, openConsentPage} from '../form/consentLinks'
import {useCodeRequest} from './useCodeRequest'
import type {PhoneNumberEditProps} from './usePhoneNumberEdit'

/** Requests a code for the new number once the shopper has agreed to the terms. */
export const useUpdatePhoneNumber = ({
  closeModal,
  isEditPhone = false,
  isAddPhone = false,
}: PhoneNumberEditProps) => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [phoneNumber, setPhoneNumber] = useState('')
  const [errorMessage, setErrorMessage] = useState('')
  // The profile is read once, on mount. Later changes to it don't overwrite the shopper's choice.
  const [isUserConsentChecked, setIsUserConsentChecked] = useState(() =>
    Boolean(readProfile()?.termsApproved),
  )
  const [showConsentError, setShowConsentError] = useState(false)
  const {requestCode, isLoading, resetChange} = useCodeRequest({
    onCodeSent: sentTo => {
      dispatch(enteredMobileNumber(sentTo))
      dispatch(handleClickNext(true))
    },
    onRefused: setErrorMessage,
  })
  // The dashes are for display only: 555-123-4567 is validated and sent as 5551234567.
  const digits = phoneNumber.replaceAll('-', '')

  const handleTextChange = (text: string) => {
    setPhoneNumber(phoneNumberFormat(text))
    setErrorMessage('')
  }

  const onNextClick = () => {
    setShowConsentError(!isUserConsentChecked)
    // The loading check keeps a second press from requesting another code.
    if (!isUserConsentChecked || isLoading) return
    Keyboard.dismiss()
    setErrorMessage('')
    requestCode(digits)
  }

  const handleCancel = () => {
    // Closes before the reset, because the reset ends the code step and the sheet should already
    // be leaving by then.
    closeModal()
    resetChange()
  }

  const onLinkPress = (page: ConsentPage) => {
    openConsentPage(navigation, page)
    closeModal()
  }

  return {
    isSmsLook: isEditPhone || isAddPhone,
    isAddPhone,
    phoneNumber,
    handleTextChange,
    isNumberComplete: isValidPhoneNumber(digits),
    errorMessage,
    isUserConsentChecked,
    setIsUserConsentChecked,
    showConsentError,
    isLoading,
    onNextClick,
    handleCancel,
    onLinkPress,
  }
}
