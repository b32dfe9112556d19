/** Sent instead of a missing analytics parameter. */
export const NAN = 'NaN'

export const SNAP_ANALYTICS = 'SNAP'
export const WEEKLY_DEALS_ANALYTICS = 'weeklydeals'
