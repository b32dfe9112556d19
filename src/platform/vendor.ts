import {buildSettings} from './buildSettings'
import {afterStart, whenIdle} from './idle'

export const vendorUrl = (path: string): string => `${buildSettings.vendorServicesUrl}/__vendor/${path}`

type Request = {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE'
  body?: unknown
  /** In milliseconds, from the sending to the answer's last byte. */
  timeLimit?: number
}

/** Asks a vendor's service; rejects on a refusal and without an answer in time. */
export const askVendor = async (
  path: string,
  {method = 'GET', body, timeLimit = 10_000}: Request = {},
): Promise<Response> => {
  const abort = new AbortController()
  // Goes on after the answer's head, for its body may never come.
  setTimeout(() => abort.abort(), timeLimit)
  const response = await fetch(vendorUrl(path), {
    method,
    signal: abort.signal,
    headers: body === undefined ? undefined : {'content-type': 'application/json'},
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`The service ${path} answered ${response.status}`)
  return response
}

/** Sends a report; rejects when the service refuses it. Reports give way to the start and to a screen that opens. */
export const reportToVendor = async (path: string, body: unknown): Promise<void> => {
  await afterStart
  await whenIdle(1000)
  await askVendor(path, {method: 'POST', body})
}

/** For reports that nobody waits for: a failure is dropped. */
export const tellVendor = (path: string, body: unknown): void => {
  reportToVendor(path, body).catch(() => undefined)
}
