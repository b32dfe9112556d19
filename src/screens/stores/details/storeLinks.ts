/*
 * Builds the links for directions and calls, with one URL scheme for Android and another for other
 * devices.
 */
import {isAndroid} from '@/config/device'
import {escapeMapQuery} from '@/utils/stores'

export const getDirectionsUrl = (street: string, cityLine: string) =>
  `${isAndroid() ? 'geo:0,0?q=' : 'maps://?q='}${escapeMapQuery(`${street},${cityLine}`)}`

/** "#" and "*" would dial a service code. */
export const getCallUrl = (phone: string) =>
  `${isAndroid() ? 'tel:' : 'telprompt:'}${phone.replace(/[#*]/g, '')}`
