/*
 * Gives browser code the same exports as on a phone, with the build settings choosing which of the
 * two systems the page acts as.
 */
import Constants from 'expo-constants'
import {buildSettings} from './buildSettings'

export type System = 'ios' | 'android'

export const system: System = buildSettings.system
export const isBrowser: boolean = true
export const appVersion: string | undefined = Constants.expoConfig?.version
export const buildVersion: string | undefined = Constants.expoConfig?.extra?.buildNumber
export const packageName: string | undefined =
  system === 'android' ? Constants.expoConfig?.android?.package : undefined
