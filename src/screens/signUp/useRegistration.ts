import {useEffect, useEffectEvent, useState} from 'react'
import type {RegistrationRecord} from '../../api/profile'
import {USER_REGISTER_API} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {userRegisterAPICall} from '../../slices/signUp'
import {isAppZV} from '../../utils/brand'
import {trimPhoneNumber} from '../../utils/formats'
import type {SignUpForm} from './signUpRules'

const recordOf = (form: SignUpForm): RegistrationRecord => ({
  // Keyboards add a blank after an address that they complete.
  email: form.email.trim(),
  password: form.password,
  phoneNumber: trimPhoneNumber(form.phoneNumber),
  firstName: form.firstName,
  lastName: form.lastName,
  termsApproved: form.termsApproved,
  emailOptin: form.emailOptin,
  smsOptin: !isAppZV(),
  zipcode: form.zipCode,
  ...(form.isAssociate && {iamAssociateCode: form.iamAssociateCode}),
})

type Outcome = {
  onSuccess: (ciamId: string | undefined, request: RegistrationRecord) => void
  onFailure: (message: string) => void
}

/** Creates the account. The screen for the code sends the same request again: its answers end there. */
export const useRegistration = ({onSuccess, onFailure}: Outcome) => {
  const dispatch = useAppDispatch()
  const {isSignUp, signUpError, signUpLoading, userData} = useAppSelector(state => state.userRegisterReducer)
  /** Sent, and not answered yet. */
  const [request, setRequest] = useState<RegistrationRecord>()

  const receiveAnswer = useEffectEvent(() => {
    if (!request || signUpLoading) return
    setRequest(undefined)
    if (signUpError) onFailure(signUpError)
    else if (isSignUp) onSuccess(userData.ciamId, request)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: looked at when a request is sent or answered
  useEffect(() => receiveAnswer(), [request, signUpLoading])

  return {
    isRegistering: request !== undefined,
    createUserCall: (form: SignUpForm) => {
      const user = recordOf(form)
      dispatch(userRegisterAPICall())
      setRequest(user)
      dispatch(USER_REGISTER_API(user))
    },
  }
}
