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

/** Any status is an answer; without one it rejects. */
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
      // The signature covers the body as it stands.
      transformRequest: [],
      transformResponse: readJson,
      responseType: 'text',
      validateStatus: null,
    })
    return {status, data}
  } catch (error) {
    // The client's own error carries the request, and with it the card.
    throw new Error(`The payment gateway did not answer: ${(error as Error).message}`)
  }
}

// A browser sets these headers itself.
const otherNames: Record<string, string> = {host: 'x-gateway-host', date: 'x-gateway-date'}

/** The way through the vendor services, for where the gateway's own host can't be reached. */
export const relayToGateway = (request: GatewayRequest) => {
  const sent = Object.entries(request.headers).map(([name, value]) => [
    otherNames[name.toLowerCase()] ?? name,
    value,
  ])
  const headers = Object.fromEntries(sent)
  return sendToGateway(vendorUrl(`payment-gateway${request.path}`), {...request, headers})
}
