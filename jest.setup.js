jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// Jest would resolve axios to its React Native version, which can't send requests in a test.
jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'))

// Waits longer than by default, because real requests take their time while other tests run in parallel.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({asyncUtilTimeout: 20_000})
  return library
})

// Styles read the brand when their module loads, so each test file has one brand: Zolvane in `*.zolvane.test.tsx`.
jest.mock('./src/platform/pageSettings', () => ({
  pageSettings: /zolvane\.test\.tsx?$/.test(expect.getState().testPath) ? {brand: 'ZV'} : {},
}))

// Sheets open and close without a delay.
jest.mock('./src/components/sheet/sheetTiming', () => ({
  sheetTiming: {opening: 0, closing: 0, secondTap: 0, handOver: 0, dismissal: 0},
}))
// There is no layout in tests, so a FlashList gets a fixed size that is high enough for a page of items.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const window = () => ({x: 0, y: 0, width: 400, height: 3000})
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: window,
    measureFirstChildLayout: window,
    measureItemLayout: () => ({x: 0, y: 0, width: 100, height: 100}),
  }
})

// Renders the lower part of a page at once, instead of later.
jest.mock('./src/components/layout/BelowTheFold', () => ({BelowTheFold: ({children}) => children}))

// A cached query has a timer of five minutes, which would keep Jest from ending.
jest.mock('./src/navigation/queryClient', () => ({
  createQueryClient: () => {
    const client = jest.requireActual('./src/navigation/queryClient').createQueryClient()
    client.setDefaultOptions({queries: {...client.getDefaultOptions().queries, gcTime: Infinity}})
    return client
  },
}))

// The platform modules are mocked. Their mocks share the fake phone in src/platform/__mocks__/device.ts.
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
