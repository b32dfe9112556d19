/*
 * Registers shoppers, checks the email address and associate id they enter, and loads the content
 * of the sign-up screen. A workflow sends its request, normalizes the answer and hands the result
 * to a slice. For the two checks, the success action means that the service has answered, not that
 * it accepted the value: the verdict is inside the normalized result. The failure action is left
 * for a missing answer or an error.
 */
import {call, put} from 'redux-saga/effects'
import {getSignUpContentDetails} from '@/api/content'
import {registerUser, validateEmailId, validateEmployeeId} from '@/api/profile'
import type {ApiCallResult} from '@/network/AppRepository'
import {normalizeSignUpContentResponse} from '@/normalize/content'
import {genericErrorMessage} from '@/normalize/result'
import {
  normalizeCreateUserResponse,
  normalizeEmailValidationResponse,
  normalizeEmpIDValidationResponse,
} from '@/normalize/signUp'
import {requireCiphers} from '@/platform/crypto'
import {
  userEmailValidationAPIFailed,
  userEmailValidationAPISuccess,
  userEmpIDValidationAPIFailed,
  userEmpIDValidationAPISuccess,
  userRegisterAPIFailed,
  userRegisterAPISuccess,
} from '@/slices/signUp'
import {signUpContentFailure, signUpContentSuccess} from '@/slices/signUpContent'
import type {UserRecord} from '@/types/user'
import type {USER_EMAIL_VALIDATION, USER_EMPLOYEE_ID_VALIDATION, USER_REGISTER_API} from './actions'
import {recordWorkflow, workflow} from './workflow'

export const registerNewUser = workflow(
  () => userRegisterAPIFailed(genericErrorMessage()),
  function* ({payload}: ReturnType<typeof USER_REGISTER_API>) {
    // Comes before the request, so that if it throws, no account has been created and the shopper
    // sees the general error text.
    yield call(requireCiphers)
    const answer: ApiCallResult<UserRecord> = yield call(registerUser, payload)
    yield put(
      answer
        ? userRegisterAPISuccess(normalizeCreateUserResponse(answer))
        : userRegisterAPIFailed(genericErrorMessage()),
    )
  },
)

export const validateEmailID = workflow(
  () => userEmailValidationAPIFailed(),
  function* ({payload}: ReturnType<typeof USER_EMAIL_VALIDATION>) {
    const answer: ApiCallResult = yield call(validateEmailId, payload.email)
    yield put(
      answer
        ? userEmailValidationAPISuccess(normalizeEmailValidationResponse(answer))
        : userEmailValidationAPIFailed(),
    )
  },
)

export const validateEmployeeID = workflow(
  () => userEmpIDValidationAPIFailed(),
  function* ({payload}: ReturnType<typeof USER_EMPLOYEE_ID_VALIDATION>) {
    const {lastName, iamAssociateCode, callback} = payload
    const answer: ApiCallResult = yield call(validateEmployeeId, lastName, iamAssociateCode)
    if (!answer) {
      yield put(userEmpIDValidationAPIFailed())
      return
    }
    const result = normalizeEmpIDValidationResponse(answer)
    // The callback runs before the slice changes. The workflow waits for it, and if it throws, the
    // success action isn't dispatched.
    if (callback) yield call(callback, result)
    // Carries refusals too: a 404 without a message arrives here as isEmpIdValid false with the
    // text 'Employee ID is not in the system.'
    yield put(userEmpIDValidationAPISuccess(result))
  },
)

export const fetchSignUpContent = recordWorkflow({
  api: getSignUpContentDetails,
  normalize: normalizeSignUpContentResponse,
  success: signUpContentSuccess,
  failure: signUpContentFailure,
})
