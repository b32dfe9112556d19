/*
 * Runs `AppRepository` against a real HTTP server on this machine, so that the client's own
 * handling of bodies, headers, broken connections and timeouts is tested too. A test sets
 * `answer`, sends a request, and then compares the returned value or what the server recorded in
 * `requests`. Connection, storage and alerts come from the mocked device. Both the device and the
 * server's answer are reset before each test.
 */
import {createServer, type Server, type ServerResponse} from 'node:http'
import type {AddressInfo} from 'node:net'
import {logOutUser} from '@/localStorage/session'
import {device, openAlert, pressAlertButton, resetDevice, setConnected} from '@/platform/__mocks__/device'
import {AppRepository, watchRejectedTokens} from './AppRepository'
import {isDocument} from './bodies'

// The client's timeout is 20 times shorter here.
jest.mock('axios', () => {
  const axios = jest.requireActual('axios/dist/node/axios.cjs')
  const {create} = axios
  // The client is created with its timeout when its module loads, so `create` itself has to be
  // replaced. A timeout of 20 seconds, for example, would become 1 second.
  axios.create = (config: {timeout: number}) => create({...config, timeout: config.timeout / 20})
  return axios
})

const repository = new AppRepository()
let server: Server
let baseUrl = ''
let requests: {headers: Record<string, unknown>; body: string}[] = []
let answer = (response: ServerResponse) => {
  response.end()
}

const answerWith = (status: number, body: string) => {
  // Replaces the answer for all later requests, until the next call or the next test.
  answer = response => response.writeHead(status).end(body)
}

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = ''
    // The body arrives in chunks and has to be read to its end before it is recorded. The answer
    // follows the recording, so a test that has its result also finds its request in `requests`.
    for await (const chunk of request) body += chunk
    requests.push({headers: request.headers, body})
    answer(response)
  })
  // Port 0 lets the system choose a free port, which is known only once the server listens. That
  // is why `baseUrl` is set afterwards.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  // `close` alone waits for open connections, and the request that is never answered may have left
  // one.
  server.closeAllConnections()
  server.close()
})
beforeEach(() => {
  resetDevice()
  requests = []
  answerWith(200, '{}')
})

// Nulls are removed at every depth, from arrays too, while the 0 stays. The empty 204 passes
// although it isn't a filled record, because the body is checked only for statuses that promise
// one.
it.each([
  ['a JSON document', 200, '{"stores":[]}', {stores: []}],
  ['a document without its nulls', 200, '{"a":null,"b":[null,{"c":null,"d":0}]}', {b: [{d: 0}]}],
  ['no body', 204, '', ''],
])('passes on %s', async (_, status, body, data) => {
  answerWith(status, body)
  expect(await repository.getResponse(baseUrl)).toEqual({status, data, headers: expect.anything()})
})

it('passes on a JSON text that holds a document where one is expected', async () => {
  // The text is encoded twice. Decoding it once leaves a string, which the default check for an
  // object with fields is not made for, hence `isDocument`.
  answerWith(200, JSON.stringify('{"content":1}'))
  expect(await new AppRepository(isDocument).getResponse(baseUrl)).toMatchObject({data: '{"content":1}'})
})

it.each([
  ['a refusal', 404, '{"errors":[{"message":"No such store"}]}', {errors: [{message: 'No such store'}]}],
  ['a 302, with its body', 302, '{"coupons":[{"id":"7"}]}', {coupons: [{id: '7'}]}],
  ['a gateway’s error page', 502, '<html>', '<html>'],
])('gives %s as a value without the request’s secrets', async (_, status, body, data) => {
  answerWith(status, body)
  const result = await repository.postRequest(baseUrl, {password: 'secret'}, {token: 'secret'})
  // `toEqual` compares the whole record, so a request configuration or headers copied from the
  // client's error, with the password and token in them, would fail here.
  expect(result).toEqual({message: expect.any(String), status, response: {status, data}})
})

it.each<[string, () => void]>([
  [
    'cuts the connection',
    () => {
      answer = response => response.destroy()
    },
  ],
  [
    'stops in the middle of its answer',
    () => {
      answer = response => {
        // The server announces 9 bytes but sends 1, so the client has already seen status 200 when
        // the connection breaks. The result must not carry that status, or callers would take it
        // for a success.
        response.writeHead(200, {'content-length': 9}).write('{')
        setTimeout(() => response.destroy(), 20)
      }
    },
  ],
  [
    'does not answer in time',
    () => {
      answer = () => undefined
    },
  ],
])('gives an error without a status when the server %s', async (_, prepare) => {
  prepare()
  expect(await repository.getResponse(baseUrl)).toEqual({message: expect.any(String), code: 'ERR_NETWORK'})
})

it('gives an error when the request can’t be made', async () => {
  // An object that contains itself can't be turned into JSON, so the request fails before anything
  // reaches the server.
  const circular: {self?: object} = {}
  circular.self = circular
  expect(await repository.putRequest(baseUrl, circular)).toEqual({
    message: expect.any(String),
    code: 'ERR_NETWORK',
  })
  expect(requests).toEqual([])
})

// Null, an unknown state, is treated like being offline. The two simultaneous calls share one
// alert, and only after it is closed may another request open a new one.
it.each([false, null])('sends nothing while the connection is %s, and says so once', async isConnected => {
  setConnected(isConnected)
  expect(await Promise.all([repository.getResponse(baseUrl), repository.deleteRequest(baseUrl)])).toEqual([
    undefined,
    undefined,
  ])
  expect(requests).toEqual([])
  expect(device.alerts).toHaveLength(1)
  expect(openAlert()?.message).toBe('Service interruption. Please try again later')
  pressAlertButton('Okay')
  await repository.getResponse(baseUrl)
  expect(device.alerts).toHaveLength(2)
})

it('lets the caller’s headers win and leaves out those without a value', async () => {
  // Stored values are JSON, hence the quotes inside the string.
  device.store.set('storeId', '"21750"')
  await repository.getResponse(baseUrl)
  await repository.deleteRequest(baseUrl, {headers: {storeId: '5', token: 'E1', 'x-api-key': undefined}})
  // Node gives header names in lower case, so `storeId` is found as `storeid`.
  const [standard, own] = requests.map(({headers}) => headers)
  expect(standard).toMatchObject({storeid: '21750', 'x-api-key': '', 'user-agent': 'KX_Mobile_App_1.0.0'})
  expect(own).toMatchObject({storeid: '5', token: 'E1'})
  expect(own).not.toHaveProperty('x-api-key')
  expect(own.requestid).not.toBe(standard.requestid)
})

describe('a request with a rejected token', () => {
  beforeEach(() => answerWith(401, '{}'))
  // The watcher is kept in the module, not in the repository, so it would stay active in later
  // tests.
  afterEach(() => watchRejectedTokens(undefined))

  it('isn’t sent again if a later change has replaced it by the time there is a newer token', async () => {
    let isOvertaken = false
    // The change is overtaken while the newer token is being fetched. `isOvertaken` must therefore
    // be asked after that wait; asked before it, the old change would be sent a second time.
    watchRejectedTokens(async () => {
      isOvertaken = true
      return 'newer'
    })
    const answer = await repository.putRequest(baseUrl, {}, {token: 'old'}, () => isOvertaken)
    expect([answer?.status, requests.length]).toEqual([401, 1])
  })

  it('isn’t sent again for the shopper who signs in while it waits for the connection', async () => {
    watchRejectedTokens(async () => 'of Bob')
    const answer = repository.getResponse(baseUrl, {token: 'of Ann'})
    // `getResponse` notes the session number before its first wait, so this logout falls between
    // the noting and the answer. The numbers then differ, and Ann's request isn't repeated with
    // Bob's token.
    logOutUser()
    await answer
    expect(requests).toHaveLength(1)
  })
})

it('sends an empty record for an absent body', async () => {
  await repository.postRequest(baseUrl)
  await repository.putRequest(baseUrl)
  expect(requests.map(({body}) => body)).toEqual(['{}', '{}'])
})
