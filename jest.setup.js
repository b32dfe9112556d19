jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// In the phone's resolution axios would look for a transport that a test doesn't have.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'))

// Styles take their brand when their module loads, so the brand holds for a whole file: `*.zolvane.test.tsx`.
jest.mock('./src/platform/pageSettings', () => ({
  pageSettings: /zolvane\.test\.tsx?$/.test(expect.getState().testPath) ? {brand: 'ZV'} : {},
}))

// A sheet is there, and gone, at once.
jest.mock('./src/components/sheet/sheetTiming', () => ({
  sheetTiming: {opening: 0, closing: 0, secondTap: 0, handOver: 0, dismissal: 0},
}))
// Nothing is laid out in a test: a recycled list gets a window that is high enough for a page of entries.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const window = () => ({x: 0, y: 0, width: 400, height: 3000})
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: window,
    measureFirstChildLayout: window,
    measureItemLayout: () => ({x: 0, y: 0, width: 100, height: 100}),
  }
})

// A test finds a page whole, without waiting for its lower part.
jest.mock('./src/components/layout/BelowTheFold', () => ({BelowTheFold: ({children}) => children}))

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
