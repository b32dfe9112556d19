import {readFileSync} from 'node:fs'
import path from 'node:path'
import {type Font, type Glyph, parse} from 'opentype.js'

export type Weight = 400 | 700

/** The number of font units per em. */
export const UNITS = 1000

const files = {400: 'Figtree-Regular.ttf', 700: 'Figtree-Bold.ttf'}
const fonts: Partial<Record<Weight, Font>> = {}

const fontOf = (weight: Weight) => {
  const file = path.join(__dirname, '../../src/assets/fonts', files[weight])
  fonts[weight] ??= parse(new Uint8Array(readFileSync(file)).buffer)
  return fonts[weight]
}

/** Uses relative coordinates, so that a letter has the same path everywhere, which compresses well. */
const trace = (glyph: Glyph) => {
  let [x, y] = [0, 0]
  const stepTo = (toX: number, toY: number) => `${Math.round(toX) - x} ${y - Math.round(toY)}`
  return glyph.path.commands
    .map(command => {
      if (command.type === 'Z') return ''
      const bend = command.type === 'Q' ? `${stepTo(command.x1, command.y1)} ` : ''
      const step = command.type.toLowerCase() + bend + stepTo(command.x, command.y)
      ;[x, y] = [Math.round(command.x), Math.round(command.y)]
      return step === 'l0 0' ? '' : step.replaceAll(' -', '-')
    })
    .join('')
}

const letters = new Map<string, {outline: string; width: number}>()

/** The outline of a letter in the app's font. Its baseline starts at the origin. */
export const letterOf = (sign: string, weight: Weight) => {
  let letter = letters.get(weight + sign)
  if (!letter) {
    const glyph = fontOf(weight).charToGlyph(sign)
    letter = {outline: trace(glyph), width: glyph.advanceWidth ?? 0}
    letters.set(weight + sign, letter)
  }
  return letter
}
