import {useEffect, useEffectEvent, useState} from 'react'
import type {RegistrationRecord} from '../../api/profile'
import {USER_REGISTER_API} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {userRegisterAPICall} from '../../slices/signUp'

type Outcome = {
  onSuccess: (ciamId: string | undefined, request: RegistrationRecord) => void
  onFailure: (message: string) => void
}

/**
 * Creates an account, and has a code texted to its owner; the same request again sends a new code. Each screen gets
 * the answers to its own requests only.
 */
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
    register: (user: RegistrationRecord) => {
      dispatch(userRegisterAPICall())
      setRequest(user)
      dispatch(USER_REGISTER_API(user))
    },
  }
}
