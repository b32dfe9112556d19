/*
 * Sends the request for a code by text message and sorts the answer into one of two callbacks.
 * `requestCode` adds the sender's identity and tokens to the number, and `resetChange` clears what
 * the change left in the store.
 */
import {useRequest} from '@/hooks/useRequest'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {STATUS_CODE} from '@/network/statusCodes'
import {EDIT_EXISTING_MOBILE_NUMBER_API} from '@/requests/actions'
import {readSender} from '@/requests/profilePayloads'
import {useAppDispatch} from '@/slices/hooks'
import {resetVerifyPhoneNumber} from '@/slices/phoneNumberVerification'
import {editExistingMobileNumberReset, handleClickNext} from '@/slices/updateUser'

type Options = {
  onCodeSent: (phoneNumber: string) => void
  onRefused: (message: string) => void
}

/** The shared logic of both steps: requests a code by text message, and resets the change. */
export const useCodeRequest = ({onCodeSent, onRefused}: Options) => {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useRequest(EDIT_EXISTING_MOBILE_NUMBER_API, {
    select: state => state.updateUserReducer,
    onAnswer: ({status, mobileVerificationId}, {phoneNumber}) => {
      // A success status isn't enough: without a verification id the answer counts as refused.
      if (status === STATUS_CODE.SUCCESS && mobileVerificationId) {
        onCodeSent(phoneNumber)
        return
      }
      // Compares exact strings, so the number must be sent in the same format as the profile
      // stores it.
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
    // Without a sender nothing is sent, and neither callback runs.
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
