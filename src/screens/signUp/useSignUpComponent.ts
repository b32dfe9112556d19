import {useEffect, useEffectEvent, useState} from 'react'
import {useRegistration} from '../../components/organisms/useRegistration'
import {useIsFocused} from '../../hooks/useFocus'
import {reportScreen} from '../../hooks/useScreenView'
import {StorageKeys} from '../../localStorage/constants'
import {LocalStorage} from '../../localStorage/kxStorage'
import {tagManager} from '../../platform/tagManager'
import {GET_SIGNUP_DATA} from '../../requests/actions'
import {useAppDispatch, useAppSelector} from '../../slices/hooks'
import {
  userEmailValidationReset,
  userEmpIDValidationReset,
  userRegisterAPIFieldReset,
} from '../../slices/signUp'
import type {ScreenProps} from '../../types/routes'
import type {UserRecord} from '../../types/user'
import {buttonName, eventName, screenName} from '../../utils/analyticsNames'
import {customerTags} from '../../utils/customerTags'
import {GAManager} from '../../utils/GAManager'
import RouteNames from '../../utils/routeNames'
import {emptyForm, findFailingFields, type SignUpField, type SignUpForm, toRegistration} from './signUpRules'
import {useAssociateCheck} from './useAssociateCheck'
import {useEmailCheck} from './useEmailCheck'
import {useFormFocus} from './useFormFocus'
import {useSignUpExits} from './useSignUpExits'

export const useSignUpComponent = ({navigation, route}: ScreenProps<'SignUp'>) => {
  const dispatch = useAppDispatch()
  const {userData} = useAppSelector(state => state.userRegisterReducer)
  const [form, setForm] = useState(emptyForm)
  const [failingFields, setFailingFields] = useState<SignUpField[]>([])
  const [isPressWaiting, setIsPressWaiting] = useState(false)
  const [apiErrorMessage, setApiErrorMessage] = useState('')
  const exits = useSignUpExits(navigation)
  const formFocus = useFormFocus<SignUpField | 'banner'>()
  const {isRegistering, register} = useRegistration({
    onSuccess: (ciamId, loginResponse) => {
      const {isComingFromPDP, screenCount = 0, isComingFromCart} = route.params ?? {}
      navigation.navigate(RouteNames.phoneVerification, {
        ciamId,
        loginResponse,
        isComingFromPDP,
        screenCount: screenCount + 1,
        isComingFromCart,
      })
    },
    onFailure: message => {
      GAManager.trackEvent(eventName.SIGNUP_ERROR, {event_parameter3: message})
      setApiErrorMessage(message)
    },
  })
  const {isEmailExist, isEmailChecked, isCheckingEmail, checkNow, setIsEmailFocused} = useEmailCheck(
    form.email,
    isRegistering,
  )
  const associate = useAssociateCheck(form.lastName)
  const isFocused = useIsFocused()

  const open = useEffectEvent(() => {
    tagManager.trackView(eventName.SIGNUP_START, customerTags(userData))
    dispatch(GET_SIGNUP_DATA())
  })
  useEffect(() => {
    open()
    return () => {
      dispatch(userEmailValidationReset())
      dispatch(userEmpIDValidationReset())
      dispatch(userRegisterAPIFieldReset())
    }
  }, [dispatch])

  useEffect(() => {
    if (!isFocused) return
    reportScreen(screenName.SIGN_UP)
    GAManager.trackEvent(eventName.SIGNUP_START)
  }, [isFocused])

  const setErrorOn = (field: SignUpField, isShown: boolean) =>
    setFailingFields(fields => [...fields.filter(other => other !== field), ...(isShown ? [field] : [])])

  const change = (part: Partial<SignUpForm>) => setForm(current => ({...current, ...part}))

  const onFormValidation = () => {
    setApiErrorMessage('')
    const fields = findFailingFields(form)
    setFailingFields(fields)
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
    const createAccount = () => register(toRegistration(form))
    if (!isEmailChecked) {
      checkNow()
      setIsPressWaiting(true)
    } else if (isEmailExist) formFocus.goTo('email')
    else if (form.isAssociate) {
      associate.checkForEmployeeIdVerification(form.iamAssociateCode, createAccount)
    } else createAccount()
  }

  // A press that came before the address was looked up goes on with the answer.
  const resumePress = useEffectEvent(() => {
    setIsPressWaiting(false)
    submit()
  })
  useEffect(() => {
    if (isPressWaiting && !isCheckingEmail) resumePress()
  }, [isPressWaiting, isCheckingEmail])

  const onButtonPress = () => {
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

    setShowEmployeeIDComponent: (isAssociate: boolean) => {
      change({isAssociate, iamAssociateCode: ''})
      if (!isAssociate) dispatch(userEmpIDValidationReset())
      associate.setShowEmployeeIDError(false)
    },

    handleCreateAccountPress: () => {
      onButtonPress()
      tagManager.trackView(
        eventName.SIGNUP_COMPLETE,
        customerTags(LocalStorage.getItem<UserRecord>(StorageKeys.USER_PROFILE)),
      )
    },
  }
}

export type SignUp = ReturnType<typeof useSignUpComponent>
