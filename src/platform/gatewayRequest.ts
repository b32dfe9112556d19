import axios from 'axios'
import {vendorUrl} from './vendor'

export type GatewayRequest = {
  method: 'GET' | 'POST'
  host: string
  path: string
  headers: Record<string, string>
  body?: string
}
export type GatewayAnswer = {status: number; data: unknown}

const timeLimit = 10_000

const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** Resolves with any HTTP status. Rejects if there is no response. */
export const sendToGateway = async (
  url: string,
  {method, host, path, headers, body}: GatewayRequest,
): Promise<GatewayAnswer> => {
  if (!host || !path) throw new Error('The payment gateway is not configured')
  try {
    // Not `fetch`: on a phone that is Expo's own, and certificate pinning covers React Native's networking only.
    const {status, data} = await axios.request({
      url,
      method,
      headers: {Accept: '*/*', ...headers},
      data: body,
      timeout: timeLimit,
      // Sends the body unchanged, because the signature covers it.
      transformRequest: [],
      transformResponse: readJson,
      responseType: 'text',
      validateStatus: null,
    })
    return {status, data}
  } catch (error) {
    // The HTTP client's own error contains the request, and with it the card data.
    throw new Error(`The payment gateway did not answer: ${(error as Error).message}`)
  }
}

// A browser doesn't let a page set these headers, so they are sent under other names.
const otherNames: Record<string, string> = {host: 'x-gateway-host', date: 'x-gateway-date'}

/** Sends the request through the vendor services, for use where the gateway's own host can't be reached. */
export const relayToGateway = (request: GatewayRequest) => {
  const sent = Object.entries(request.headers).map(([name, value]) => [
    otherNames[name.toLowerCase()] ?? name,
    value,
  ])
  const headers = Object.fromEntries(sent)
  return sendToGateway(vendorUrl(`payment-gateway${request.path}`), {...request, headers})
}
