/** In milliseconds. */
export const sheetTiming = {
  opening: 260,
  closing: 180,
  /** The window of a sheet that has gone takes the second tap of a hasty shopper. */
  lingering: 320,
  /** After a modal that was unmounted while it showed: nobody hears of its dismissal. */
  handOver: 100,
  /** The longest wait for the system to tell that a modal is dismissed. */
  dismissal: 1000,
}
