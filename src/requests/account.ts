/*
 * Runs the requests that change or delete the shopper's account. A workflow passes its action's
 * payload to the API, then puts a success action with the normalised answer or a failure action.
 * The slices learn the outcome only from these actions.
 */
import {call, put} from 'redux-saga/effects'
import {deleteAccountApi, updatePhoneNumber, updateProfileData} from '@/api/profile'
import type {ApiCallResult} from '@/network/AppRepository'
import {
  normalizeDeleteAccountResponse,
  normalizeEditExistingMobileNumber,
  normalizeUpdateUserResponse,
} from '@/normalize/account'
import {deleteAccountAPICall, deleteAccountAPIFailure, deleteAccountAPISuccess} from '@/slices/deleteAccount'
import {
  editExistingMobileNumberCall,
  editExistingMobileNumberFailure,
  editExistingMobileNumberSuccess,
  updateUserAPIFailed,
  updateUserAPISuccess,
} from '@/slices/updateUser'
import type {UserRecord} from '@/types/user'
import type {EDIT_EXISTING_MOBILE_NUMBER_API, UPDATE_USER_ACTION} from './actions'
import {recordWorkflow, workflow} from './workflow'

export const updateUser = workflow(
  () => updateUserAPIFailed({}),
  function* ({payload}: ReturnType<typeof UPDATE_USER_ACTION>) {
    const answer: ApiCallResult<UserRecord> = yield call(updateProfileData, payload)
    // A falsy answer means failure, so the normaliser is called only with a record.
    yield put(answer ? updateUserAPISuccess(normalizeUpdateUserResponse(answer)) : updateUserAPIFailed({}))
  },
)

export const fetchEditExistingMobileNumber = workflow(
  () => editExistingMobileNumberFailure({isSuccess: false, apiResponse: ''}),
  function* ({payload}: ReturnType<typeof EDIT_EXISTING_MOBILE_NUMBER_API>) {
    // Put before the request, so the slice hears of it while the answer is still awaited.
    yield put(editExistingMobileNumberCall())
    const answer: ApiCallResult<{ciamuuid?: string}> = yield call(updatePhoneNumber, payload)
    // This failure action has no payload, while the one handed to `workflow` above has `isSuccess`
    // and `apiResponse`. The reducer must accept both.
    yield put(
      answer
        ? editExistingMobileNumberSuccess(normalizeEditExistingMobileNumber(answer))
        : editExistingMobileNumberFailure(),
    )
  },
)

export const deleteAccount = recordWorkflow({
  start: deleteAccountAPICall,
  api: deleteAccountApi,
  normalize: normalizeDeleteAccountResponse,
  success: deleteAccountAPISuccess,
  failure: deleteAccountAPIFailure,
})
