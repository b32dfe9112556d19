import {getZipCode} from '@/config/configuration'
import {readProfile} from '@/localStorage/profile'
import {getPosition, type Position} from '@/platform/location'
import {permissions} from '@/platform/permissions'
import type {StoreRecord} from '@/types/store'

type Located = {isGranted: boolean; position?: Position}

/** Requests the location permission, and then the current position. Never rejects. */
export const fetchUsersCurrentLocation = async (options: {isAsked: boolean}): Promise<Located> => {
  const isGranted = (await permissions.location.request().catch(() => 'denied')) === 'granted'
  return {isGranted, position: isGranted ? await getPosition(options).catch(() => undefined) : undefined}
}

const getUserProfileZipCode = () => readProfile()?.zipcode || getZipCode()

/** The ZIP code to use if the device's position isn't available. */
export const fetchZipCode = (store?: StoreRecord) => store?.address?.postalCode || getUserProfileZipCode()
