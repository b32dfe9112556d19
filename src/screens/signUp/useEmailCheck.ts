import {useEffect, useEffectEvent, useState} from 'react'
import {USER_EMAIL_VALIDATION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmailValidationAPICall, userEmailValidationReset} from '@/slices/signUp'
import {isEmailValid} from '@/utils/validators'

// Pressing a button blurs the field first, so the check is delayed in order not to block that press.
const pressMs = 400

/** Checks whether an address already has an account, after its field loses focus or when `checkNow` is called. */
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
