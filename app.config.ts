import type {ExpoConfig} from 'expo/config'
import {withGradleProperties} from 'expo/config-plugins'

const isZolvane = process.env.EXPO_PUBLIC_APP_TYPE === 'ZV'
const name = isZolvane ? 'Zolvane' : 'Kovex'
const buildNumber = '1'
const applicationId = isZolvane ? 'com.zolvane.app' : 'com.kovex.app'
const picture = (title: string) => `./src/assets/images/${title}${isZolvane ? 'ZV' : ''}.png`
const faceIdText = `${name} uses Face ID to sign you in faster.`

// The link address, with the fallbacks of src/platform/buildSettings.ts. Phones pass only https links to the app.
const linkAddress =
  process.env.EXPO_PUBLIC_UNIVERSAL_LINK_URL ??
  process.env.EXPO_PUBLIC_WEB_BASE_URL ??
  `${process.env.EXPO_PUBLIC_BASE_URL ?? ''}/web`
const links = linkAddress.startsWith('https://') ? new URL(linkAddress) : undefined

const config: ExpoConfig = {
  name,
  slug: 'discount-store-app',
  version: '1.0.0',
  orientation: 'portrait',
  scheme: 'kxshop',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: picture('icon'),
  ios: {
    bundleIdentifier: applicationId,
    buildNumber,
    supportsTablet: false,
    associatedDomains: links && [`applinks:${links.hostname}`],
    // iOS refuses to tell whether it can open any other app's scheme.
    infoPlist: {LSApplicationQueriesSchemes: ['itms-apps']},
  },
  android: {
    package: applicationId,
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: picture('adaptive-icon'),
      backgroundColor: isZolvane ? '#E6ECFA' : '#F55A00',
    },
    intentFilters: links && [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{scheme: 'https', host: links.hostname, pathPrefix: links.pathname}],
      },
    ],
    // The project's template and libraries request these permissions, but the app doesn't need them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  // Repeated here, because the web bundle's copy of this file has no `ios` and `android` sections.
  extra: {buildNumber},
  web: {bundler: 'metro', output: 'single', favicon: picture('favicon')},
  experiments: {reactCompiler: true},
  plugins: [
    ['react-native-maps', {androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_ANDROID_MAPS_KEY}],
    // The sandbox uses http, which Android otherwise allows in debug builds only.
    ['expo-build-properties', {android: {usesCleartextTraffic: !process.env.EXPO_PUBLIC_BASE_URL}}],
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
    ['expo-notifications', {icon: picture('notification-icon'), color: isZolvane ? '#002066' : '#F55A00'}],
    [
      'expo-tracking-transparency',
      {userTrackingPermission: `${name} uses this to show you offers that fit you better.`},
    ],
  ],
}

/** Google's app set id library. react-native-device-info includes it only if its version is set. */
const appSetLibrary = {type: 'property', key: 'playServicesAppSetVersion', value: '16.1.0'} as const

export default withGradleProperties(config, settings => {
  settings.modResults.push(appSetLibrary)
  return settings
})
