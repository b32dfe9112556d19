import {type IncomingMessage, type ServerResponse, request as send} from 'node:http'
import {connect} from 'node:net'
import type {Duplex} from 'node:stream'
import {isForeignPage} from './foreignPage'

/** During development the sandbox forwards requests for the app to the bundler, so that both have one origin. */
export const createBundler = (address: string) => {
  const {hostname, port} = new URL(address)

  const forward = (incoming: IncomingMessage, response: ServerResponse) => {
    const {method, url, headers} = incoming
    // The bundler rejects requests from other origins, so those of the app's own page get the bundler's origin.
    const origin = headers.origin && !isForeignPage(headers) ? address : headers.origin
    const outgoing = send(
      {
        hostname,
        port,
        method,
        path: url,
        headers: {...headers, host: `${hostname}:${port}`, ...(origin && {origin})},
      },
      answer => {
        response.writeHead(answer.statusCode ?? 502, answer.headers)
        answer.pipe(response)
      },
    )
    outgoing.on('error', () => {
      if (!response.headersSent) response.writeHead(503, {'content-type': 'text/plain', refresh: '1'})
      response.end('The bundler is not up yet.')
    })
    incoming.pipe(outgoing)
  }

  /** Forwards web sockets, which live reload uses. */
  const upgrade = (incoming: IncomingMessage, socket: Duplex, head: Buffer) => {
    const upstream = connect(Number(port), hostname, () => {
      const headers = Object.entries({...incoming.headers, host: `${hostname}:${port}`})
      const lines = headers.map(([name, value]) => `${name}: ${value}`)
      upstream.write(`${incoming.method} ${incoming.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`)
      upstream.write(head)
      upstream.pipe(socket).pipe(upstream)
    })
    upstream.on('error', () => socket.destroy())
    socket.on('error', () => upstream.destroy())
  }

  return {forward, upgrade}
}
