import {createFormat, getTimeIn, readTime, type ZonedTime} from './zonedTime'

let deviceFormat: {format: Intl.DateTimeFormat; madeAt: number} | undefined

/** The device's time zone may change, so its format is renewed every minute. */
const getDeviceFormat = () => {
  const now = Date.now()
  if (!deviceFormat || Math.abs(now - deviceFormat.madeAt) >= 60_000) {
    deviceFormat = {format: createFormat(), madeAt: now}
  }
  return deviceFormat.format
}

/** The date and time in a time zone, by default the device's. Throws if the zone is unknown. */
export const getTimeInZone = (timeZone?: string, at: Date = new Date()): ZonedTime =>
  timeZone ? getTimeIn(timeZone, at) : readTime(getDeviceFormat(), at)
