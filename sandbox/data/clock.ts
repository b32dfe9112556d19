const DAY = 86_400_000

/** The date-time `days` from `now` (negative: before it), in UTC. */
export const daysFrom = (now: Date, days: number) => new Date(now.getTime() + days * DAY).toISOString()

const dayNames = new Intl.DateTimeFormat('en-US', {dateStyle: 'long'})

/** The day `days` from `now` as people write it: "June 3, 2026". */
export const longDate = (now: Date, days = 0) => dayNames.format(now.getTime() + days * DAY)

const shortDayNames = new Intl.DateTimeFormat('en-US', {weekday: 'short', month: 'short', day: 'numeric'})

/** The same in a short form: "Wed, Jun 3". */
export const shortDate = (now: Date, days = 0) => shortDayNames.format(now.getTime() + days * DAY)

/** Caches a list for a day, because long ones take time to create. */
export const daily = <T>(load: (now: Date) => T) => {
  let known: {day: number; value: T} | undefined
  return (now: Date) => {
    const day = Math.floor(now.getTime() / DAY)
    if (known?.day !== day) known = {day, value: load(now)}
    return known.value
  }
}
