/** In milliseconds. */
export const sheetTiming = {
  opening: 260,
  closing: 180,
  /**
   * The second tap of a double tap comes within this time. The backdrop of a sheet that has just opened ignores it, and
   * the empty window of a closed sheet stays that long to catch it.
   */
  secondTap: 320,
  /** The wait after a modal that was unmounted while open, because then `onDismiss` isn't called. */
  handOver: 100,
  /** The longest wait for `onDismiss`. */
  dismissal: 1000,
}
