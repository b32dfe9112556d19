import {buildSettings} from './buildSettings'
import {afterStart, whenIdle} from './idle'

export const vendorUrl = (path: string): string => `${buildSettings.vendorServicesUrl}/__vendor/${path}`

type Request = {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE'
  body?: unknown
  /** In milliseconds, for the whole response including its body. */
  timeLimit?: number
}

/** Sends a request to a vendor's service. Rejects on an error status or a timeout. */
export const askVendor = async (
  path: string,
  {method = 'GET', body, timeLimit = 10_000}: Request = {},
): Promise<Response> => {
  const abort = new AbortController()
  // Not cleared when the headers arrive, because the body may never come.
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

/** Sends a report once the app has started and the browser is idle. Rejects if the service refuses it. */
export const reportToVendor = async (path: string, body: unknown): Promise<void> => {
  await afterStart
  await whenIdle(1000)
  await askVendor(path, {method: 'POST', body})
}

/** For reports whose result doesn't matter: errors are ignored. */
export const tellVendor = (path: string, body: unknown): void => {
  reportToVendor(path, body).catch(() => undefined)
}
