const parts = ['year', 'month', 'day', 'hour', 'minute', 'second'] as const

/** `month` is 1 to 12, `hour` 0 to 23. */
export type ZonedTime = Record<(typeof parts)[number], number>

const numeric = Object.fromEntries(parts.map(part => [part, 'numeric']))

/** Without a time zone, the format keeps the one that the device has now. */
export const createFormat = (timeZone?: string) =>
  new Intl.DateTimeFormat('en-US', {...numeric, hourCycle: 'h23', timeZone})

export const readTime = (format: Intl.DateTimeFormat, at: Date): ZonedTime => {
  const found = format.formatToParts(at)
  const read = (part: string) => Number(found.find(({type}) => type === part)?.value)
  const time = Object.fromEntries(parts.map(part => [part, read(part)])) as ZonedTime
  return {...time, hour: time.hour % 24}
}

// Cached, because creating a format takes far longer than using it.
const formats = new Map<string, Intl.DateTimeFormat>()

/** Throws if the time zone is unknown. */
export const getTimeIn = (timeZone: string, at: Date): ZonedTime => {
  const format = formats.get(timeZone) ?? createFormat(timeZone)
  formats.set(timeZone, format)
  return readTime(format, at)
}
