import {letterOf, UNITS, type Weight} from './letters'

export type Lettering = {
  weight?: Weight
  italic?: boolean
  /** The extra space between letters, as a share of the font size. */
  spacing?: number
  align?: 'start' | 'middle' | 'end'
  /** The colour of an outline behind the letters. */
  outline?: string
}

/** The width of the text with the font size 1. */
export const widthOf = (text: string, {weight = 700, spacing = 0}: Lettering = {}) =>
  [...text].reduce((sum, sign) => sum + letterOf(sign, weight).width / UNITS + spacing, -spacing)

/** One line of text with its baseline at `y`. The letters are paths, so that no installed font is needed. */
export const write = (
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  lettering: Lettering = {},
) => {
  const {weight = 700, italic, spacing = 0, align = 'middle', outline} = lettering
  let pen = 0
  let path = ''
  for (const sign of text) {
    const letter = letterOf(sign, weight)
    if (letter.outline) path += `M${Math.round(pen)} 0${letter.outline}`
    pen += letter.width + spacing * UNITS
  }
  if (!path) return ''
  const left = x - widthOf(text, lettering) * size * {start: 0, middle: 0.5, end: 1}[align]
  const transform = `translate(${left.toFixed(1)} ${y.toFixed(1)}) scale(${(size / UNITS).toFixed(5)})${italic ? ' skewX(-11)' : ''}`
  const element = (paint: string) => `<path transform="${transform}" ${paint} d="${path}"/>`
  const behind = outline
    ? element(`stroke="${outline}" stroke-width="160" stroke-linejoin="round" stroke-linecap="round"`)
    : ''
  return behind + element(`fill="${color}"`)
}

/** Splits the text into `count` lines that are as even as possible. */
const split = (words: string[], count: number, lettering: Lettering): string[] => {
  if (count === 1 || words.length === 1) return [words.join(' ')]
  let best: string[] = [words.join(' ')]
  let shortest = Infinity
  for (let first = 1; first <= words.length - 1; first += 1) {
    const lines = [words.slice(0, first).join(' '), ...split(words.slice(first), count - 1, lettering)]
    const longest = Math.max(...lines.map(text => widthOf(text, lettering)))
    if (longest < shortest) {
      shortest = longest
      best = lines
    }
  }
  return best
}

const LINE = 1.12

/** The largest font size with which the text fits, and its lines. */
const fitting = (
  text: string,
  width: number,
  height: number,
  largest: number,
  mostLines: number,
  lettering: Lettering = {},
) => {
  const words = text.split(' ')
  let best = {size: 0, lines: [text]}
  for (let count = 1; count <= Math.min(mostLines, words.length); count += 1) {
    const lines = split(words, count, lettering)
    const longest = Math.max(...lines.map(line => widthOf(line, lettering)))
    const size = Math.min(largest, width / longest, height / (lines.length * LINE))
    if (size > best.size + 0.5) best = {size, lines}
  }
  return best
}

/** Text inside a box, centred by default, and as large as fits. */
export const writeIn = (
  text: string,
  [x, y, width, height]: [x: number, y: number, width: number, height: number],
  largest: number,
  color: string,
  {lines: mostLines = 1, top, ...lettering}: Lettering & {lines?: number; top?: boolean} = {},
) => {
  const {size, lines} = fitting(text, width, height, largest, mostLines, lettering)
  const tall = lines.length * LINE * size
  const first = y + (top ? 0 : (height - tall) / 2) + size * 0.9
  const left = lettering.align === 'start' ? x : lettering.align === 'end' ? x + width : x + width / 2
  return lines
    .map((line, index) => write(line, left, first + index * LINE * size, size, color, lettering))
    .join('')
}
