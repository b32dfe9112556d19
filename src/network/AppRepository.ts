import {type AxiosResponse, isAxiosError} from 'axios'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionNumber} from '@/localStorage/session'
import {getReachability} from '@/platform/reachability'
import {showNetworkOutageErrorAlert} from '@/utils/alerts'
import {type BodyCheck, isFilledRecord, withoutNulls} from './bodies'
import {
  type Headers,
  httpDelete,
  httpGet,
  httpPatch,
  httpPost,
  httpPut,
  httpRepeat,
  type RequestConfig,
} from './httpClient'
import {STATUS_CODE} from './statusCodes'

/** The fields with the error message of the services. Some error responses also contain part of the regular body. */
export type ErrorBody = {errors?: {message?: string}[]; error?: string; title?: string; message?: string}

/** A response with a status from 200 to 299. */
export type ReplyRecord<Body = unknown> = {
  status: number
  data: Body
  headers: Record<string, unknown>
  message?: undefined
  response?: undefined
  code?: undefined
}

/** Any other response. Without `status` and `response`, there was none. */
export type ErrorRecord<Body = unknown> = {
  message: string
  status?: number
  response?: {status: number; data?: ErrorBody & Partial<Body>}
  code?: 'ERR_NETWORK' | 'ERR_BAD_RESPONSE'
  data?: undefined
  headers?: undefined
}

/** Undefined if the device was offline or there was no URL. */
export type ApiCallResult<Body = unknown> = ReplyRecord<Body> | ErrorRecord<Body> | undefined

const isSuccess = (status: number) => status >= 200 && status < 300

/** Copies only the fields that callers read, because the client's error contains the request with its tokens. */
const toErrorRecord = <Body>(error: unknown): ErrorRecord<Body> => {
  const message = error instanceof Error ? error.message : String(error)
  const response = isAxiosError(error) ? error.response : undefined
  // A successful response that breaks off is an error: its status must not reach the callers.
  if (!response || isSuccess(response.status)) return {message, code: 'ERR_NETWORK'}
  const {status, data} = response
  return {message, status, response: {status, data: withoutNulls(data)}}
}

const promisesBody = (status: number) =>
  status === STATUS_CODE.SUCCESS || status === STATUS_CODE.PARTIAL_CONTENT_SUCCESS

/** A success with the wrong body, such as the login page of a hotel's network, is treated as a server error. */
const badResponse = <Body>(): ErrorRecord<Body> => ({
  message: getLocalizedString('error.message'),
  code: 'ERR_BAD_RESPONSE',
  status: STATUS_CODE.BAD_GATEWAY,
  response: {status: STATUS_CODE.BAD_GATEWAY},
})

export const isBadResponse = (answer: ApiCallResult) => answer?.code === 'ERR_BAD_RESPONSE'

let lastNumber = 0

/**
 * Tells which of two answers is the latest. A request gets its number when it is sent, a successful change when it is
 * confirmed, because the server may have answered any earlier request before the change.
 */
export const nextNumber = () => {
  lastNumber += 1
  return lastNumber
}

let watchAnswer: ((body: unknown, number: number) => void) | undefined

/** Calls `watch` with the body of every successful response in the same session, and the number of its request. */
export const watchAnswers = (watch: typeof watchAnswer) => {
  watchAnswer = watch
}

let endShopSession: ((rejectedToken: string) => Promise<string | undefined>) | undefined

/**
 * Calls `end` with every token for cart, orders and payments that the server rejects, before the caller gets the
 * response. If `end` returns a newer token, the request is sent again with that one.
 */
export const watchRejectedTokens = (end: typeof endShopSession) => {
  endShopSession = end
}

/** Undefined if the request has failed for another reason, or if there is no newer token. */
const getRepeat = async (error: unknown) => {
  const request = isAxiosError(error) && error.status === STATUS_CODE.AUTHORIZATION_ERROR && error.config
  if (!request) return undefined
  const {token, ecommToken} = request.headers
  const newerToken = (token || ecommToken) && (await endShopSession?.(token || ecommToken))
  return newerToken && token ? () => httpRepeat(request, newerToken) : undefined
}

const send = async <Body>(
  url: string | undefined,
  isExpected: BodyCheck,
  request: (url: string) => Promise<AxiosResponse<Body>>,
  isOvertaken = () => false,
): Promise<ApiCallResult<Body>> => {
  if (!url) return undefined
  const session = getSessionNumber()
  const isConnected = await getReachability().catch(() => null)
  if (!isConnected) {
    if (!LocalStorage.getItem(StorageKeys.IS_NO_NETWORK_ALERT_DISPLAYED)) showNetworkOutageErrorAlert()
    return undefined
  }
  const number = nextNumber()
  try {
    const {status, data, headers} = await request(url)
    if (promisesBody(status) && !isExpected(data)) return badResponse()
    const body = withoutNulls(data)
    if (session === getSessionNumber()) watchAnswer?.(body, number)
    return {status, data: body, headers}
  } catch (error) {
    const repeat = await getRepeat(error)
    const mayRepeat = session === getSessionNumber() && !isOvertaken()
    return repeat && mayRepeat ? send(url, isExpected, repeat) : toErrorRecord(error)
  }
}

/** Sends requests. Never rejects: errors are returned as values. Without a URL nothing is sent. */
export class AppRepository {
  private readonly isExpected: BodyCheck

  /** `isExpected` checks the body of successful responses. By default, it must be an object with fields. */
  constructor(isExpected = isFilledRecord) {
    this.isExpected = isExpected
  }

  getResponse<Body = unknown>(url: string | undefined, headers?: Headers) {
    return send<Body>(url, this.isExpected, address => httpGet(address, {headers}))
  }

  postRequest<Body = unknown>(url: string | undefined, body?: object, headers?: Headers) {
    return send<Body>(url, this.isExpected, address => httpPost(address, body, {headers}))
  }

  /** With `isOvertaken`, a change that a later one has replaced isn't sent again with a newer token. */
  putRequest<Body = unknown>(
    url: string | undefined,
    body?: object,
    headers?: Headers,
    isOvertaken?: () => boolean,
  ) {
    return send<Body>(url, this.isExpected, address => httpPut(address, body, {headers}), isOvertaken)
  }

  deleteRequest<Body = unknown>(url: string | undefined, config?: RequestConfig) {
    return send<Body>(url, this.isExpected, address => httpDelete(address, config))
  }

  patchRequest<Body = unknown>(url: string | undefined, config?: RequestConfig) {
    return send<Body>(url, this.isExpected, address => httpPatch(address, config))
  }
}
