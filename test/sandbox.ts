import type {AddressInfo} from 'node:net'
import type {PlannedAnswer} from '@/sandbox/control'
import {SERVER} from '@/sandbox/data/picture'
import {createSandbox} from '@/sandbox/server'
import {userRecord} from '@/sandbox/services/profile'
import {remoteConfigValues} from '@/sandbox/services/remoteConfig'

// The app's HTTP client in its Node version, because the React Native version can't send requests in a test.
jest.mock('axios', () => jest.requireActual('../node_modules/axios/dist/node/axios.cjs'))

const {server, control, stop} = createSandbox()
server.listen(0)
const url = `http://localhost:${(server.address() as AddressInfo).port}`
// Read when the app's modules load. `biome.json` sorts imports from test/ first, so it is set by then.
process.env.EXPO_PUBLIC_BASE_URL = url

beforeEach(control.reset)
afterAll(stop)

/** The local server. It is started for each test file that imports it, and reset before each test. */
export const sandbox = {
  url,
  /** Sets the response to the next request with this method and path. */
  answer: control.answer,
  /** Lets the next request fail with a message in the API's usual format. */
  fail: (
    method: string,
    path: string,
    status: number,
    message = 'Refused',
    more: Partial<PlannedAnswer> = {},
  ) => control.answer({method, path, status, body: {errors: [{message}]}, ...more}),
  /** The requests of this test whose path starts with `path`, oldest first. */
  requests: (path = '/') => control.requests.filter(request => request.path.startsWith(path)),
  /** Changes records of the sandbox's data, by id. */
  state: control.patch,
  /** Changes values of the remote configuration. */
  configure: control.configure,
  /** All values of the remote configuration as strings. */
  remoteConfig: (): Record<string, string> =>
    JSON.parse(JSON.stringify(remoteConfigValues(control.state)).replaceAll(SERVER, url)),
  /** The user record that a login returns, with valid tokens. */
  user: (email = 'ann@example.com') => {
    const account = control.state.accounts.byEmail(email)
    if (!account) throw new Error(`There is no account ${email}`)
    return userRecord(control.state, account)
  },
  /** A push event or message. */
  push: control.push,
  /** The last verification code sent to a phone number. */
  code: (phoneNumber: string) => control.state.codes.get(phoneNumber),
  reset: control.reset,
}
