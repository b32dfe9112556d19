/** The colour names in the data. */
export const tints: Record<string, string> = {
  red: '#d8352a',
  rose: '#d94f70',
  pink: '#f08db0',
  peach: '#f5a37c',
  rust: '#b5501f',
  orange: '#f07c14',
  amber: '#f2a01e',
  honey: '#e5a020',
  yellow: '#f6c91f',
  cream: '#f3e2bd',
  tan: '#c99a63',
  syrup: '#8a4a16',
  brown: '#7a4a2a',
  coffee: '#4d2f20',
  cocoa: '#5d3626',
  cola: '#451d14',
  apple: '#dca63a',
  lime: '#8cc63e',
  green: '#3a9a4e',
  olive: '#7d8b35',
  mint: '#7cccae',
  teal: '#1a9a94',
  sky: '#6fbce8',
  blue: '#2f73c9',
  navy: '#25407c',
  violet: '#8064c0',
  plum: '#7a3277',
  grey: '#9aa3ab',
  charcoal: '#3b4149',
  white: '#f4f6f8',
}

/**
 * Gives the red, green and blue parts as numbers from 0 to 255, so '#f07c14' becomes [240, 124,
 * 20]. It needs all six digits: with '#fff' the last slice is empty and the part is NaN.
 */
const channels = (color: string) => [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16))

/** Mixes two colours. `share` is that of the second one, from 0 to 1. */
export const mix = (color: string, other: string, share: number) => {
  // A share of 0 keeps `color` and 1 gives `other`. From 240 to 255 with share 0.5 the result is
  // 247.5, rounded to 248.
  const [from, to] = [channels(color), channels(other)]
  const mixed = from.map((value, index) => Math.round(value + (to[index] - value) * share))
  // Without the padding a value of 5 would add one digit, and `channels` would misread the result.
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`
}

export const lighter = (color: string, share: number) => mix(color, '#ffffff', share)
export const darker = (color: string, share: number) => mix(color, '#000000', share)

/**
 * The weights sum to 1, so the brightness stays within 0 and 255; '#f6c91f' comes to about 195 and
 * counts as light.
 */
export const isLight = (color: string) => {
  const [red, green, blue] = channels(color)
  return red * 0.299 + green * 0.587 + blue * 0.114 > 152
}

/** A readable text colour for this background. */
export const inkOn = (ground: string) => (isLight(ground) ? '#2b2523' : '#ffffff')
