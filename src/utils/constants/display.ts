/**
 * Holds unrelated display values; the toast duration is in milliseconds, so 5000 means five
 * seconds.
 */
export const fontPercentage = 0.1
export const OccasionDriverTemplateFull = 'full'

export const toastMessageDurationMs = 5000
