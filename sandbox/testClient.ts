/*
 * Sends a test's HTTP requests to the running sandbox and turns each response into a plain object.
 * The helpers for the single methods go through `call`, which adds the standard headers, collects
 * the response and parses its body. An error status still resolves, so a test checks `status`
 * itself; a failed connection or a broken response rejects.
 */
import {request} from 'node:http'
import {sandbox} from '@/test/sandbox'

type Headers = Record<string, string>
type Reply = {
  status: number
  headers: Record<string, string | string[] | undefined>
  // biome-ignore lint/suspicious/noExplicitAny: a test reads what it expects
  body: any
  text: string
}

const standard: Headers = {
  'x-api-key': 'kovex-sandbox-key',
  storeId: '21749',
  requestId: '0b0d6b5e-7d0c-4a39-9d0a-5d9a4b1a0001',
}

/**
 * Text that isn't JSON, such as a web page, comes back unchanged, so `body` then equals `text`.
 */
const parse = (text: string) => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** Sends the headers that the app always sends. `headers` can override them. */
export const call = (method: string, path: string, body?: unknown, headers: Headers = {}): Promise<Reply> =>
  new Promise((resolve, reject) => {
    const address = `${sandbox.url}${path.replaceAll(' ', '%20')}`
    const outgoing = request(
      address,
      {method, headers: {...standard, ...headers}, agent: false},
      incoming => {
        const parts: Buffer[] = []
        incoming.on('data', part => parts.push(part))
        incoming.on('error', reject)
        incoming.on('end', () => {
          // Joined before decoding, because a chunk can end in the middle of a UTF-8 character.
          const text = Buffer.concat(parts).toString('utf8')
          resolve({status: incoming.statusCode ?? 0, headers: incoming.headers, body: parse(text), text})
        })
      },
    )
    outgoing.on('error', reject)
    // A string goes out as it is, so a test can also send malformed JSON.
    outgoing.end(body === undefined || typeof body === 'string' ? body : JSON.stringify(body))
  })

export const get = (path: string, headers?: Headers) => call('GET', path, undefined, headers)
export const post = (path: string, body: unknown = {}, headers?: Headers) => call('POST', path, body, headers)
export const put = (path: string, body: unknown = {}, headers?: Headers) => call('PUT', path, body, headers)
export const remove = (path: string, headers?: Headers) => call('DELETE', path, undefined, headers)

/** The first error message in a response. */
export const messageOf = ({body}: Reply): string | undefined => body?.errors?.[0]?.message
