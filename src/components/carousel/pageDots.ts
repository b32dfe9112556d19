/*
 * Holds the looks of the page dots for both brands and decides which look a dot gets. `getDot`
 * returns a key of `dotsKX` and `dotsZV`, so a new kind of dot needs an entry in both tables.
 */
import type {ViewStyle} from 'react-native'
import {Core, readColor} from '../tokens/colors'
import {WD} from '../tokens/scaling'

export const largeIndicatorSize = 9
export const smallIndicatorSize = 6
/** The space on each side of a dot. */
export const margin = 8

type Dot = 'active' | 'inactive' | 'firstShrinking' | 'secondShrinking' | 'outOfView'

/**
 * Without a border its width is 0 and its colour falls back to the fill, so that `readColor` still
 * gets a colour.
 */
const dot = (
  size: number,
  fill: string,
  border?: {width: number; color: string},
  opacity = 1,
): ViewStyle => ({
  width: WD(size),
  height: WD(size),
  borderRadius: WD(size),
  marginHorizontal: WD(margin),
  backgroundColor: readColor(fill),
  borderWidth: border ? WD(border.width) : 0,
  borderColor: readColor(border?.color ?? fill),
  opacity,
})

const active = dot(largeIndicatorSize + 2, Core.Primary.p60)

/**
 * Has neither size nor margin, so a hidden dot takes no room in the row.
 */
const outOfView: ViewStyle = {
  ...dot(0, Core.white, undefined, 0),
  marginHorizontal: 0,
}

const edgeKX = {width: 1.17, color: Core.Support.dotColor}

export const dotsKX: Record<Dot, ViewStyle> = {
  active,
  inactive: dot(largeIndicatorSize, Core.white, edgeKX),
  firstShrinking: dot(largeIndicatorSize, Core.white, edgeKX),
  secondShrinking: dot(smallIndicatorSize, Core.white, edgeKX),
  outOfView,
}

const edgeZV = {width: 1.5, color: Core.Neutral.n40}

export const dotsZV: Record<Dot, ViewStyle> = {
  active,
  inactive: dot(largeIndicatorSize, Core.Neutral.n10, {...edgeZV, color: Core.Support.dotColor}, 0.7),
  firstShrinking: dot(largeIndicatorSize, Core.Neutral.n40, edgeZV, 0.5),
  secondShrinking: dot(smallIndicatorSize, Core.Neutral.n40, edgeZV, 0.3),
  outOfView,
}

/** The dots near the current page have full size; the others shrink with their distance from them. */
export const getDot = (page: number, current: number, total: number, fullSizeDots: number): Dot => {
  // The full-size dots start at the current page but stop at the end of the row. With 5 pages, 2
  // full-size dots and page 4 current, they are 3 and 4.
  const first = Math.max(0, Math.min(current, total - fullSizeDots))
  const last = first + fullSizeDots - 1
  if (page === current) return 'active'
  // In that example page 3 has distance 0, page 2 has 1, page 1 has 2 and page 0 has 3, which is
  // past the list and therefore out of view.
  const distance = Math.max(first - page, page - last, 0)
  return (['inactive', 'firstShrinking', 'secondShrinking'] as const)[distance] ?? 'outOfView'
}
