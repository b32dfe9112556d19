// SVG paths for a 24 x 24 `viewBox`, shared by several images. Most come from Lucide, see LUCIDE-LICENSE.txt.

export const heart =
  'M2 9.5a5.5 5.5 0 0 1 9.6-3.68.56.56 0 0 0 .8 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.5 5.31a2 2 0 0 1-3 .02L5 15c-1.5-1.5-3-3.2-3-5.5'
export const star =
  'M11.53 2.3a.53.53 0 0 1 .95 0l2.3 4.67a2.1 2.1 0 0 0 1.6 1.16l5.17.76a.53.53 0 0 1 .29.9l-3.74 3.64a2.1 2.1 0 0 0-.6 1.88l.87 5.14a.53.53 0 0 1-.77.56L13 18.58a2.1 2.1 0 0 0-1.98 0L6.4 21.01a.53.53 0 0 1-.77-.56l.88-5.14a2.1 2.1 0 0 0-.61-1.88L2.16 9.8a.53.53 0 0 1 .3-.91l5.16-.76a2.1 2.1 0 0 0 1.6-1.16z'
export const pin = 'M20 10c0 5-5.54 10.2-7.4 11.8a1 1 0 0 1-1.2 0C9.54 20.2 4 15 4 10a8 8 0 0 1 16 0'
/**
 * Two half circles, since an SVG arc whose ends coincide draws nothing. The centre (12, 10) is
 * also that of the pin's round head, so the two strings can be joined.
 */
export const pinEye = 'M9 10a3 3 0 1 0 6 0 3 3 0 1 0-6 0'
export const disc = 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0'
/**
 * Each corner is cut by 5.5, which leaves straight sides of 7 out of 18.
 */
export const octagon = 'M8.5 3h7L21 8.5v7L15.5 21h-7L3 15.5v-7Z'
export const triangle = 'M10.3 4.1 2.5 17.6a2 2 0 0 0 1.7 3h15.6a2 2 0 0 0 1.7-3L13.7 4.1a2 2 0 0 0-3.4 0Z'
/**
 * Spans x 7.5 to 16.5, small enough to sit inside disc.
 */
export const check = 'M7.5 12.3l3 3 6-6.3'
/**
 * Spans x 4.5 to 19.5, wider than check, and so stands well without a shape round it.
 */
export const tick = 'M4.5 12.5l5 5 10-11'
export const cross = 'M6 6l12 12M18 6 6 18'
/**
 * The line of length 0.01 is a dot as wide as the stroke. It shows only with round or square caps.
 */
export const bang = 'M12 7.5v5M12 16.2h.01'
export const letterI = 'M12 11.5v5M12 7.8h.01'
export const clockHands = 'M12 6.5V12l3.5 2'
export const dollar = 'M16 8h-6a2 2 0 1 0 0 4h4a2 2 0 1 1 0 4H8M12 18V6'
export const percent = 'M15 9l-6 6M9 9h.01M15 15h.01'
/**
 * Each short side has a notch of radius 3, reaching x 5 and x 19, which leaves the room between
 * them for a sign.
 */
export const ticket =
  'M2 9a3 3 0 0 1 0 6v2a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-2a3 3 0 0 1 0-6V7a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2Z'
export const bell =
  'M3.26 15.33A1 1 0 0 0 4 17h16a1 1 0 0 0 .74-1.67C19.41 13.96 18 12.5 18 8A6 6 0 0 0 6 8c0 4.5-1.41 5.96-2.74 7.33Z'
/**
 * Starts with a small m, which is absolute only at the beginning of a path. Joined after another
 * string, it would move relative to that string's end.
 */
export const cart =
  'm2.05 2.05 1.1-.03a1 1 0 0 1 1 .82l2.7 14.34a1 1 0 0 0 .98.82H18M4.56 5H21a1 1 0 0 1 .98 1.2l-1.03 6.23A2 2 0 0 1 18.96 14H6.25M16 20a2 2 0 1 0 4 0 2 2 0 1 0-4 0M6 20a2 2 0 1 0 4 0 2 2 0 1 0-4 0'
/**
 * The basket part of cart, closed with Z to be filled. Its curve has to equal the one in cart, or
 * fill and outline would no longer line up.
 */
export const cartBasket = 'M4.56 5H21a1 1 0 0 1 .98 1.2l-1.03 6.23A2 2 0 0 1 18.96 14H6.25Z'
export const house =
  'M3 10a2 2 0 0 1 .7-1.53l7-6a2 2 0 0 1 2.6 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z'
export const houseDoor = 'M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8'
export const bag =
  'M3.4 5.47a2 2 0 0 0-.4 1.2V20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6.67a2 2 0 0 0-.4-1.2l-2-2.67A2 2 0 0 0 17 2H7a2 2 0 0 0-1.6.8z'
export const bagHandle = 'M16 10a4 4 0 0 1-8 0M3.1 6.03h17.8'
export const box =
  'M21 8a2 2 0 0 0-1-1.73l-7-4a2 2 0 0 0-2 0l-7 4A2 2 0 0 0 3 8v8a2 2 0 0 0 1 1.73l7 4a2 2 0 0 0 2 0l7-4A2 2 0 0 0 21 16Z'
/**
 * The three edges meet in the middle of the box: 3.3 + 8.7 is 12.
 */
export const boxEdges = 'M3.3 7l8.7 5 8.7-5M12 22V12'
export const truck =
  'M14 18V6a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v11a1 1 0 0 0 1 1h2M15 18H9M19 18h2a1 1 0 0 0 1-1v-3.65a1 1 0 0 0-.22-.62L18.3 8.38a1 1 0 0 0-.78-.38H14M15 18a2 2 0 1 0 4 0 2 2 0 1 0-4 0M5 18a2 2 0 1 0 4 0 2 2 0 1 0-4 0'
/**
 * The outline of the truck's load as a closed shape of its own, so it can be filled apart from the
 * cab and wheels.
 */
export const truckLoad = 'M2 17V6a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v12H3a1 1 0 0 1-1-1'
export const awning =
  'M17.77 10.31a1.1 1.1 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.1 1.1 0 0 0-1.54 0 2.5 2.5 0 0 1-3.46 0 1.1 1.1 0 0 0-1.54 0 2.5 2.5 0 0 1-3.77-3.25l2.88-4.18A2 2 0 0 1 7 2h10a2 2 0 0 1 1.65.87l2.9 4.2a2.5 2.5 0 0 1-3.78 3.24'
export const shopWalls =
  'M15 21v-5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v5M4 10.95V19a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8.05'
export const cardOutline = 'M4 5h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2'
export const scanCorners =
  'M3 7V5a2 2 0 0 1 2-2h2M17 3h2a2 2 0 0 1 2 2v2M21 17v2a2 2 0 0 1-2 2h-2M7 21H5a2 2 0 0 1-2-2v-2'

// Checkboxes, for a 20 x 20 `viewBox`.
export const tickBox =
  'M5.25 1.75h9.5a3.5 3.5 0 0 1 3.5 3.5v9.5a3.5 3.5 0 0 1-3.5 3.5h-9.5a3.5 3.5 0 0 1-3.5-3.5v-9.5a3.5 3.5 0 0 1 3.5-3.5Z'
/**
 * Starts with a small m, so it belongs in its own path and not after tickBox. It runs from x 5.5
 * to 14.5, inside the box at 1.75 to 18.25.
 */
export const tickInBox = 'm5.5 10.3 3 3 6-6.4'
