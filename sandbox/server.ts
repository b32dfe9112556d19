/*
 * Runs one HTTP server that answers the app's service calls and also delivers the web app. With a
 * bundler set, requests outside the service paths are forwarded to it untouched. For the rest, the
 * body is read, a planned answer from the control object may step in, and otherwise a route
 * handler or a built file supplies the answer. A Refusal thrown on the way becomes an answer with
 * its status. Answers made here leave through send, and the control object's state is shared by
 * the route handlers.
 */
import {createServer, type IncomingMessage, type ServerResponse} from 'node:http'
import type {AddressInfo} from 'node:net'
import path from 'node:path'
import {createBundler} from './bundler'
import {type ChainId, chainOfPage, forZolvane} from './chains'
import {controlRoutes, createControl, type LoggedRequest} from './control'
import {SERVER} from './data/picture'
import {isForeignPage} from './foreignPage'
import {type Answer, type Call, createRouter, Refusal} from './router'
import {checkHeaders, isServicePath, serviceRoutes} from './serviceRoutes'
import {createFiles} from './webApp'

export type Sandbox = {
  port: number
  /** Scheme, host and port, without a closing "/". */
  url: string
  stop: () => Promise<void>
}

type WebApp = {
  /** The folder of the built web app. */
  webRoot?: string
  /** The URL of a running bundler, which then serves the app instead of the folder. */
  bundler?: string
  /** The brand for pages whose URL doesn't contain one. */
  chain?: ChainId
}

const LONGEST_BODY = 5_000_000

const readBody = async (request: IncomingMessage) => {
  const parts: Buffer[] = []
  let length = 0
  for await (const part of request) {
    length += part.length
    // Checked before the part is kept, so no more than 5,000,000 bytes pile up; a body of exactly
    // that length still passes.
    if (length > LONGEST_BODY) throw new Refusal(413, 'The request is too long')
    parts.push(part)
  }
  // The parts are joined before decoding, because a character of several bytes may be split
  // between two of them.
  return Buffer.concat(parts).toString('utf8')
}

/**
 * Gives undefined for text that isn't JSON, including an empty body, so the caller has nothing to
 * catch.
 */
const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

const allowAnyOrigin = (request: IncomingMessage, response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*')
  if (request.method !== 'OPTIONS') return
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE')
  // Repeats the names that the browser asks for, since "*" doesn't cover the authorization header.
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
  response.setHeader('access-control-max-age', '600')
}

const toBuffer = (body: unknown, isJson: boolean, origin: string, chain?: ChainId) => {
  if (body === undefined || Buffer.isBuffer(body)) return body
  // A string under a content type of its own goes out as it is; without one it is JSON and gets
  // quotes.
  const text = isJson || typeof body !== 'string' ? JSON.stringify(body) : body
  // The origin is filled in last, so the brand's rewriting never touches the real host name.
  return Buffer.from((chain === 'ZV' ? forZolvane(text) : text).replaceAll(SERVER, origin))
}

const send = (
  response: ServerResponse,
  {status, body, headers = {}}: Answer,
  origin: string,
  chain?: ChainId,
) => {
  // A planned delay or a slow handler can outlast the client, and a second writeHead would throw.
  if (response.destroyed || response.headersSent) return
  const content = toBuffer(body, headers['content-type'] === undefined, origin, chain)
  // The answer's own headers are spread last and so override these defaults.
  response.writeHead(status, {
    ...(content && {'content-type': 'application/json; charset=utf-8', 'content-length': content.length}),
    'cache-control': 'no-store',
    ...headers,
  })
  response.end(content)
}

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Creates the server, which isn't listening yet, and the functions that control it. */
export const createSandbox = ({
  webRoot = path.join(__dirname, '..', 'dist'),
  bundler: address,
  chain,
}: WebApp = {}) => {
  const control = createControl()
  const findRoute = createRouter([...controlRoutes(control), ...serviceRoutes])
  const files = createFiles(webRoot)
  const bundler = address ? createBundler(address) : undefined

  const answerCall = async (call: Call): Promise<Answer> => {
    const route = findRoute(call.method, call.path)
    if (route === 'wrong method') throw new Refusal(405, 'Method not allowed')
    if (route) {
      // Runs only after a route was found, so an unknown service path gives 404 even without a
      // key.
      checkHeaders(call, control.state)
      return route.handler({...call, params: route.params}, control.state)
    }
    // A service path never falls back to the web app's files; a missing route has to show as 404.
    const file = isServicePath(call.path) ? undefined : await files.find(call.method, call.path, call.headers)
    if (!file) throw new Refusal(404, 'Not found')
    return file
  }

  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    const {method = 'GET', url = '/', headers, socket} = request
    // Only the first "?" separates the path: "/a?b=1?c" gives "/a" and, joined again below,
    // "b=1?c".
    const [undecodedPath, ...query] = url.split('?')
    if (bundler && !isServicePath(undecodedPath)) return bundler.forward(request, response)
    // Taken from the Host header, so that links in answers lead back to the address the client
    // itself used.
    const origin = `http://${headers.host ?? `localhost:${socket.localPort}`}`
    const isControl = undecodedPath.startsWith('/__sandbox/')
    // Other sites must not read the request log, which contains passwords and card numbers.
    if (isControl && isForeignPage(headers)) return send(response, {status: 403}, origin)
    // Set before the body is read, so that later refusals and errors carry the header too.
    allowAnyOrigin(request, response)
    if (method === 'OPTIONS') return send(response, {status: 204}, origin)

    const entry: LoggedRequest = {
      method,
      path: undecodedPath,
      query: query.join('?'),
      headers,
      body: undefined,
      status: 0,
      time: Date.now(),
    }
    // Logged before the body is read, so a request that fails or is dropped also appears. The body
    // and status are set on this entry later; a dropped request keeps status 0.
    if (!isControl && undecodedPath !== '/__vendor/push/events') control.log(entry)

    const finish = (answer: Answer) => {
      entry.status = answer.status
      send(response, answer, origin, chainOfPage(headers) ?? chain)
    }
    try {
      const text = await readBody(request)
      const body = parse(text)
      // Text that isn't JSON is logged as it came, and an empty body as undefined.
      entry.body = body ?? (text || undefined)
      // Control calls take no planned answers, so a plan can't block the calls that manage it.
      const planned = isControl ? undefined : control.takeAnswer(method, undecodedPath)
      if (planned?.delay) await wait(planned.delay)
      if (planned?.drop) return void socket.destroy()
      // A plan with only a delay has no status and goes on to the real answer.
      if (planned?.status) return finish({...planned, status: planned.status})
      // Handlers can read fields of the body without a check, because null, plain values and
      // unreadable text become {}.
      finish(
        await answerCall({
          method,
          path: undecodedPath,
          params: {},
          query: new URLSearchParams(entry.query),
          headers,
          text,
          body: typeof body === 'object' && body !== null ? body : {},
          origin,
          onClose: listener => response.on('close', listener),
        }),
      )
    } catch (error) {
      if (error instanceof Refusal) return finish({status: error.status, body: error.body})
      // The client has aborted the request, which is not an error.
      if (request.destroyed && !request.complete) return
      console.error(`${method} ${undecodedPath}:`, error)
      finish({status: 500, body: {errors: [{message: 'Something went wrong on the server'}]}})
    }
  }

  const server = createServer(handle)
  // Longer than the clients' timeout, so that the server doesn't close a connection while a request arrives.
  server.keepAliveTimeout = 65_000
  if (bundler) server.on('upgrade', bundler.upgrade)
  const stop = () =>
    new Promise<void>((resolve, reject) => {
      // close stops new connections first and then waits for the open ones, which the next call
      // cuts; otherwise a kept-alive connection could hold up the promise.
      server.close(error => (error ? reject(error) : resolve()))
      server.closeAllConnections()
    })
  return {server, control, stop}
}

type Listening = {
  /** 0 for any free port. */
  port: number
  /** Whether other devices may connect. */
  isOpen?: boolean
}

/** Starts the server that replaces all external services of the app. */
export const startSandbox = async ({port, isOpen, ...webApp}: WebApp & Listening): Promise<Sandbox> => {
  const {server, stop} = createSandbox(webApp)
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, isOpen ? undefined : '127.0.0.1', resolve)
  })
  // Read back from the server, because port 0 lets the system choose.
  const {port: taken} = server.address() as AddressInfo
  return {port: taken, url: `http://localhost:${taken}`, stop}
}
