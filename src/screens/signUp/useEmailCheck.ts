import {useEffect, useEffectEvent, useState} from 'react'
import {USER_EMAIL_VALIDATION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmailValidationAPICall, userEmailValidationReset} from '@/slices/signUp'
import {isEmailValid} from '@/utils/validators'

// A press on a button first takes the focus from the field: the check must not stand in that press's way.
const pressMs = 400

/** Tells whether an address has an account already, once the shopper has left its field or at `checkNow`. */
export const useEmailCheck = (email: string, isRegistering: boolean) => {
  const dispatch = useAppDispatch()
  const {isEmailAlreadyExist, emailValidationLoading} = useAppSelector(state => state.userRegisterReducer)
  const [hasLeftField, setHasLeftField] = useState(false)
  const [checkedEmail, setCheckedEmail] = useState('')

  const validateUserEmail = () => {
    setCheckedEmail(email)
    dispatch(userEmailValidationReset())
    dispatch(userEmailValidationAPICall())
    dispatch(USER_EMAIL_VALIDATION({email: email.trim()}))
  }

  const checkLeftField = useEffectEvent(() => {
    if (!isRegistering && isEmailValid(email)) validateUserEmail()
  })

  useEffect(() => {
    if (!hasLeftField) return
    const timer = setTimeout(() => checkLeftField(), pressMs)
    return () => clearTimeout(timer)
  }, [hasLeftField])

  return {
    isEmailChecked: email === checkedEmail,
    checkNow: () => {
      setHasLeftField(false)
      validateUserEmail()
    },
    isEmailExist: isEmailAlreadyExist && email === checkedEmail,
    isCheckingEmail: emailValidationLoading,
    setIsEmailFocused: (isFocused: boolean) => setHasLeftField(!isFocused),
  }
}
