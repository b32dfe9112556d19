import {vendorUrl} from './vendor'

export type GatewayRequest = {
  method: 'GET' | 'POST'
  host: string
  path: string
  headers: Record<string, string>
  body?: string
}
export type GatewayAnswer = {status: number; data: unknown}

const timeLimit = 30_000

// A browser sets these headers itself.
const otherNames: Record<string, string> = {host: 'x-gateway-host', date: 'x-gateway-date'}

/** Asks the payment gateway with these headers only. Any status is an answer; without one it rejects. */
export const askGateway = async ({
  method,
  host,
  path,
  headers,
  body,
}: GatewayRequest): Promise<GatewayAnswer> => {
  if (!host || !path) throw new Error('The payment gateway is not configured')
  const sent = Object.entries(headers).map(([name, value]) => [otherNames[name.toLowerCase()] ?? name, value])
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), timeLimit)
  try {
    const response = await fetch(vendorUrl(`payment-gateway${path}`), {
      method,
      headers: Object.fromEntries(sent),
      body,
      signal: abort.signal,
    })
    return {status: response.status, data: await response.json().catch(() => undefined)}
  } finally {
    clearTimeout(timer)
  }
}
