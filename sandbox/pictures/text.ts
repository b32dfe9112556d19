const FONTS = {
  sans: "Arial, Helvetica, 'Liberation Sans', sans-serif",
  serif: "Georgia, 'Times New Roman', 'Liberation Serif', serif",
}

export type Lettering = {
  font?: keyof typeof FONTS
  weight?: 400 | 700
  italic?: boolean
  /** Blank between letters, as a share of their size. */
  spacing?: number
  align?: 'start' | 'middle' | 'end'
  /** Behind the letters. */
  outline?: string
}

// Thousandths of the letter size, for bold letters from " " to "~"; the plain ones are a little narrower.
const widths =
  '278 333 474 556 556 889 722 238 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556 556 556 333 333 584 584 584 611 975 722 722 722 722 667 611 778 722 278 556 722 611 833 722 778 667 778 722 667 611 722 667 944 667 667 611 333 278 333 584 556 333 556 611 556 611 556 333 611 611 278 278 556 278 889 611 611 611 611 389 556 333 611 556 778 556 556 500 389 280 389 584'
    .split(' ')
    .map(Number)

/** As wide as letters of size 1 run. */
export const widthOf = (text: string, {font, spacing = 0}: Lettering = {}) => {
  const letters = [...text].reduce((sum, sign) => sum + (widths[sign.charCodeAt(0) - 32] ?? 600), 0) / 1000
  return letters * (font === 'serif' ? 1.06 : 1) + spacing * text.length
}

const escapes: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'}
export const escapeText = (text: string) => text.replace(/[&<>"]/g, sign => escapes[sign])

/** One line, its letters standing on `y`. */
export const write = (
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  lettering: Lettering = {},
) => {
  const {font = 'sans', weight = 700, italic, spacing, align = 'middle', outline} = lettering
  const attributes = [
    `x="${Math.round(x * 10) / 10}" y="${Math.round(y * 10) / 10}"`,
    `font-family="${FONTS[font]}" font-size="${Math.round(size * 10) / 10}" font-weight="${weight}"`,
    `fill="${color}"`,
    align !== 'start' && `text-anchor="${align}"`,
    italic && 'font-style="italic"',
    spacing && `letter-spacing="${Math.round(spacing * size * 10) / 10}"`,
  ]
  const element = (more: string) =>
    `<text ${attributes.filter(Boolean).join(' ')}${more}>${escapeText(text)}</text>`
  const behind = outline
    ? element(` stroke="${outline}" stroke-width="${Math.round(size * 0.16)}" stroke-linejoin="round"`)
    : ''
  return behind + element('')
}

/** The text in `count` lines, as even as its words allow. */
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

/** The largest letters with which the text fits. */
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

/** Text in the middle of a box (or at its left edge), as large as fits. */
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
