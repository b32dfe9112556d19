import {HD} from '@/components/tokens/scaling'

// A position is the distance of the sheet's top edge from the top of its frame.

export const FULLY_OPEN = HD(52)

export const getRestingPosition = (windowHeight: number, portion: number) =>
  windowHeight - windowHeight / portion

/** Limits a position to the range of a drag. */
export const clampPosition = (position: number, lowest: number) => {
  'worklet'
  return Math.min(Math.max(position, FULLY_OPEN), lowest)
}

/** A sheet released in the top third of the window opens fully; anywhere else it stays. */
export const getReleasePosition = (position: number, windowHeight: number) => {
  'worklet'
  return position < windowHeight / 3 ? FULLY_OPEN : position
}
