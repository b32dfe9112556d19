// jest-expo mocks the native side of Expo's modules. These are the native modules of the other libraries.
const nativeModules = {
  RNCWebViewModule: {shouldStartLoadWithLockIdentifier: jest.fn()},
  RNMapsAirModule: {},
  RNCDatePicker: {open: jest.fn(async () => ({action: 'dismissedAction'}))},
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCNetInfo: {
    configure: jest.fn(),
    getCurrentState: async () => ({type: 'wifi', isConnected: true}),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  },
  RNDeviceInfo: {getAppSetId: jest.fn(), addListener: jest.fn(), removeListeners: jest.fn()},
  ReactNativeBlobUtil: {
    getConstants: () => ({LegacyDownloadDir: '/storage/Download'}),
    exists: jest.fn((_path, answer) => answer(false, false)),
    unlink: jest.fn(),
    fetchBlobForm: jest.fn(),
    fetchBlob: jest.fn(),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  },
  SslPublicKeyPinning: {
    initialize: jest.fn(async () => {}),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  },
}
Object.defineProperties(
  require('react-native').NativeModules,
  Object.getOwnPropertyDescriptors(nativeModules),
)

// Under Jest the key-value library keeps its values in memory and never uses this bridge.
jest.mock('react-native-nitro-modules', () => ({}))

// Android only, and missing from jest-expo's list.
Object.assign(globalThis.expo.modules, {
  ExpoNotificationChannelManager: {},
  ExpoNotificationChannelGroupManager: {},
})

// jest-expo returns a new mock for each call, but a test needs the same one as the library.
const core = require('expo-modules-core')
const {requireNativeModule} = core
const mocks = {}
core.requireNativeModule = name => {
  mocks[name] ??= requireNativeModule(name)
  return mocks[name]
}
