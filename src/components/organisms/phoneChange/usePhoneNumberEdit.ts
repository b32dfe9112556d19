import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {STATUS_CODE} from '@/network/statusCodes'
import {EDIT_EXISTING_MOBILE_NUMBER_API} from '@/requests/actions'
import {readSender} from '@/requests/profilePayloads'
import {useAppDispatch} from '@/slices/hooks'
import {resetVerifyPhoneNumber} from '@/slices/phoneNumberVerification'
import {editExistingMobileNumberReset, handleClickNext} from '@/slices/updateUser'

export type PhoneNumberEditProps = {
  closeModal: () => void
  /** Called at the end of a successful change. */
  onUpdate?: (isSuccess: boolean, title: string, message?: string) => void
  /** Either of the two gives the first step the style of the text update settings. */
  isEditPhone?: boolean
  isAddPhone?: boolean
  /** After a successful change, calls `closeModal` and sends the text opt-in event. */
  isSmsOptInScreen?: boolean
}

type Options = {
  onCodeSent: (phoneNumber: string, verificationId: string) => void
  onRefused: (message: string) => void
}

/** The shared logic of both steps: requests a code by text message, and resets the change. */
export const usePhoneNumberEdit = ({onCodeSent, onRefused}: Options) => {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useRequest(EDIT_EXISTING_MOBILE_NUMBER_API, {
    select: state => state.updateUserReducer,
    onAnswer: ({status, mobileVerificationId}, {phoneNumber}) => {
      if (status === STATUS_CODE.SUCCESS && mobileVerificationId) {
        onCodeSent(phoneNumber, mobileVerificationId)
        return
      }
      const isOwn = phoneNumber === readProfile()?.phoneNumber
      onRefused(
        getLocalizedString(
          isOwn ? 'phoneNumberEdit.alreadyUsedPhoneNumber' : 'phoneNumberEdit.inValidPhoneNumberError',
        ),
      )
    },
  })

  const requestCode = async (phoneNumber: string) => {
    const sender = await readSender()
    if (!sender) return
    const {identity, token, shopperToken} = sender
    send({...identity, authToken: token, shopperToken, phoneNumber, termsApproved: true})
  }

  const resetChange = () => {
    dispatch(editExistingMobileNumberReset())
    dispatch(handleClickNext(false))
    dispatch(resetVerifyPhoneNumber())
  }

  return {requestCode, isLoading: isBusy, resetChange}
}
