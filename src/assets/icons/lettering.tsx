import type {ColorValue} from 'react-native'
import {Path} from 'react-native-svg'

/** The app's own capital letters as SVG paths: the width, then the path for a height of 10. */
// biome-ignore format: a table
const letters: Record<string, [number, string]> = {
  A: [7.6, 'M0 10 3.8 0l3.8 10M1.3 6.7h5'],
  B: [6, 'M0 0v10h3.2a2.7 2.7 0 0 0 0-5.3H0M0 0h2.8a2.3 2.3 0 0 1 0 4.7'],
  C: [7.6, 'M7.6 1.9a4.6 5 0 1 0 0 6.2'],
  D: [7.4, 'M0 0v10h2.6a4.8 5 0 0 0 0-10Z'],
  E: [5.2, 'M5.2 0H0v10h5.2M0 5h4.5'],
  F: [5.2, 'M5.2 0H0v10M0 5.2h4.5'],
  I: [0, 'M0 0v10'],
  K: [6.2, 'M0 0v10M5.8 0 0 6.2M2.3 3.8 6.2 10'],
  L: [5, 'M0 0v10h5'],
  M: [8.4, 'M0 10V0l4.2 6.2L8.4 0v10'],
  N: [7, 'M0 10V0l7 10V0'],
  O: [9.4, 'M4.7 0a4.7 5 0 1 0 0 10 4.7 5 0 1 0 0-10Z'],
  P: [6, 'M0 10V0h3.1a2.9 2.9 0 0 1 0 5.8H0'],
  Q: [9.4, 'M4.7 0a4.7 5 0 1 0 0 10 4.7 5 0 1 0 0-10ZM6.2 7.2l3 3'],
  R: [6.2, 'M0 10V0h3.1a2.8 2.8 0 0 1 0 5.6H0M3.2 5.6l3 4.4'],
  S: [6, 'M5.7 1.7C5.2.6 4.3 0 3 0 1.4 0 .3 1 .3 2.5 .3 5.8 6 4 6 7.4 6 9 4.7 10 3 10 1.5 10 .5 9.3 0 8.1'],
  T: [7, 'M0 0h7M3.5 0v10'],
  U: [7, 'M0 0v6.5a3.5 3.5 0 0 0 7 0V0'],
  V: [7.6, 'M0 0l3.8 10L7.6 0'],
  W: [11, 'M0 0l2.8 10L5.5 1.5 8.2 10 11 0'],
  X: [6.4, 'M0 0l6.4 10M6.4 0 0 10'],
  Y: [7, 'M0 0l3.5 5L7 0M3.5 5v5'],
  '-': [3.5, 'M0 5.3h3.5'],
  ' ': [1.5, ''],
}

const gap = 3.1

/** Width of a text whose capitals are `size` high. */
export const textWidth = (text: string, size: number) =>
  ([...text].reduce((sum, letter) => sum + letters[letter][0] + gap, -gap) * size) / 10

type Props = {
  text: string
  /** Middle of the line of text. */
  x: number
  y: number
  /** Height of a capital. */
  size: number
  color: ColorValue
  weight?: number
}

/** Text as SVG paths, so that it looks the same on every device, whatever its fonts. */
export function Lettering({text, x, y, size, color, weight = 1.7}: Props) {
  const scale = size / 10
  let left = x - textWidth(text, size) / 2
  return [...text].map((letter, position) => {
    const start = left
    left += (letters[letter][0] + gap) * scale
    return letter === ' ' ? null : (
      <Path
        key={position}
        d={letters[letter][1]}
        transform={`translate(${start} ${y - size / 2}) scale(${scale})`}
        stroke={color}
        strokeWidth={weight}
      />
    )
  })
}
