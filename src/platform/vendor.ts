import {buildSettings} from '../config/buildSettings'

export const vendorUrl = (path: string): string => `${buildSettings.vendorServicesUrl}/__vendor/${path}`

type Request = {method?: 'GET' | 'POST' | 'PUT' | 'DELETE'; body?: unknown; signal?: AbortSignal}

/** Asks a vendor's service; rejects on a refusal and without an answer. */
export const askVendor = async (
  path: string,
  {method = 'GET', body, signal}: Request = {},
): Promise<Response> => {
  const response = await fetch(vendorUrl(path), {
    method,
    signal,
    headers: body === undefined ? undefined : {'content-type': 'application/json'},
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`The service ${path} answered ${response.status}`)
  return response
}

/** For reports that nobody waits for: a failure is dropped. */
export const tellVendor = (path: string, body: unknown): void => {
  askVendor(path, {method: 'POST', body}).catch(() => undefined)
}
