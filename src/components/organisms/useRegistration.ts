import {useRequest} from '@/hooks/useRequest'
import {USER_REGISTER_API} from '@/requests/actions'
import {useAppDispatch} from '@/slices/hooks'
import {userRegisterAPICall} from '@/slices/signUp'
import type {RegistrationRecord} from '@/types/user'

type Outcome = {
  onSuccess: (ciamId: string | undefined, request: RegistrationRecord) => void
  onFailure: (message: string) => void
}

/**
 * Creates an account and sends a verification code by text message. Repeating the request sends a new code. Each screen
 * only gets the responses to its own requests.
 */
export const useRegistration = ({onSuccess, onFailure}: Outcome) => {
  const dispatch = useAppDispatch()
  const {send, isBusy} = useRequest(USER_REGISTER_API, {
    select: state => state.userRegisterReducer,
    onAnswer: ({isSignUp, signUpError, userData}, request) => {
      if (signUpError) onFailure(signUpError)
      else if (isSignUp) onSuccess(userData.ciamId, request)
    },
  })

  return {
    isRegistering: isBusy,
    register: (user: RegistrationRecord) => {
      dispatch(userRegisterAPICall())
      send(user)
    },
  }
}
