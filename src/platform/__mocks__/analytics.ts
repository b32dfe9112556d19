/*
 * Records each event in `device.events`, with empty data when no parameters are given.
 */
import {device} from './device'

export const logEvent = async (name: string, params: Record<string, unknown> = {}) => {
  device.events.push({name, data: params})
}
