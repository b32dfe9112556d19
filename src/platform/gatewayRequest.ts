export type GatewayRequest = {
  method: 'GET' | 'POST'
  host: string
  path: string
  headers: Record<string, string>
  body?: string
}
export type GatewayAnswer = {status: number; data: unknown}

const timeLimit = 30_000

/** Any status is an answer; without one it rejects. */
export const sendToGateway = async (
  url: string,
  {method, host, path, headers, body}: GatewayRequest,
): Promise<GatewayAnswer> => {
  if (!host || !path) throw new Error('The payment gateway is not configured')
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), timeLimit)
  try {
    const response = await fetch(url, {method, headers, body, signal: abort.signal})
    return {status: response.status, data: await response.json().catch(() => undefined)}
  } finally {
    clearTimeout(timer)
  }
}
