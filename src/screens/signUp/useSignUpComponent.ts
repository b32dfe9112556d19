/*
 * Keeps the sign-up form's state and decides what a press on the create button leads to. A press
 * validates the fields, then needs a finished email check, then for associates a check of their
 * code, and only then registers the account. A press made before the email was checked is
 * remembered in state and runs through the same steps again when the check ends. Failing fields
 * and a message from the registration both move the focus to what needs attention.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {readProfile} from '@/localStorage/profile'
import {tagManager} from '@/platform/tagManager'
import {useAppDispatch} from '@/slices/hooks'
import {userEmpIDValidationReset, userRegisterAPIFieldReset} from '@/slices/signUp'
import type {ScreenProps} from '@/types/routes'
import {buttonName, eventName} from '@/utils/analyticsNames'
import {customerTags} from '@/utils/customerTags'
import {GAManager} from '@/utils/GAManager'
import {emptyForm, findFailingFields, type SignUpField, type SignUpForm, toRegistration} from './signUpRules'
import {useAccountCreation} from './useAccountCreation'
import {useAssociateCheck} from './useAssociateCheck'
import {useEmailCheck} from './useEmailCheck'
import {useFormFocus} from './useFormFocus'
import {useSignUpExits} from './useSignUpExits'
import {useSignUpVisit} from './useSignUpVisit'

export const useSignUpComponent = ({navigation, route}: ScreenProps<'SignUp'>) => {
  const dispatch = useAppDispatch()
  const [form, setForm] = useState(emptyForm)
  const [failingFields, setFailingFields] = useState<SignUpField[]>([])
  const [isPressWaiting, setIsPressWaiting] = useState(false)
  const [apiErrorMessage, setApiErrorMessage] = useState('')
  const exits = useSignUpExits(navigation)
  const formFocus = useFormFocus<SignUpField | 'banner'>()
  const {isRegistering, register} = useAccountCreation({navigation, route}, setApiErrorMessage)
  const {isEmailExist, isEmailChecked, isCheckingEmail, checkNow, setIsEmailFocused} = useEmailCheck(
    form.email,
    isRegistering,
  )
  const associate = useAssociateCheck(form.lastName)
  useSignUpVisit()

  // Drops the field before adding it, so it is listed at most once: ['email'] with ('email', true)
  // stays ['email'].
  const setErrorOn = (field: SignUpField, isShown: boolean) =>
    setFailingFields(fields => [...fields.filter(other => other !== field), ...(isShown ? [field] : [])])

  const change = (part: Partial<SignUpForm>) => setForm(current => ({...current, ...part}))

  const onFormValidation = () => {
    // An emptied message makes the same text count as a change when it comes back, so the banner
    // gets the focus again after a second identical failure.
    setApiErrorMessage('')
    const fields = findFailingFields(form)
    setFailingFields(fields)
    // With other fields failing but not this one, as in ['email'], the associate error stays as it
    // was.
    if (fields.includes('associateId')) associate.setShowEmployeeIDError(true)
    else if (fields.length === 0) associate.setShowEmployeeIDError(false)
    if (fields.length > 0) formFocus.goTo(fields[0])
    return fields.length === 0
  }

  const showBanner = useEffectEvent(() => formFocus.goTo('banner'))
  useEffect(() => {
    if (apiErrorMessage) showBanner()
  }, [apiErrorMessage])

  const submit = () => {
    if (!onFormValidation()) return
    // Holds the form of this render, so edits made while the associate check runs don't reach the
    // registration.
    const createAccount = () => register(toRegistration(form))
    if (!isEmailChecked) {
      checkNow()
      setIsPressWaiting(true)
    } else if (isEmailExist) formFocus.goTo('email')
    else if (form.isAssociate) {
      associate.checkForEmployeeIdVerification(form.iamAssociateCode, createAccount)
    } else createAccount()
  }

  // Continues after a press that came before the email check had ended.
  const resumePress = useEffectEvent(() => {
    // Must come before submit(), which may set the flag again; in the other order this false would
    // wipe out the new wait.
    setIsPressWaiting(false)
    submit()
  })
  useEffect(() => {
    if (isPressWaiting && !isCheckingEmail) resumePress()
  }, [isPressWaiting, isCheckingEmail])

  const onButtonPress = () => {
    // Ignores presses while a check or registration runs, so that one press can't start a second
    // account request.
    if (isCheckingEmail || isRegistering || associate.isCheckingEmployeeID) return
    dispatch(userRegisterAPIFieldReset())
    GAManager.trackButtonClick(buttonName.CREATE_ACCOUNT)
    submit()
  }

  return {
    ...exits,
    form,
    change,
    isFailing: (field: SignUpField) => failingFields.includes(field),
    setErrorOn,
    formFocus,
    apiErrorMessage,
    isEmailExist,
    setIsEmailFocused,
    associate,
    isLoading: isRegistering || isPressWaiting || (form.isAssociate && associate.isCheckingEmployeeID),

    // The code is emptied in both directions, so switching off and on again starts with a blank
    // field.
    setShowEmployeeIDComponent: (isAssociate: boolean) => {
      change({isAssociate, iamAssociateCode: ''})
      if (!isAssociate) dispatch(userEmpIDValidationReset())
      associate.setShowEmployeeIDError(false)
    },

    handleCreateAccountPress: () => {
      onButtonPress()
      tagManager.trackView(eventName.SIGNUP_COMPLETE, customerTags(readProfile()))
    },
  }
}

export type SignUp = ReturnType<typeof useSignUpComponent>
