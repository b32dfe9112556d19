/*
 * Serves the phone's identifiers from `device`, two of them on one system only.
 */
import {permissions} from '../permissions'
import {device} from './device'

export const trackingStatus = async () => permissions.tracking.request()
/**
 * Uses `request` rather than `check`, so reading this identifier can itself trigger the permission
 * request.
 */
export const advertisingId = async () => ((await trackingStatus()) === 'granted' ? device.advertisingId : '')
export const vendorId = async () => (device.system === 'ios' ? device.vendorId : null)
export const appSetId = async () => (device.system === 'android' ? device.appSetId : null)
export const webUserAgent = async () => device.webUserAgent
export const country = () => device.country
