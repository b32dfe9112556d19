import type {IncomingHttpHeaders} from 'node:http'
import type {State} from './state'

// biome-ignore lint/suspicious/noExplicitAny: what callers send can be anything, and each service checks it
export type Fields = Record<string, any>

export type Call = {
  method: string
  /** Not decoded, and without the query. */
  path: string
  /** The decoded values of the path's placeholders. */
  params: Record<string, string>
  query: URLSearchParams
  headers: IncomingHttpHeaders
  /** The body as text. `body` is the parsed JSON, or empty if it isn't an object. */
  text: string
  body: Fields
  /** The scheme and host to which the client sent the request. */
  origin: string
  /** Adds a listener for the end of the connection, for handlers that wait. */
  onClose: (listener: () => void) => void
}

export type Answer = {
  status: number
  /** Sent as JSON, except for a Buffer, or a string with its own content type. */
  body?: unknown
  headers?: Record<string, string>
}

export type Handler = (call: Call, state: State) => Answer | Promise<Answer>

/** Placeholders are ":name" for one segment and "*" for any rest; "v1|v2" takes either. */
export type Route = [method: string, path: string, handler: Handler]

/** An error that becomes the response when a handler throws it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: unknown = {errors: [{message}]},
  ) {
    super(message)
  }
}

/** Looks up a name that a client sent. Undefined for inherited properties such as "constructor". */
export const entryOf = <T>(table: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined

export const ok = (body: unknown): Answer => ({status: 200, body})
export const noContent: Answer = {status: 204}

const decode = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    throw new Refusal(400, 'The address is not valid')
  }
}

const escapeSigns = (text: string) => text.replace(/[.+?^$(){}[\]\\]/g, '\\$&')

const compile = (path: string) => {
  const names: string[] = []
  const pattern = path
    .split('/')
    .map(segment => {
      if (segment === '*') {
        names.push('rest')
        return '(.*)'
      }
      if (segment.startsWith(':')) {
        names.push(segment.slice(1))
        return '([^/]+)'
      }
      return segment.includes('|') ? `(?:${escapeSigns(segment)})` : escapeSigns(segment)
    })
    .join('/')
  return {names, pattern: new RegExp(`^${pattern}$`)}
}

/** The first matching route wins, so routes with fixed names must come before those with ids. */
export const createRouter = (routes: Route[]) => {
  const compiled = routes.map(([method, path, handler]) => ({method, handler, ...compile(path)}))
  return (method: string, path: string) => {
    let knowsPath = false
    for (const route of compiled) {
      const match = route.pattern.exec(path)
      if (!match) continue
      knowsPath = true
      if (route.method !== method) continue
      const params = Object.fromEntries(route.names.map((name, index) => [name, decode(match[index + 1])]))
      return {handler: route.handler, params}
    }
    return knowsPath ? 'wrong method' : undefined
  }
}
