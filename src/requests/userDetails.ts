/*
 * Keeps a signed-in shopper's record and shop token up to date. Both workflows treat a 401
 * differently from other failures. For the record, it raises the session-expired error unless a
 * newer sign-in has made the answer outdated. For the token, it starts a silent sign-in if a
 * password is available for one. State may change while a request is under way, so what is
 * compared afterwards has to be read before it is sent.
 */
import {call, put, select} from 'redux-saga/effects'
import {getUserDetailsApi, refreshEcommToken} from '@/api/profile'
import {readEmail} from '@/localStorage/profile'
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
import type {StoreState} from '@/slices/reducers'
import type {UserRecord} from '@/types/user'
import {getSilentPassword, readUserCredentials, updateEcommTokenInStorage} from '@/utils/userStorage'
import {type GET_USER_DETAILS_ACTION, type REFRESH_ECOMM_TOKEN, USER_LOGIN_API} from './actions'
import {watchSavedChanges} from './savedChanges'
import {workflow} from './workflow'

/** The response to the last sign-in. Undefined if there was none, or if its token has been rejected. */
const getSignIn = ({userLoginReducer: {isLogin, userData}}: StoreState) => (isLogin ? userData : undefined)

export const getUserDetails = workflow(
  ({message}) => getUserDetailsAPIFailed({isSuccess: false, data: {}, errorMessage: message}),
  function* ({payload}: ReturnType<typeof GET_USER_DETAILS_ACTION>) {
    // Takes its snapshot now. After the request, a store chosen in the meantime would look like
    // the old one and be overwritten by the answer.
    const withChanges = watchSavedChanges()
    const earlierSignIn: UserRecord | undefined = yield select(getSignIn)
    const answer: ApiCallResult<UserRecord> = yield call(getUserDetailsApi, payload)
    // Local changes are merged only into a successful answer; a refusal goes to the normalizer as
    // it came.
    const result = normalizeGetUserDetailsResponse(
      isSuccess(answer) ? {...answer, data: withChanges(answer.data)} : answer,
    )
    if (result.isSuccess) {
      yield put(getUserDetailsAPISuccess(result))
      return
    }
    // Compared by identity with the earlier one. If there was no sign-in before and there is one
    // now, the 401 is outdated too; if there is none at either time, the error is shown.
    const signIn: UserRecord | undefined = yield select(getSignIn)
    // A sign-in in the meantime has replaced the rejected tokens.
    const isOutdated = signIn && signIn !== earlierSignIn
    if (result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR && !isOutdated)
      yield put(setAuthToastError(result))
    yield put(getUserDetailsAPIFailed(result))
  },
)

const readSilentPassword = async () => getSilentPassword(await readUserCredentials())

/** With biometrics on, the stored password replaces an expired token without a prompt. */
export const ecommTokenHandler = workflow(
  () => refreshEcommTokenAPIFailed({errorMessage: genericErrorMessage()}),
  function* ({payload}: ReturnType<typeof REFRESH_ECOMM_TOKEN>) {
    yield put(refreshEcommTokenAPICall())
    const answer: ApiCallResult<{ecommToken?: string}> = yield call(refreshEcommToken, payload)
    if (!answer) return

    const result = normalizeRefreshTokenAPIResponse(answer)
    if (result.tokenRefreshSuccess) {
      // Stored before the success action, so whoever reacts to that action already finds the new
      // token in storage.
      yield call(updateEcommTokenInStorage, result.ecommToken)
      yield put(refreshEcommTokenAPISuccess(result))
      return
    }
    if (answer.status === STATUS_CODE.AUTHORIZATION_ERROR) {
      const password: string = yield call(readSilentPassword)
      const email = readEmail()
      // Only starts the sign-in and doesn't wait for it. The refresh itself is still reported as
      // failed below, and the new token arrives with the sign-in's own answer.
      if (password) yield put(USER_LOGIN_API({email, password}))
    }
    yield put(refreshEcommTokenAPIFailed(result))
  },
)
