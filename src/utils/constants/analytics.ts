/** Stands in an analytics parameter whose value is missing. */
export const NAN = 'NaN'

export const SNAP_ANALYTICS = 'SNAP'
export const WEEKLY_DEALS_ANALYTICS = 'weeklydeals'
