import type {ExpoConfig} from 'expo/config'

const isZolvane = process.env.EXPO_PUBLIC_APP_TYPE === 'ZV'
const name = isZolvane ? 'Zolvane' : 'Kovex'
const applicationId = isZolvane ? 'com.zolvane.app' : 'com.kovex.app'
const picture = (title: string) => `./src/assets/images/${title}${isZolvane ? 'ZV' : ''}.png`
const faceIdText = `${name} uses Face ID to sign you in faster.`

const config: ExpoConfig = {
  name,
  slug: 'discount-store-app',
  version: '1.0.0',
  orientation: 'portrait',
  scheme: 'kxshop',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: picture('icon'),
  ios: {bundleIdentifier: applicationId, supportsTablet: false},
  android: {
    package: applicationId,
    adaptiveIcon: {
      foregroundImage: picture('adaptive-icon'),
      backgroundColor: isZolvane ? '#E6ECFA' : '#F55A00',
    },
  },
  web: {bundler: 'metro', output: 'single', favicon: picture('favicon')},
  experiments: {reactCompiler: true},
  plugins: [
    ['expo-splash-screen', {image: picture('splash-icon'), backgroundColor: '#FFFFFF', imageWidth: 150}],
    ['expo-secure-store', {configureAndroidBackup: true, faceIDPermission: faceIdText}],
    [
      'expo-camera',
      {
        cameraPermission: `${name} uses the camera to scan products and coupons.`,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: `${name} uses your location to find the stores near you.`,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-local-authentication', {faceIDPermission: faceIdText}],
    ['expo-notifications', {icon: picture('notification-icon'), color: '#F55A00'}],
    [
      'expo-tracking-transparency',
      {userTrackingPermission: `${name} uses this to show you offers that fit you better.`},
    ],
  ],
}

export default config
