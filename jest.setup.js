jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// In the phone's resolution axios would look for a transport that a test doesn't have.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'))

// The app's tests run on the phone of src/platform/__mocks__/device.ts.
const platformModules = [
  'BarcodeCamera',
  'DatePicker',
  'MessageView',
  'RemoteImage',
  'StreetMap',
  'WebPage',
  'alert',
  'analytics',
  'appState',
  'biometrics',
  'crashLog',
  'files',
  'gateway',
  'identifiers',
  'keyValueStore',
  'links',
  'location',
  'permissions',
  'pinning',
  'push',
  'random',
  'reachability',
  'remoteConfig',
  'secureStore',
  'share',
  'splash',
  'system',
  'tagManager',
  'traces',
]
for (const name of platformModules) {
  jest.doMock(`./src/platform/${name}`, () => jest.requireActual(`./src/platform/__mocks__/${name}`))
}
