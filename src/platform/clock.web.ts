import {afterStart, whenIdle} from './idle'
import {createFormat, getTimeIn, type ZonedTime} from './zonedTime'

// A browser's first format takes far longer than the others. Without this, the first product page would wait for it.
afterStart.then(() => whenIdle()).then(() => createFormat())

/** A browser's `Date` follows the device's zone, so the home screen doesn't wait for a format. */
const getDeviceTime = (at: Date): ZonedTime => {
  const local = new Date(at.getTime() - at.getTimezoneOffset() * 60_000)
  return {
    year: local.getUTCFullYear(),
    month: local.getUTCMonth() + 1,
    day: local.getUTCDate(),
    hour: local.getUTCHours(),
    minute: local.getUTCMinutes(),
    second: local.getUTCSeconds(),
  }
}

/** The date and time in a time zone, by default the device's. Throws if the zone is unknown. */
export const getTimeInZone = (timeZone?: string, at: Date = new Date()): ZonedTime =>
  timeZone ? getTimeIn(timeZone, at) : getDeviceTime(at)
