import {useEffect, useState} from 'react'
import {getLocalizedString} from '@/localization/localization'
import {readEmail} from '@/localStorage/profile'
import type {Navigation} from '@/types/routes'
import {isEmailValid} from '@/utils/validators'

/** The form's values and their error messages. */
export const useLoginFields = (navigation: Navigation) => {
  const [email, setEmail] = useState(readEmail)
  const [password, setPassword] = useState('')
  const [showEmailError, setShowEmailError] = useState(false)
  const [showPasswordError, setShowPasswordError] = useState(false)

  useEffect(() => navigation.addListener('focus', () => setPassword('')), [navigation])

  const emailErrorMessage = getLocalizedString(
    email === '' ? 'loginComponent.emailRequiredErrorMessage' : 'loginComponent.invalidEmail',
  )
  const passwordErrorMessage = getLocalizedString('loginComponent.passwordRequiredErrorMessage')

  /** Marks the invalid fields and returns their error messages. */
  const markFaults = () => {
    const isEmailAccepted = isEmailValid(email)
    setShowEmailError(!isEmailAccepted)
    setShowPasswordError(password === '')
    return [
      ...(isEmailAccepted ? [] : [emailErrorMessage]),
      ...(password === '' ? [passwordErrorMessage] : []),
    ]
  }

  return {
    email,
    onEmailChange: (text: string) => {
      setEmail(text)
      setShowEmailError(false)
    },
    emailError: showEmailError && emailErrorMessage,

    password,
    onPasswordChange: (text: string) => {
      setPassword(text)
      setShowPasswordError(false)
    },
    passwordError: showPasswordError && passwordErrorMessage,

    markFaults,
  }
}
