export type TimeOfDay = {hour: number; minute: number}

// Cached, because creating a format takes far longer than using it.
const zoneFormats = new Map<string, Intl.DateTimeFormat>()

const createFormat = (timeZone?: string) =>
  new Intl.DateTimeFormat('en-US', {hour: 'numeric', minute: 'numeric', hourCycle: 'h23', timeZone})

/** The device's own zone may change, so its format isn't kept. */
const formatOf = (timeZone?: string) => {
  if (!timeZone) return createFormat()
  const format = zoneFormats.get(timeZone) ?? createFormat(timeZone)
  zoneFormats.set(timeZone, format)
  return format
}

/** The hour (0 to 23) and minute in a time zone, by default the device's. Throws if the zone is unknown. */
export const getTimeInZone = (timeZone?: string, at: Date = new Date()): TimeOfDay => {
  const parts = formatOf(timeZone).formatToParts(at)
  const read = (type: 'hour' | 'minute') => Number(parts.find(part => part.type === type)?.value)
  return {hour: read('hour') % 24, minute: read('minute')}
}
