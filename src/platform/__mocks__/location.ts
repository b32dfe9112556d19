import {device} from './device'

export const getPosition = async () => {
  if (!device.position) throw new Error('No position in time')
  return device.position
}
