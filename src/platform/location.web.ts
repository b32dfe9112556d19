import {getBrowserDevice} from './browserDevice'
import type {Position} from './location'

/** The precise position, at most 10 seconds old. Rejects if there is none within 15 seconds. */
export const getPosition = async (): Promise<Position> => {
  const {position} = getBrowserDevice()
  if (position) return position
  return new Promise((resolve, reject) => {
    window.navigator.geolocation.getCurrentPosition(
      ({coords: {latitude, longitude}}) => resolve({latitude, longitude}),
      ({message}) => reject(new Error(message)),
      {enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000},
    )
  })
}
