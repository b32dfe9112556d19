/*
 * Tells which system the app runs on, how large its window is and which version it has. The
 * functions work out their answer when called, whereas the screen size and version constants are
 * fixed when the module is first loaded.
 */
import {Dimensions} from 'react-native'
import {appVersion, buildVersion, system} from '@/platform/system'

export const ANDROID = 'android'
export const IOS = 'ios'
export const WINDOW = 'window'
export const NOT_AVAILABLE = 'N/A'

export const MediaPropertyId = {IOS: '144058', ANDROID: '144059'} as const

export const isAndroid = () => system === ANDROID
export const isIOS = () => system === IOS
/**
 * Any system other than Android is reported as 'ios', even where `isIOS` is false.
 */
export const getPlatform = () => (isAndroid() ? ANDROID : IOS)

export const getDimensions = () => Dimensions.get(WINDOW)
/** @public */
export const isSmallDevice = () => getDimensions().height < 650

/**
 * Taken once at load, so these don't follow a rotation or a resized window. Code that must follow
 * them needs `getDimensions`.
 */
export const {width: SCREEN_WIDTH, height: SCREEN_HEIGHT} = getDimensions()
/**
 * An empty version string is replaced too, not just a missing one.
 */
export const VersionNumber = {
  appVersion: appVersion || NOT_AVAILABLE,
  buildVersion: buildVersion || NOT_AVAILABLE,
}
