import type {AddressInfo} from 'node:net'
import {configure} from '@testing-library/react-native'
import type {PlannedAnswer} from '@/sandbox/control'
import {SERVER} from '@/sandbox/data/picture'
import {createSandbox} from '@/sandbox/server'
import {userRecord} from '@/sandbox/services/profile'
import {remoteConfigValues} from '@/sandbox/services/remoteConfig'

// The app's own client, with Node's way to send: the one for phones has no network in a test.
jest.mock('axios', () => jest.requireActual('../node_modules/axios/dist/node/axios.cjs'))

const {server, control, stop} = createSandbox()
server.listen(0)
const url = `http://localhost:${(server.address() as AddressInfo).port}`
// Read when the app's modules load: `biome.json` sorts the imports from test/ before them.
process.env.EXPO_PUBLIC_BASE_URL = url

// True requests take longer while other tests run beside them, and a lazy screen is compiled during its first wait.
configure({asyncUtilTimeout: 20_000})

beforeEach(control.reset)
afterAll(stop)

/** The local server, started for the test file that imports this, and as new for each test. */
export const sandbox = {
  url,
  /** The next calls of a method and path get this answer. */
  answer: control.answer,
  /** The next call is refused with a message in the service's usual form. */
  fail: (
    method: string,
    path: string,
    status: number,
    message = 'Refused',
    more: Partial<PlannedAnswer> = {},
  ) => control.answer({method, path, status, body: {errors: [{message}]}, ...more}),
  /** What was asked for since the test began, oldest first; only paths that begin so. */
  requests: (path = '/') => control.requests.filter(request => request.path.startsWith(path)),
  /** Lays records over part of the data, by id. */
  state: control.patch,
  /** Changes values of the remote configuration. */
  configure: control.configure,
  /** All values of the remote configuration as raw texts. */
  remoteConfig: (): Record<string, string> =>
    JSON.parse(JSON.stringify(remoteConfigValues(control.state)).replaceAll(SERVER, url)),
  /** The record that a login gives, with tokens that count. */
  user: (email = 'ann@example.com') => {
    const account = control.state.accounts.byEmail(email)
    if (!account) throw new Error(`There is no account ${email}`)
    return userRecord(control.state, account)
  },
  /** A push event or message. */
  push: control.push,
  /** The last texted code of a phone number. */
  code: (phoneNumber: string) => control.state.codes.get(phoneNumber),
  reset: control.reset,
}
