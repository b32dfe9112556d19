import {getZipCode} from '@/config/configuration'
import {readProfile} from '@/localStorage/profile'
import {getPosition, type Position} from '@/platform/location'
import {permissions} from '@/platform/permissions'
import type {StoreRecord} from '@/types/store'

/** Asks for the permission, then for one position. Never rejects. */
export const fetchUsersCurrentLocation = async (): Promise<{isGranted: boolean; position?: Position}> => {
  const isGranted = (await permissions.location.request().catch(() => 'denied')) === 'granted'
  return {isGranted, position: isGranted ? await getPosition().catch(() => undefined) : undefined}
}

const getUserProfileZipCode = () => readProfile()?.zipcode || getZipCode()

/** Stands in for a position that the device cannot give. */
export const fetchZipCode = (store?: StoreRecord) => store?.address?.postalCode || getUserProfileZipCode()
