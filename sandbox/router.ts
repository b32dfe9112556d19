import type {IncomingHttpHeaders} from 'node:http'
import type {State} from './state'

// biome-ignore lint/suspicious/noExplicitAny: what callers send can be anything, and each service checks it
export type Fields = Record<string, any>

export type Call = {
  method: string
  /** Undecoded and without the query, as it came. */
  path: string
  /** The path's placeholders, decoded. */
  params: Record<string, string>
  query: URLSearchParams
  headers: IncomingHttpHeaders
  /** The body as text, and parsed where it is a JSON object. */
  text: string
  body: Fields
  /** Scheme and host under which the caller reached the server. */
  origin: string
  /** True once the caller is gone; for calls that wait. */
  onClose: (listener: () => void) => void
}

export type Answer = {
  status: number
  /** Sent as JSON; a Buffer goes out as it is. */
  body?: unknown
  headers?: Record<string, string>
}

export type Handler = (call: Call, state: State) => Answer | Promise<Answer>

/** Placeholders are ":name" for one segment and "*" for any rest; "v1|v2" takes either. */
export type Route = [method: string, path: string, handler: Handler]

/** Thrown anywhere in a service, it becomes the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: unknown = {errors: [{message}]},
  ) {
    super(message)
  }
}

/** What a table holds under a name that a caller sent; nothing for "constructor" and the like. */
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

/** The first route that fits wins, so fixed names stand before ids. */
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
