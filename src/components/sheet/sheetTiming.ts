/** In milliseconds. */
export const sheetTiming = {
  opening: 260,
  closing: 180,
  /** Between two sheets: iOS refuses to present a modal while it dismisses another. */
  handOver: 60,
}
