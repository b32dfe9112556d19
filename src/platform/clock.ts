export type TimeOfDay = {hour: number; minute: number}

/** The hour (0 to 23) and minute that it is in a named zone, or on the device without one. Throws for an unknown zone. */
export const getTimeInZone = (timeZone?: string, at: Date = new Date()): TimeOfDay => {
  const parts = new Intl.DateTimeFormat('en-US', {
    hour: 'numeric',
    minute: 'numeric',
    hourCycle: 'h23',
    timeZone: timeZone || undefined,
  }).formatToParts(at)
  const read = (type: 'hour' | 'minute') => Number(parts.find(part => part.type === type)?.value)
  return {hour: read('hour') % 24, minute: read('minute')}
}
