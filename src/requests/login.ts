/*
 * Signs a shopper in by email and password, and loads the login banner. The login keeps a fixed
 * order: credentials are saved first, then the answer is normalized, then the session password is
 * set or a rejected one forgotten, and the action that tells the slice comes last. Whatever reacts
 * to that action therefore finds the storage already up to date.
 */
import {call, put} from 'redux-saga/effects'
import {getLoginBannerContent} from '@/api/content'
import {getUserData} from '@/api/profile'
import {StorageKeys} from '@/localStorage/constants'
import {logFailure} from '@/localStorage/credentials'
import {LocalStorage} from '@/localStorage/kxStorage'
import {endSessionOfAnother, getSessionPassword, setSessionPassword} from '@/localStorage/session'
import type {ApiCallResult} from '@/network/AppRepository'
import {normalizeLoginBannerResponse} from '@/normalize/content'
import {genericErrorMessage, isSuccess} from '@/normalize/result'
import {normalizeLoginResponse} from '@/normalize/user'
import {requireCiphers} from '@/platform/crypto'
import {
  loginBannerAPIFailure,
  loginBannerAPISuccess,
  userLoginAPIFailed,
  userLoginAPISuccess,
} from '@/slices/login'
import type {UserRecord} from '@/types/user'
import {readUserCredentials, saveUserCredentials, saveUserPasswordInStorage} from '@/utils/userStorage'
import type {USER_LOGIN_API} from './actions'
import {watchSavedChanges} from './savedChanges'
import {recordWorkflow, workflow} from './workflow'

/**
 * A 408 or 429 is about timing or request volume, not the password, so neither counts. A missing
 * status becomes 0: 401 gives true, 429 and a lost connection give false.
 */
const isRejected = ({status = 0}: NonNullable<ApiCallResult>) =>
  status >= 400 && status < 500 && status !== 408 && status !== 429

/** Deletes a stored password that the server has rejected: repeated silent logins with it would lock the account. */
const forgetStoredPassword = async ({email, password}: {email: string; password: string}) => {
  if (email !== LocalStorage.getItem(StorageKeys.USER_EMAIL)) return
  const {usr_pswd} = await readUserCredentials()
  // Only a password equal to the stored or the session one is removed, so a typing mistake leaves
  // the working one in place.
  if (!password || ![usr_pswd, getSessionPassword()].includes(password)) return
  setSessionPassword('')
  await saveUserPasswordInStorage('').catch(logFailure('Rejected password not removed:'))
}

export const loginUser = workflow(
  () => userLoginAPIFailed(genericErrorMessage()),
  function* ({payload}: ReturnType<typeof USER_LOGIN_API>) {
    // Has to start before the request, because its result is applied to the user data that the
    // answer brings.
    const withChanges = watchSavedChanges()
    yield call(requireCiphers)
    let answer: ApiCallResult<UserRecord> = yield call(getUserData, payload.email, payload.password)
    if (!answer) {
      yield put(userLoginAPIFailed(genericErrorMessage()))
      return
    }
    if (isSuccess(answer)) {
      endSessionOfAnother(answer.data)
      answer = {...answer, data: withChanges(answer.data)}
      // If the secure store can't save the tokens, the login fails here, before the app treats the shopper as signed in.
      yield call(saveUserCredentials, answer.data, true)
    }
    const result = normalizeLoginResponse(answer)
    if (result.isLoginSuccessful) setSessionPassword(payload.password)
    else if (isRejected(answer)) yield call(forgetStoredPassword, payload)
    // Also reached when the server refuses the login: the slice must look at `isLoginSuccessful`.
    // The failure action is for a missing answer or a thrown error.
    yield put(userLoginAPISuccess(result))
  },
)

export const getLoginBanner = recordWorkflow({
  api: getLoginBannerContent,
  normalize: normalizeLoginBannerResponse,
  success: loginBannerAPISuccess,
  failure: loginBannerAPIFailure,
})
