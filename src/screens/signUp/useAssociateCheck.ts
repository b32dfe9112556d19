import {useEffect, useState} from 'react'
import type {AssociateIdCheckResult} from '@/normalize/signUp'
import {USER_EMPLOYEE_ID_VALIDATION} from '@/requests/actions'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmpIDValidationAPICall, userEmpIDValidationReset} from '@/slices/signUp'
import {isValidEmployeeID} from '@/utils/validators'

/** Has the employee service compare an associate id with the last name. */
export const useAssociateCheck = (lastName: string) => {
  const dispatch = useAppDispatch()
  const {isEmployeeIdInValid, empIdValidationError, empIdValidationLoading} = useAppSelector(
    state => state.userRegisterReducer,
  )
  const [showEmployeeIDError, setShowEmployeeIDError] = useState(false)

  useEffect(() => setShowEmployeeIDError(isEmployeeIdInValid), [isEmployeeIdInValid])
  useEffect(() => {
    if (empIdValidationError) setShowEmployeeIDError(true)
  }, [empIdValidationError])

  const verify = (iamAssociateCode: string, callback?: (result: AssociateIdCheckResult) => void) => {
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

    /** Before the account is created; without an answer nothing follows. */
    checkForEmployeeIdVerification: (id: string, onValid: () => void) =>
      verify(id, ({isEmpIdValid}) => {
        if (isEmpIdValid) onValid()
        else setShowEmployeeIDError(true)
      }),
  }
}
