/*
 * Resolves with the position in `device`, or rejects if there is none.
 */
import {device} from './device'

export const getPosition = async ({isAsked = true} = {}) => {
  if (!device.position && isAsked) device.locationOffers += 1
  if (!device.position) throw new Error('No position in time')
  return device.position
}
