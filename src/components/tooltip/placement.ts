/**
 * Computes where a bubble and its arrow go from plain numbers, without touching the screen, so it
 * can be tested by itself. The horizontal place is settled first, then the side above or below the
 * anchor, and last the arrow, which makes up for a bubble that couldn't be centred. The anchor and
 * the window must use the same coordinates, while the arrow's offset is relative to the bubble.
 */
export type Rectangle = {x: number; y: number; width: number; height: number}
export type Size = {width: number; height: number}
export type TooltipPosition = 'top' | 'bottom'

export const arrowHeight = 8
/**
 * Half the arrow's width. Limits are worked out for the arrow's middle and this is subtracted at
 * the end to get its left edge.
 */
const arrowHalf = 8
/**
 * Room kept free at the bubble's corners, so that the arrow doesn't start on them.
 */
const corner = 4
/** The bubble keeps this distance from the screen's sides. */
export const screenMargin = 8

/**
 * If the limits cross, `least` wins, because it is applied last.
 */
const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))

/**
 * `marginStart` is the smallest left position of the bubble, and `arrowMargin` the smallest
 * distance from the arrow's middle to the bubble's sides.
 */
type Wish = {position: TooltipPosition; marginStart: number; arrowMargin: number}

/** The position at which the arrow touches the anchor and the whole bubble is on the screen. */
export const placeBubble = (anchor: Rectangle, bubble: Size, window: Size, wish: Wish) => {
  const center = anchor.x + anchor.width / 2
  // Centred on the anchor if possible. The upper limit is never below the lower one: a bubble too
  // wide for the window starts at the left limit and runs over on the right.
  const left = within(
    center - bubble.width / 2,
    Math.max(screenMargin, wish.marginStart),
    Math.max(screenMargin, wish.marginStart, window.width - screenMargin - bubble.width),
  )
  const above = anchor.y - arrowHeight - bubble.height
  const below = anchor.y + anchor.height + arrowHeight
  const fitsAbove = above >= 0
  const fitsBelow = below + bubble.height <= window.height
  // The bubble changes sides only if the wished side lacks room and the other has it. If neither
  // has room, it stays on the wished side.
  const isAbove = wish.position === 'top' ? fitsAbove || !fitsBelow : !fitsBelow && fitsAbove
  // At least 4 + 8 = 12; an `arrowMargin` of 30 raises it to 30. In a bubble narrower than twice
  // this value, the arrow keeps its distance from the left side.
  const arrowEdge = Math.max(corner + arrowHalf, wish.arrowMargin)
  return {
    left,
    top: isAbove ? above : below,
    isAbove,
    arrowLeft: within(center - left, arrowEdge, Math.max(arrowEdge, bubble.width - arrowEdge)) - arrowHalf,
  }
}
