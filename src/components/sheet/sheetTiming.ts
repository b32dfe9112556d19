/** In milliseconds. */
export const sheetTiming = {
  opening: 260,
  closing: 180,
  /**
   * A hasty shopper's second tap comes within this time: the backdrop of a sheet that has just opened ignores it, and
   * the window of one that has gone takes it.
   */
  secondTap: 320,
  /** After a modal that was unmounted while it showed: nobody hears of its dismissal. */
  handOver: 100,
  /** The longest wait for the system to tell that a modal is dismissed. */
  dismissal: 1000,
}
