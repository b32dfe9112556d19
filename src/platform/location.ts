import * as Location from 'expo-location'
import {whilePromptOpen} from './appState'

export type Position = {latitude: number; longitude: number}

const maximumAge = 10_000
const timeout = 15_000

/**
 * The precise position, at most 10 seconds old. Rejects if there is none within 15 seconds. If location is turned off,
 * Android offers to turn it on. Pass `isAsked: false` if the shopper hasn't asked for the position.
 */
export const getPosition = async ({isAsked = true} = {}): Promise<Position> => {
  const known = await Location.getLastKnownPositionAsync({maxAge: maximumAge, requiredAccuracy: 100})
  if (known) return toPosition(known)
  // GPS also finds the position if the shopper declines Google's location accuracy.
  if (isAsked) await whilePromptOpen(Location.enableNetworkProviderAsync()).catch(() => undefined)
  if (!(await Location.hasServicesEnabledAsync())) throw new Error('Location is turned off')
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), timeout)
  })
  try {
    const found = Location.getCurrentPositionAsync({
      accuracy: Location.Accuracy.High,
      mayShowUserSettingsDialog: false,
    })
    return toPosition(await Promise.race([found, tooLate]))
  } finally {
    clearTimeout(timer)
  }
}

const toPosition = ({coords: {latitude, longitude}}: Location.LocationObject): Position => ({
  latitude,
  longitude,
})
