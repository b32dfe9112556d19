import type {Action, PayloadAction} from '@reduxjs/toolkit'
import {call, type Effect, put} from 'redux-saga/effects'
import {getSessionNumber} from '../localStorage/session'
import {type ApiCallResult, isBadResponse} from '../network/AppRepository'
import {STATUS_CODE} from '../network/statusCodes'
import {genericErrorMessage} from '../normalize/result'
import {crashLog} from '../platform/crashLog'
import {setAuthToastError} from '../slices/error'
import type {WithCallback} from './payloads'

/** How a workflow ends that the end of its session has overtaken. */
export const OVERTAKEN = 'overtaken'

// biome-ignore lint/suspicious/noExplicitAny: what a step answers depends on its effect
export type Workflow<Request> = (request: Request) => Generator<Effect, unknown, any>

type Failure = {errorMessage?: string}

/**
 * A request workflow: the story calls, normalizes and puts. Whatever throws on the way ends in the action that
 * `failure` makes of an error with the general text. Once the session has ended, answers are dropped and nothing
 * more is put.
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
        // A sign-in may itself have ended another shopper's session, and goes on.
        session = getSessionNumber()
      }
    } catch (error) {
      crashLog.log(`${request.type} failed: ${(error as Error)?.name}`)
      const action = getSessionNumber() === session && failure(new Error(genericErrorMessage()), request)
      if (action) yield put(action)
    }
  }

type Steps<Payload, Body, Result> = {
  /** Put first, where a slice shows that it is loading. */
  start?: () => Action
  api: (payload: Payload) => Promise<ApiCallResult<Body>>
  normalize: (answer: ApiCallResult<Body>) => Result
  success: (result: Result) => Action
}

/** The usual story for a record or document: the normalized result tells success from failure. */
export const recordWorkflow = <Payload, Body, Result extends Failure & {isSuccess: boolean}>({
  start,
  api,
  normalize,
  success,
  failure,
  report,
}: Steps<Payload, Body, Result> & {
  failure: (result: Failure) => Action
  /** Tells the error slice about a failure. */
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
 * The usual story for a list: any readable answer is a success, a refusal with an empty list. A callback of the
 * action gets the result too.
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

/** Raises the not-logged-in toast when the service no longer takes the shopper's tokens. */
export const reportExpiredSession = (result: Refusal) =>
  result.statusCode === STATUS_CODE.AUTHORIZATION_ERROR ? setAuthToastError(result) : undefined
