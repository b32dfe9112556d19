const DAY = 86_400_000

/** The date-time `days` from `now` (negative: before it), in UTC. */
export const daysFrom = (now: Date, days: number) => new Date(now.getTime() + days * DAY).toISOString()

/** Works out long lists once a day only. */
export const daily = <T>(load: (now: Date) => T) => {
  let known: {day: number; value: T} | undefined
  return (now: Date) => {
    const day = Math.floor(now.getTime() / DAY)
    if (known?.day !== day) known = {day, value: load(now)}
    return known.value
  }
}
