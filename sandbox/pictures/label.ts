/*
 * Draws the labels, brand plates and tags of products. `wrapped` adds a background to `label`,
 * which arranges the plate, the motif, the name and the size; `plate` and `hangTag` both write the
 * brand through `wordmark`. Measures are mostly shares of the given area, so a drawing adapts to
 * its pack. The brand's entry sets the shape, lettering and main colours, while the product's tint
 * colours the motif and the background.
 */
import {type Brand, brands} from '../data/brands'
import {darker, inkOn, isLight, lighter, mix, tints} from './colors'
import {motif} from './motifs'
import {box, cut, line, oval, place, roundedBox, shape} from './svg'
import {type Lettering, writeIn} from './text'

export type Goods = {
  brand: string
  name: string
  size: string
  motif: string
  /** A name of `tints`. */
  tint: string
}

export type Area = [x: number, y: number, width: number, height: number]

/**
 * Throws for an unknown brand, so a mistake in the data shows here and not as undefined colours
 * further on.
 */
export const lookOf = ({brand}: Goods): Brand => {
  const look = brands[brand]
  if (!look) throw new Error(`There is no brand ${brand}`)
  return look
}

/** The pack's background colour. Packs with a "clean" label are almost white. */
export const ground = (goods: Goods) => {
  // For 'red' a clean label gives '#f8dbd9', which is 82 percent of the way to white.
  const tint = tints[goods.tint]
  return lookOf(goods).label === 'clean' ? lighter(tint, 0.82) : tint
}

const letterings: Record<Brand['lettering'], Lettering> = {
  plain: {},
  light: {weight: 400, spacing: 0.02},
  slanted: {italic: true},
  capitals: {spacing: 0.04},
}

/**
 * The capitals are made before `writeIn` gets the text, because they take other widths than small
 * letters.
 */
export const wordmark = (goods: Goods, area: Area, color: string, largest = 90) => {
  const {lettering} = lookOf(goods)
  const text = lettering === 'capitals' ? goods.brand.toUpperCase() : goods.brand
  return writeIn(text, area, largest, color, letterings[lettering])
}

/** The brand's logo: its name on a coloured shape. */
export const plate = (goods: Goods, [x, y, width, height]: Area) => {
  const {main, accent, label} = lookOf(goods)
  // A height of 92 gives an edge of 4.6; below a height of 40 it stays at 2, so that it remains
  // visible.
  const edge = Math.max(2, height * 0.05)
  // The margins are equal on opposite sides: 9 percent left and right, 16 percent above and below.
  const inside: Area = [x + width * 0.09, y + height * 0.16, width * 0.82, height * 0.68]
  const ink = inkOn(main)
  switch (label) {
    // The stripe ends 0.4 edges above the bottom, which leaves a thin rim of the main colour under
    // it.
    case 'band':
      return (
        box(x, y, width, height, height * 0.12, main, 'soft') +
        box(x, y + height - edge * 1.6, width, edge * 1.2, 0, accent) +
        wordmark(goods, inside, ink)
      )
    // The smaller oval covers the larger one except for a rim in the accent colour. The text area
    // is narrower than `inside` because the shape curves in at its ends.
    case 'oval':
      return (
        oval(x + width / 2, y + height / 2, width / 2, height / 2, accent) +
        oval(x + width / 2, y + height / 2, width / 2 - edge, height / 2 - edge, main, 'soft') +
        wordmark(goods, [x + width * 0.12, y + height * 0.2, width * 0.76, height * 0.6], ink)
      )
    case 'ribbon': {
      // The top left and bottom right corners move inwards by this much, 28 for a height of 100,
      // which makes a parallelogram.
      const slant = height * 0.28
      const ribbon = (margin: number, color: string) =>
        shape(
          `M${x + slant + margin} ${y + margin}H${x + width - margin}L${x + width - slant - margin} ${y + height - margin}H${x + margin}z`,
          color,
          'soft',
        )
      return ribbon(0, accent) + ribbon(edge, main) + wordmark(goods, inside, ink)
    }
    // The control point lies above the area, but the curve goes just halfway there: between 0.42
    // and -0.3 of the height it peaks at 0.06, still inside.
    case 'arch':
      return (
        shape(
          `M${x} ${y + height}V${y + height * 0.42}Q${x + width / 2} ${y - height * 0.3} ${x + width} ${y + height * 0.42}V${y + height}z`,
          accent,
        ) +
        shape(
          `M${x + edge} ${y + height - edge}V${y + height * 0.46}Q${x + width / 2} ${y - height * 0.2} ${x + width - edge} ${y + height * 0.46}V${y + height - edge}z`,
          main,
          'soft',
        ) +
        wordmark(goods, [x + width * 0.08, y + height * 0.3, width * 0.84, height * 0.58], ink)
      )
    // Has no shape behind it, so the name takes the main colour instead of `ink`. A white accent
    // would vanish on the pale background and is replaced by a lighter main colour.
    case 'clean':
      return (
        wordmark(goods, [x, y, width, height * 0.86], main) +
        line(
          `M${x + width * 0.3} ${y + height * 0.97}H${x + width * 0.7}`,
          accent === '#ffffff' ? lighter(main, 0.5) : accent,
          edge,
        )
      )
  }
}

const sizeLine = ({size}: Goods, area: Area, ink: string) =>
  size ? writeIn(size, area, area[3] * 0.9, ink, {weight: 400}) : ''

/** Brand, drawing, name and size, stacked or side by side, without a background. */
export const label = (goods: Goods, [x, y, width, height]: Area, paper = ground(goods)) => {
  // A clean label takes its ink from the brand; the others choose it by the brightness of `paper`.
  const ink = lookOf(goods).label === 'clean' ? darker(lookOf(goods).main, 0.3) : inkOn(paper)
  // The radius of 0.56 makes the halo 1.12 times as wide as `size`, so it shows around the motif.
  const halo = (left: number, top: number, size: number) =>
    oval(left, top, size * 0.56, size * 0.56, isLight(paper) ? '#ffffff' : lighter(paper, 0.8))
  // Wide areas get the drawing beside the text. An area of 300 by 200 has a ratio of 1.5 and
  // qualifies; its drawing measures 108 and the text column 170.4.
  if (width > height * 1.35) {
    const drawing = Math.min(height * 0.8, width * 0.36)
    const left = width - drawing * 1.2
    return (
      plate(goods, [x + width * 0.02, y + height * 0.04, left * 0.96, height * 0.44]) +
      writeIn(
        goods.name,
        [x + width * 0.03, y + height * 0.52, left * 0.92, height * 0.34],
        height * 0.26,
        ink,
        {lines: 2},
      ) +
      sizeLine(goods, [x + width * 0.03, y + height * 0.88, left * 0.92, height * 0.1], ink) +
      halo(x + width - drawing * 0.6, y + height / 2, drawing) +
      motif(goods.motif, x + width - drawing * 0.6, y + height / 2, drawing * 0.88, goods.tint)
    )
  }
  // The smaller limit wins: 200 by 300 allows 132 by width but 114 by height.
  const drawing = Math.min(width * 0.66, height * 0.38)
  // The limit by width keeps the plate flat on slim packs: 100 by 400 gives a height of 42, not
  // 100.
  return (
    plate(goods, [x, y, width, Math.min(height * 0.25, width * 0.42)]) +
    halo(x + width / 2, y + height * 0.46, drawing) +
    motif(goods.motif, x + width / 2, y + height * 0.46, drawing * 0.9, goods.tint) +
    writeIn(
      goods.name,
      [x + width * 0.01, y + height * 0.665, width * 0.98, height * 0.25],
      width * 0.18,
      ink,
      {lines: 3},
    ) +
    sizeLine(goods, [x + width * 0.1, y + height * 0.918, width * 0.8, height * 0.075], ink)
  )
}

/** A label around a pack, with its background. */
export const wrapped = (goods: Goods, [x, y, width, height]: Area, corner = 0) =>
  box(x, y, width, height, corner, ground(goods)) +
  label(goods, [x + width * 0.06, y + height * 0.04, width * 0.88, height * 0.92])

/** The small tag on products without a pack. */
export const hangTag = (goods: Goods, x: number, y: number, width: number) => {
  const height = width * 0.62
  const {main} = lookOf(goods)
  // The outline starts at the origin so that `place` can move and tilt the whole tag. It serves
  // twice, as the white tag and as the border for the coloured band, whose upper corners therefore
  // stay round.
  const outline = roundedBox(0, 0, width, height, width * 0.07)
  return place(
    shape(outline, '#ffffff', 'soft') +
      cut(outline, box(0, 0, width, height * 0.42, 0, main, 'soft')) +
      wordmark(goods, [width * 0.08, height * 0.07, width * 0.84, height * 0.3], inkOn(main), 40) +
      writeIn(
        goods.name,
        [width * 0.07, height * 0.46, width * 0.86, height * 0.48],
        width * 0.15,
        mix(main, '#1b1918', 0.75),
        {lines: 2},
      ),
    x,
    y,
    1,
    -4,
  )
}
