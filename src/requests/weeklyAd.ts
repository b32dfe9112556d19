/*
 * Loads the weekly ad's publications for one store and puts the outcome in the ads slice. The
 * loading action goes first, then the API call, and the normalized status picks the ending:
 * success returns early, while a failure fills the error slice and then the ads slice. An error
 * thrown on the way reaches the same failure action through the `workflow` wrapper.
 */
import {call, put, select} from 'redux-saga/effects'
import {getAdsAndBooks} from '@/api/marketing'
import {isAppZV} from '@/config/brand'
import {getCidValue} from '@/config/configuration'
import {readProfile} from '@/localStorage/profile'
import type {ApiCallResult} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {genericErrorMessage} from '@/normalize/result'
import {normalizeAdsAndBooksResponse} from '@/normalize/weeklyAd'
import {adsAndBookAPICall, adsAndBookAPICallFailure, adsAndBookAPICallSuccess} from '@/slices/adsAndBooks'
import {resetError, setAuthToastError, setError} from '@/slices/error'
import {getErrorSelector} from '@/slices/selectors'
import type {PublicationsResponse} from '@/types/weeklyAd'
import type {GET_ADDS_AND_BOOKS} from './actions'
import {workflow} from './workflow'

/**
 * Read anew for each request. Without a stored profile the first branch gives undefined, and the
 * request still goes out.
 */
const readCustomerId = () => (isAppZV() ? readProfile()?.cid : getCidValue())

export const fetchAdsAndBooksData = workflow(
  error => adsAndBookAPICallFailure(error),
  function* ({payload}: ReturnType<typeof GET_ADDS_AND_BOOKS>) {
    yield put(adsAndBookAPICall())
    const request = {cid: readCustomerId(), storeId: payload.storeId}
    const answer: ApiCallResult<PublicationsResponse> = yield call(getAdsAndBooks, request)
    const result = normalizeAdsAndBooksResponse(answer)
    if (result.statusCode === STATUS_CODE.SUCCESS) {
      yield put(adsAndBookAPICallSuccess(result))
      // Without this return, the failure action at the end would follow the success.
      return
    }
    if (result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR) {
      // `setAuthToastError` sets the slice's screen name: an old error would then be taken for the weekly ad's.
      const {screenName}: ReturnType<typeof getErrorSelector> = yield select(getErrorSelector)
      if (screenName !== result.screenName) yield put(resetError())
      yield put(setAuthToastError(result))
    } else {
      yield put(setError(result))
    }
    // Offline there is no response, and without a message the failure would look like an empty list.
    yield put(adsAndBookAPICallFailure({message: answer?.message || genericErrorMessage()}))
  },
)
