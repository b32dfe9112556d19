const DAY = 86_400_000

/** The date-time `days` from `now` (negative: before it), in UTC. */
export const daysFrom = (now: Date, days: number) => new Date(now.getTime() + days * DAY).toISOString()
