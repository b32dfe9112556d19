/*
 * Answers which brand a build belongs to and derives the header's tenant and the feature name from
 * it. Everything rests on the app type in the build settings, which is looked up at each call.
 */
import {buildSettings} from '@/platform/buildSettings'

export const APP_TYPE = 'CURRENT_APP_TYPE'
export const TYPE_KX = 'KX'
export const TYPE_ZV = 'ZV'
export const Tenant_KX = 'kx'
export const Tenant_ZV = 'zv'

export const getAppType = () => buildSettings.AppType
export const isKXApp = () => getAppType() === TYPE_KX
export const isAppZV = () => getAppType() === TYPE_ZV
/**
 * A type that is neither KX nor ZV gets the tenant 'kx', yet `isKXApp` is false for it and its
 * feature is empty.
 */
export const getAppTypeForHeader = () => (isAppZV() ? Tenant_ZV : Tenant_KX)
export const getFeature = () => (isKXApp() ? 'ecomm' : '')
