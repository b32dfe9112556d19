import type {Action, PayloadAction} from '@reduxjs/toolkit'
import {call, type Effect, put} from 'redux-saga/effects'
import {getSessionNumber} from '@/localStorage/session'
import {type ApiCallResult, isBadResponse} from '@/network/AppRepository'
import {STATUS_CODE} from '@/network/statusCodes'
import {genericErrorMessage} from '@/normalize/result'
import {crashLog} from '@/platform/crashLog'
import {setAuthToastError} from '@/slices/error'
import type {WithCallback} from './payloads'

/** The return value of a workflow that stopped because its session ended. */
export const OVERTAKEN = 'overtaken'

// biome-ignore lint/suspicious/noExplicitAny: the result of a step depends on its effect
export type Workflow<Request> = (request: Request) => Generator<Effect, unknown, any>

type Failure = {errorMessage?: string}

/**
 * Wraps the saga of a request, `story`, which calls the API, normalizes the response and puts the result. If anything
 * throws, it puts the action that `failure` returns for an error with the general message. Once the session has ended,
 * it drops the response and puts nothing more.
 */
export const workflow = <Request extends Action>(
  failure: (error: Error, request: Request) => Action | undefined,
  story: Workflow<Request>,
): Workflow<Request> =>
  function* (request) {
    let session = getSessionNumber()
    try {
      const steps = story(request)
      let step = steps.next()
      while (!step.done) {
        const answer: unknown = yield step.value
        if (getSessionNumber() !== session) return OVERTAKEN
        step = steps.next(answer)
        // A sign-in may end another shopper's session itself, and must then continue.
        session = getSessionNumber()
      }
    } catch (error) {
      crashLog.log(`${request.type} failed: ${(error as Error)?.name}`)
      const action = getSessionNumber() === session && failure(new Error(genericErrorMessage()), request)
      if (action) yield put(action)
    }
  }

type Steps<Payload, Body, Result> = {
  /** Put before the call, for slices with a loading flag. */
  start?: () => Action
  api: (payload: Payload) => Promise<ApiCallResult<Body>>
  normalize: (answer: ApiCallResult<Body>) => Result
  success: (result: Result) => Action
}

/** The usual workflow for a record or document. The normalized result says whether the request succeeded. */
export const recordWorkflow = <Payload, Body, Result extends Failure & {isSuccess: boolean}>({
  start,
  api,
  normalize,
  success,
  failure,
  report,
}: Steps<Payload, Body, Result> & {
  failure: (result: Failure) => Action
  /** The action that reports a failure to the error slice, if any. */
  report?: (result: Result) => Action | undefined
}) =>
  workflow<PayloadAction<Payload>>(
    error => failure({errorMessage: error.message}),
    function* ({payload}) {
      if (start) yield put(start())
      const result = normalize(yield call(api, payload))
      if (result.isSuccess) {
        yield put(success(result))
        return
      }
      const reported = report?.(result)
      if (reported) yield put(reported)
      yield put(failure(result))
    },
  )

/**
 * The usual workflow for a list. An error status counts as a success with an empty list; only a missing or unreadable
 * response is a failure. The action's callback receives the result too.
 */
export const listWorkflow = <Payload, Body, Result>({
  start,
  api,
  normalize,
  success,
  failure,
}: Steps<Payload, Body, Result> & {failure: (result?: Failure) => Action}) =>
  workflow<PayloadAction<Payload>>(
    error => failure({errorMessage: error.message}),
    function* ({payload}) {
      if (start) yield put(start())
      const answer: ApiCallResult<Body> = yield call(api, payload)
      if (!answer) {
        yield put(failure())
        return
      }
      const result = normalize(answer)
      yield put(isBadResponse(answer) ? failure({errorMessage: answer.message}) : success(result))
      const {callback} = (payload ?? {}) as WithCallback<object, Result>
      if (callback) yield call(callback, result)
    },
  )

type Refusal = {statusCode?: number; errorMessage?: string; screenName?: string}

/** The action that shows the not-logged-in toast, if the server has rejected the shopper's tokens. */
export const reportExpiredSession = (result: Refusal) =>
  result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR ? setAuthToastError(result) : undefined
