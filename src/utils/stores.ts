import {getDefaultStoreID, getZipCode} from '@/config/configuration'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getTimeInZone} from '@/platform/clock'
import type {StoreAddress, StoreOperationDay, StoreRecord} from '@/types/store'
import {getCurrentDayName} from './dates'

const THRESHOLD_MINUTES = 120

/** Undefined if the phone doesn't know the time zone. */
const getStoreTime = (timeZone?: string | null) => {
  try {
    return getTimeInZone(timeZone || 'America/New_York')
  } catch {
    return undefined
  }
}

/** Whether a store with this closing time of today ("9:00 PM") closes within the next two hours. */
export const isTimeWithIn2HourThreshold = (closingTime?: string | null, timeZone?: string | null) => {
  if (!closingTime) return false
  const text = closingTime.trim()
  const isPM = text.slice(-2).toLowerCase() === 'pm'
  const [hour, minute] = text
    .slice(0, -2)
    .split(':')
    .map(part => Number.parseInt(part, 10))
  const closing = ((hour % 12) + (isPM ? 12 : 0)) * 60 + minute
  const now = getStoreTime(timeZone)
  if (!now) return false
  const minutesLeft = closing - (now.hour * 60 + now.minute)
  return minutesLeft > 0 && minutesLeft <= THRESHOLD_MINUTES
}

/** Uses the device's weekday. For a day without opening hours, the entry has no times. */
export const getTodayHours = ({storeOperationWeekly}: Pick<StoreRecord, 'storeOperationWeekly'>) => {
  const today = getCurrentDayName().toUpperCase()
  return storeOperationWeekly?.find(({day}) => day === today)
}

/** "8:00 AM - 9:00 PM"; empty for a day without hours. */
export const getOpeningHours = (entry?: StoreOperationDay) =>
  entry?.open && entry.close ? `${entry.open} - ${entry.close}`.toUpperCase() : ''

/** The store search and the store details spell the time zone's field differently. */
export const isClosingSoon = (store: StoreRecord) =>
  isTimeWithIn2HourThreshold(getTodayHours(store)?.close, store.geodata?.timezone || store.geodata?.timeZone)

/** "Chesapeake, VA 23320". Missing parts are left out. */
export const getCityLine = (address?: StoreAddress) =>
  [address?.city, [address?.state, address?.postalCode].filter(Boolean).join(' ')].filter(Boolean).join(', ')

type PickupStore = {
  storeId?: string
  bopis?: boolean
  storeAmenities?: {bopis?: boolean} | null
  temporarilyClosed?: boolean
}

/** True when the store can NOT take pickup orders. */
export const getStoreStatus = (store?: PickupStore | null) => {
  if (!store?.storeId) return false
  const offersPickup = store.bopis === true || store.storeAmenities?.bopis === true
  return !offersPickup || store.temporarilyClosed === true
}

type Coordinates = {latitude?: number; longitude?: number}

/** Completes a store search: by location, else by the typed text, else by a ZIP code. */
export const getStorePayload = <Base extends object>(
  base: Base,
  byLocation: boolean,
  coordinates?: Coordinates | null,
  searchText?: string,
  fallbackZipCode?: string,
): Base & Coordinates & {searchValue?: string} =>
  byLocation
    ? {...base, latitude: coordinates?.latitude, longitude: coordinates?.longitude}
    : {...base, searchValue: searchText || fallbackZipCode || getZipCode()}

export const getStoreId = () => LocalStorage.getItem<string>(StorageKeys.STORE_ID) ?? getDefaultStoreID()

/** @public */
export const getDistanceUOM = (unit?: string) => (unit === 'mile' ? 'mi' : '')

// Encodes only the characters that would end the query or, on Android, start a label. The maps apps accept all others.
export const escapeMapQuery = (text: string) =>
  text.replace(/[%#&+?()]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
