/*
 * Sends associate ids to the server and turns the answers in the store into one local error flag.
 * The id can be checked on its own or as the step before registration, and both ways go through
 * `verify`.
 */
import {useEffect, useState} from 'react'
import type {AssociateIdCheckResult} from '@/normalize/signUp'
import {USER_EMPLOYEE_ID_VALIDATION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmpIDValidationAPICall, userEmpIDValidationReset} from '@/slices/signUp'
import {isValidEmployeeID} from '@/utils/validators'

/** Checks with the server whether an associate id matches the last name. */
export const useAssociateCheck = (lastName: string) => {
  const dispatch = useAppDispatch()
  const {isEmployeeIdInValid, empIdValidationError, empIdValidationLoading} = useAppSelector(
    state => state.userRegisterReducer,
  )
  const [showEmployeeIDError, setShowEmployeeIDError] = useState(false)

  // Follows the store in both directions, so a reset there also hides the error.
  useEffect(() => setShowEmployeeIDError(isEmployeeIdInValid), [isEmployeeIdInValid])
  useEffect(() => {
    if (empIdValidationError) setShowEmployeeIDError(true)
  }, [empIdValidationError])

  const verify = (iamAssociateCode: string, callback?: (result: AssociateIdCheckResult) => void) => {
    // Dispatched before the request itself, so the store knows that a check has begun.
    dispatch(userEmpIDValidationAPICall())
    dispatch(USER_EMPLOYEE_ID_VALIDATION({lastName, iamAssociateCode, callback}))
  }

  return {
    showEmployeeIDError,
    setShowEmployeeIDError,
    isCheckingEmployeeID: empIdValidationLoading,

    validateEmployeeID: (id: string) => {
      dispatch(userEmpIDValidationReset())
      if (isValidEmployeeID(id)) verify(id)
      else setShowEmployeeIDError(true)
    },

    /** Called before the account is created. Without a response `onValid` isn't called. */
    checkForEmployeeIdVerification: (id: string, onValid: () => void) =>
      verify(id, ({isEmpIdValid}) => {
        // If the store's flag is still true from an earlier refusal, the effect above doesn't run
        // again, so the error is also set here.
        if (isEmpIdValid) onValid()
        else setShowEmployeeIDError(true)
      }),
  }
}
