/*
 * Works out the phone's system and the app's version and package when the module loads; null from
 * Expo becomes undefined.
 */
import {applicationId, nativeApplicationVersion, nativeBuildVersion} from 'expo-application'
import {Platform} from 'react-native'

export type System = 'ios' | 'android'

/**
 * Whatever isn't Android counts as iOS.
 */
export const system: System = Platform.OS === 'android' ? 'android' : 'ios'
export const isBrowser: boolean = false
export const appVersion: string | undefined = nativeApplicationVersion ?? undefined
export const buildVersion: string | undefined = nativeBuildVersion ?? undefined
export const packageName: string | undefined = system === 'android' ? (applicationId ?? undefined) : undefined
