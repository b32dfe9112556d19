import {call, put} from 'redux-saga/effects'
import {getUserDetailsApi, refreshEcommToken} from '@/api/profile'
import {readEmail, readPreferredStore, readProfile} from '@/localStorage/profile'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {genericErrorMessage, isSuccess} from '@/normalize/result'
import {normalizeGetUserDetailsResponse, normalizeRefreshTokenAPIResponse} from '@/normalize/user'
import {
  refreshEcommTokenAPICall,
  refreshEcommTokenAPIFailed,
  refreshEcommTokenAPISuccess,
} from '@/slices/ecommToken'
import {setAuthToastError} from '@/slices/error'
import {getUserDetailsAPIFailed, getUserDetailsAPISuccess} from '@/slices/getUserDetails'
import {resetLogin} from '@/slices/login'
import type {UserRecord} from '@/types/user'
import {getSilentPassword, readUserCredentials, updateEcommTokenInStorage} from '@/utils/userStorage'
import {type GET_USER_DETAILS_ACTION, type REFRESH_ECOMM_TOKEN, USER_LOGIN_API} from './actions'
import {workflow} from './workflow'

/** The response must not overwrite a store or profile that the shopper has saved since the request was sent. */
const getDetailsWithChanges = async (request: Parameters<typeof getUserDetailsApi>[0]) => {
  const before = {profile: readProfile(), storeId: readPreferredStore()?.storeId}
  const answer: ApiCallResult<UserRecord> = await getUserDetailsApi(request)
  if (!before.profile || !isSuccess(answer)) return answer
  const profile = readProfile()
  const store = readPreferredStore()
  const changes = {
    ...(JSON.stringify(profile) !== JSON.stringify(before.profile) && profile),
    ...(store && store.storeId !== before.storeId && {store}),
  }
  return {...answer, data: {...answer.data, ...changes}}
}

export const getUserDetails = workflow(
  ({message}) => getUserDetailsAPIFailed({isSuccess: false, data: {}, errorMessage: message}),
  function* ({payload}: ReturnType<typeof GET_USER_DETAILS_ACTION>) {
    const result = normalizeGetUserDetailsResponse(yield call(getDetailsWithChanges, payload))
    if (result.isSuccess) {
      yield put(getUserDetailsAPISuccess(result))
      return
    }
    if (result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR) yield put(setAuthToastError(result))
    yield put(getUserDetailsAPIFailed(result))
  },
)

const readSilentPassword = async () => getSilentPassword(await readUserCredentials())

/** Removes an expired token. With biometrics on, the stored password is used to sign in again without a prompt. */
export const ecommTokenHandler = workflow(
  () => refreshEcommTokenAPIFailed({errorMessage: genericErrorMessage()}),
  function* ({payload}: ReturnType<typeof REFRESH_ECOMM_TOKEN>) {
    yield put(refreshEcommTokenAPICall())
    const answer: ApiCallResult<{ecommToken?: string}> = yield call(refreshEcommToken, payload)
    if (!answer) return

    const result = normalizeRefreshTokenAPIResponse(answer)
    if (result.tokenRefreshSuccess) {
      yield call(updateEcommTokenInStorage, result.ecommToken)
      yield put(refreshEcommTokenAPISuccess(result))
      return
    }
    if (answer.status === STATUS_CODE.AUTHORIZATION_ERROR) {
      yield call(updateEcommTokenInStorage, '')
      // Otherwise the re-login sheet would take the previous sign-in for a new one.
      yield put(resetLogin())
      const password: string = yield call(readSilentPassword)
      const email = readEmail()
      if (password) yield put(USER_LOGIN_API({email, password}))
    }
    yield put(refreshEcommTokenAPIFailed(result))
  },
)
