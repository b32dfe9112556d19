import {afterStart, whenIdle} from './idle'
import {isBrowser} from './system'

const parts = ['year', 'month', 'day', 'hour', 'minute', 'second'] as const

/** `month` is 1 to 12, `hour` 0 to 23. */
export type ZonedTime = Record<(typeof parts)[number], number>

const numeric = Object.fromEntries(parts.map(part => [part, 'numeric']))

// Cached, because creating a format takes far longer than using it.
const formats = new Map<string, {format: Intl.DateTimeFormat; madeAt: number}>()

/** The device's own zone may change, so its format is renewed every minute. */
const formatOf = (timeZone = '') => {
  const now = Date.now()
  const kept = formats.get(timeZone)
  if (kept && (timeZone || Math.abs(now - kept.madeAt) < 60_000)) return kept.format
  const format = new Intl.DateTimeFormat('en-US', {
    ...numeric,
    hourCycle: 'h23',
    timeZone: timeZone || undefined,
  })
  formats.set(timeZone, {format, madeAt: now})
  return format
}

// A browser's first format takes far longer than the others. Without this, the first product page would wait for it.
if (isBrowser) afterStart.then(() => whenIdle()).then(() => formatOf())

/** A browser's `Date` follows the device's zone, so the home screen doesn't wait for a format. */
const getBrowserTime = (at: Date): ZonedTime => {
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
export const getTimeInZone = (timeZone?: string, at: Date = new Date()): ZonedTime => {
  if (isBrowser && !timeZone) return getBrowserTime(at)
  const found = formatOf(timeZone).formatToParts(at)
  const read = (part: string) => Number(found.find(({type}) => type === part)?.value)
  const time = Object.fromEntries(parts.map(part => [part, read(part)])) as ZonedTime
  return {...time, hour: time.hour % 24}
}
