/*
 * Tests the sandbox server over real connections, and the web app's file lookup by direct calls.
 * Many tests use the shared server in `sandbox`, preparing it through its methods or through the
 * paths under `/__sandbox`. Planned answers, changed state and the log live in that server, so the
 * order of calls within a test matters. Tests that need other settings start a server of their own
 * on a free port and stop it at the end.
 */
import {once} from 'node:events'
import {mkdirSync, mkdtempSync, writeFileSync} from 'node:fs'
import {createServer, request} from 'node:http'
import {type AddressInfo, connect} from 'node:net'
import {networkInterfaces, tmpdir} from 'node:os'
import path from 'node:path'
import {brotliDecompressSync} from 'node:zlib'
import {sandbox} from '@/test/sandbox'
import {startSandbox} from './server'
import {call, get, messageOf, post} from './testClient'
import {createFiles} from './webApp'

/**
 * The slashes inside the id stay encoded, because plans and the log use the path as it was sent.
 */
const home = '/content-exp-svc/v1/content/KX%2Fmapp%2Fscreens%2Fhome%2FhomeV3.json'
const categories = '/category-exp-svc/v1/categories'

describe('planned answers', () => {
  it('replace the next calls of an undecoded path, then end', async () => {
    await post('/__sandbox/answers', {
      method: 'GET',
      path: home,
      status: 503,
      body: {error: 'Closed'},
      times: 2,
    })
    expect((await get(home)).body).toEqual({error: 'Closed'})
    // The second of the two planned answers. It also shows that a plan applies whatever the query
    // is.
    expect((await get(`${home}?a=1`)).status).toBe(503)
    expect((await get(home)).status).toBe(200)
  })

  it('delay the true answer, cut the connection, and take a wildcard', async () => {
    // Without a status or body, the plan only holds back the real answer, hence the 200 below.
    sandbox.answer({method: 'GET', path: '/content-exp-svc/*', delay: 60})
    const start = Date.now()
    expect((await get(home)).status).toBe(200)
    // Ten less than the delay, because timers and `Date.now` work in whole milliseconds and can
    // appear slightly early.
    expect(Date.now() - start).toBeGreaterThanOrEqual(50)

    sandbox.answer({method: 'GET', path: home, drop: true})
    await expect(get(home)).rejects.toThrow()
  })

  it('end with a reset', async () => {
    sandbox.fail('GET', home, 500)
    await post('/__sandbox/reset')
    // The planned failure was never used up, so only the reset can have removed it.
    expect((await get(home)).status).toBe(200)
  })
})

it('logs requests as they came, oldest first', async () => {
  await get(`${home}?a=%20b`)
  await post('/profile-exp-svc/v1/users/email-verification', {email: 'new@example.com'})
  const {body} = await get('/__sandbox/requests')
  // For an array, `toMatchObject` also compares the length. The log must hold exactly these two
  // entries, without the call that reads it. Header names are in lower case because Node delivers
  // them that way.
  expect(body).toMatchObject([
    {method: 'GET', path: home, query: 'a=%20b', status: 200},
    {method: 'POST', body: {email: 'new@example.com'}, headers: {storeid: '21749'}},
  ])
  await call('DELETE', '/__sandbox/requests')
  // Also shows that the deletion itself isn't logged.
  expect((await get('/__sandbox/requests')).body).toEqual([])
})

it('answers a preflight for any header', async () => {
  const wanted = 'x-api-key, recommendationToken, x-shopper-token'
  const reply = await call('OPTIONS', '/cart-exp-svc/v1/cart/1', undefined, {
    'access-control-request-headers': wanted,
    'access-control-request-method': 'DELETE',
  })
  expect(reply.status).toBe(204)
  // The list comes back exactly as it was asked for, including its capitals.
  expect(reply.headers['access-control-allow-headers']).toBe(wanted)
  expect(reply.headers['access-control-allow-methods']).toContain('DELETE')
})

// An empty key is let through while a different one is refused, so the two cases must stay apart.
it.each([
  ['a wrong key', {'x-api-key': 'other'}, 403],
  ['no key yet', {'x-api-key': ''}, 200],
  ['no store', {storeId: ''}, 400],
])('with %s', async (_, headers, status) => {
  expect((await call('GET', `${categories}?ids=&catalog=kovex-2`, undefined, headers)).status).toBe(status)
})

// In order: no route has the path; the path exists, but not with this method; the last escape
// lacks a digit, so it can't be decoded; and the sort is a name that every object inherits, which
// must not pass for a known one.
it.each([
  ['GET', '/cart-exp-svc/v9/cart', 404],
  ['PATCH', '/cart-exp-svc/v2/cart', 405],
  ['GET', '/category-exp-svc/v1/categories/%E0%A4%A', 400],
  ['GET', '/product-exp-svc/v1/products/KX10001/reviews?sort=__proto__', 400],
])('refuses %s %s with the usual error body', async (method, address, status) => {
  const reply = await call(method, address)
  expect(reply.status).toBe(status)
  expect(messageOf(reply)).toBeTruthy()
})

it('starts as new after a reset', async () => {
  sandbox.state('stores', {21749: {name: 'Another name'}})
  const store = '/store-exp-svc/v2/stores/21749'
  // Proves that the change took effect. Without it, the last check would pass even if `state` did
  // nothing.
  expect((await get(store)).body.name).toBe('Another name')
  await post('/__sandbox/reset')
  expect((await get(store)).body.name).not.toBe('Another name')
})

describe('keeps to this computer', () => {
  // Contains the port as well, so that replacing "localhost" below changes nothing but the name.
  const own = new URL(sandbox.url).host
  it.each([
    ['its own page', {origin: sandbox.url, 'sec-fetch-site': 'same-origin'}, 200],
    ['a typed address', {'sec-fetch-site': 'none'}, 200],
    ['another site', {origin: 'https://elsewhere.example'}, 403],
    ['another site without its name', {'sec-fetch-site': 'cross-site'}, 403],
    ['another program’s page', {origin: 'http://localhost:3000'}, 403],
    ['a name that was pointed at this computer', {host: own.replace('localhost', 'elsewhere.example')}, 403],
  ])('the log, for %s', async (_, headers, status) => {
    const reply = await call('GET', '/__sandbox/requests', undefined, headers)
    expect(reply.status).toBe(status)
    // A refusal must not carry this header either, or a page elsewhere could read it.
    expect(reply.headers['access-control-allow-origin']).toBe(status === 200 ? '*' : undefined)
  })

  it('the server, unless it is opened', async () => {
    const address = Object.values(networkInterfaces())
      .flat()
      .find(found => found?.family === 'IPv4' && !found.internal)?.address
    const isReached = async (isOpen: boolean) => {
      const {port, stop} = await startSandbox({port: 0, isOpen})
      // Without a network `address` is undefined, and `connect` then uses localhost. That is why
      // the last check below can run on any computer.
      const socket = connect(port, address)
      // `once` rejects when the socket emits an error, which makes a refused connection false. On
      // success it resolves to an array, and even an empty one counts as true.
      const isConnected = await once(socket, 'connect').then(Boolean, () => false)
      socket.destroy()
      await stop()
      return isConnected
    }
    // Can't be tested on a computer without a network.
    if (address) expect(await isReached(false)).toBe(false)
    expect(await isReached(true)).toBe(true)
  })

  it('the debugger, which must see who asks', async () => {
    // Stands in for the bundler and only has to receive the upgrade request.
    const bundler = createServer().listen(0, 'localhost')
    await once(bundler, 'listening')
    const {port} = bundler.address() as AddressInfo
    const {url, stop} = await startSandbox({port: 0, bundler: `http://localhost:${port}`})
    const origin = 'https://elsewhere.example'
    const headers = {connection: 'Upgrade', upgrade: 'websocket', origin}
    // The bundler never completes the handshake and its socket is destroyed below, so this request
    // ends in an error. Without a listener, Node would throw it as uncaught.
    const outgoing = request(`${url}/inspector/debug`, {headers}).on('error', () => {})
    outgoing.end()
    const [incoming, socket] = await once(bundler, 'upgrade')
    // The origin has to arrive unchanged, so that the bundler can judge it, while the host becomes
    // the bundler's own.
    expect(incoming.headers).toMatchObject({origin, host: `localhost:${port}`})
    // Comes before `close`, which can't finish while a connection is open.
    socket.destroy()
    bundler.close()
    await stop()
  })
})

it('says when its port is taken', async () => {
  await expect(startSandbox({port: Number(new URL(sandbox.url).port)})).rejects.toThrow('EADDRINUSE')
})

describe('the web app', () => {
  // This runs while the tests are being collected, so the files exist before the first one starts.
  // The secret lies beside `dist`, one level above the root, where only a path that leaves the
  // root can reach it.
  const folder = mkdtempSync(path.join(tmpdir(), 'app-'))
  const root = path.join(folder, 'dist')
  mkdirSync(root)
  const script = 'index-0123456789abcdef0123456789abcdef.js'
  writeFileSync(path.join(root, 'index.html'), '<title>App</title>')
  writeFileSync(path.join(root, script), 'let a = 1')
  writeFileSync(path.join(folder, 'secret.txt'), 'secret')
  const files = createFiles(root)
  // Calls `find` without HTTP on purpose of the paths with dots: a URL parser would resolve `..`
  // before sending, and the lookup would never see it.
  const open = (address: string, headers = {}) => files.find('GET', address, headers)

  it('opens on every path without an extension', async () => {
    const page = await open('/more/orders')
    expect(String(page?.body)).toBe('<title>App</title>')
    expect(page?.headers?.['cache-control']).toBe('no-cache')
    // A missing file with an extension must not get the page, or a browser would receive HTML
    // where it expects a script.
    expect(await open('/missing.js')).toBeUndefined()
  })

  it('sends scripts compressed, to be kept for long', async () => {
    const answer = await open(`/${script}`, {'accept-encoding': 'gzip, br'})
    expect(answer?.headers).toMatchObject({
      'content-type': 'text/javascript; charset=utf-8',
      'content-encoding': 'br',
      'cache-control': 'public, max-age=31536000, immutable',
    })
    // Unpacked again, because the header alone doesn't prove that the body is compressed.
    expect(String(brotliDecompressSync(answer?.body as Buffer))).toBe('let a = 1')
  })

  it('keeps to its folder', async () => {
    // Here the slash is encoded, so the step out of the folder shows only after decoding.
    expect(await open('/..%2Fsecret.txt')).toBeUndefined()
    expect(await open('/../secret.txt')).toBeUndefined()
  })
})
