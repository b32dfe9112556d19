import {getTimeInZone} from '@/platform/clock'
import type {StoreRecord} from '@/types/store'

const getStoreTime = ({geodata}: StoreRecord, now: Date) => {
  try {
    return getTimeInZone(geodata?.timezone || geodata?.timeZone, now)
  } catch {
    // Thrown for a time zone that the phone doesn't know.
    return getTimeInZone(undefined, now)
  }
}

/** The day on which an order can be picked up, and the time left until the store's cut-off hour for that day. */
export const getPickupCountdown = (store: StoreRecord, cutOffHour: number, now: Date) => {
  const {hour, minute} = getStoreTime(store, now)
  const isToday = hour < cutOffHour
  const minutes = (cutOffHour + (isToday ? 0 : 24) - hour) * 60 - minute
  return {day: isToday ? 'Today' : 'Tomorrow', timeLeft: `${Math.floor(minutes / 60)}h ${minutes % 60}m`}
}
