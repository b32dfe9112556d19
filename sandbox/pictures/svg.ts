/*
 * Builds SVG as plain strings. The drawing functions return fragments, which callers join in
 * painting order, and `picture` makes a document of them. A shaded fragment contains only a
 * reference such as `url(#soft)`; `picture` searches the finished content for these references and
 * adds the matching gradients. A fragment with a shade therefore needs a document around it that
 * defines the gradient.
 */
import {createHash} from 'node:crypto'

/** Gradients for light and shade, drawn over a plain colour. See `definitions`. */
export type Shade = 'round' | 'soft' | 'ball' | 'crinkle' | 'under' | 'glass'

/**
 * Two decimals keep the documents short: 209.0667 becomes 209.07.
 */
const number = (value: number) => String(Math.round(value * 100) / 100)

/**
 * Draws the same element twice, first in its colour and then with the gradient. The gradients are
 * partly transparent and have no colour of the object in them, so they can't replace the first
 * one.
 */
const shaded = (element: (fill: string) => string, fill: string, shade?: Shade) =>
  element(fill) + (shade ? element(`url(#${shade})`) : '')

export const circle = (x: number, y: number, radius: number, fill: string, shade?: Shade) =>
  shaded(
    paint => `<circle cx="${number(x)}" cy="${number(y)}" r="${number(radius)}" fill="${paint}"/>`,
    fill,
    shade,
  )

/**
 * `width` and `height` are radii here, unlike in `box`: a width of 76 gives an oval 152 wide.
 */
export const oval = (x: number, y: number, width: number, height: number, fill: string, shade?: Shade) =>
  shaded(
    paint =>
      `<ellipse cx="${number(x)}" cy="${number(y)}" rx="${number(width)}" ry="${number(height)}" fill="${paint}"/>`,
    fill,
    shade,
  )

/**
 * x and y are the upper left corner, whereas `circle` and `oval` take their centre.
 */
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  corner: number,
  fill: string,
  shade?: Shade,
) =>
  shaded(
    paint =>
      `<rect x="${number(x)}" y="${number(y)}" width="${number(width)}" height="${number(height)}" rx="${number(corner)}" fill="${paint}"/>`,
    fill,
    shade,
  )

/**
 * The path goes in as it is, so callers round its numbers themselves if they want them short.
 */
export const shape = (path: string, fill: string, shade?: Shade) =>
  shaded(paint => `<path d="${path}" fill="${paint}"/>`, fill, shade)

/**
 * Without `fill="none"`, SVG would fill the area that the path encloses with black, even if the
 * path is open.
 */
export const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${number(width)}" stroke-linecap="round" stroke-linejoin="round"/>`

/** Moves `content` to x, y, scaled and rotated around its origin (in degrees). */
export const place = (content: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${number(x)} ${number(y)})${scale === 1 ? '' : ` scale(${Math.round(scale * 1000) / 1000})`}${turn ? ` rotate(${number(turn)})` : ''}">${content}</g>`

/**
 * The opacity applies to the group as a whole, so overlapping parts inside it don't show through
 * each other.
 */
export const faint = (opacity: number, content: string) => `<g opacity="${opacity}">${content}</g>`

/** Clips `content` to `outline`. */
export const cut = (outline: string, content: string) => {
  // The id depends on the outline alone. Equal outlines in one document share an id, which does no
  // harm because their clip paths are identical, and different outlines get different ids in
  // practice. The output also stays the same from run to run.
  const id = `c${createHash('md5').update(outline).digest('hex').slice(0, 8)}`
  return `<clipPath id="${id}"><path d="${outline}"/></clipPath><g clip-path="url(#${id})">${content}</g>`
}

/**
 * Returns only the path, for use with `cut` or `shape`. The corner may be at most half the shorter
 * side, or the straight pieces turn negative: a width of 100 with a corner of 10 leaves 80, with a
 * corner of 60 it leaves -20.
 */
export const roundedBox = (x: number, y: number, width: number, height: number, corner: number) =>
  `M${x + corner} ${y}h${width - 2 * corner}a${corner} ${corner} 0 0 1 ${corner} ${corner}v${height - 2 * corner}a${corner} ${corner} 0 0 1 ${-corner} ${corner}h${2 * corner - width}a${corner} ${corner} 0 0 1 ${-corner} ${-corner}v${2 * corner - height}a${corner} ${corner} 0 0 1 ${corner} ${-corner}z`

export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({length: count}, (_, index) => draw(index)).join('')

export const star = (x: number, y: number, radius: number, points = 5, depth = 0.45) => {
  const corner = (index: number) => {
    // Starts at the top and goes round in half steps, with the tips at even indexes and the
    // notches at odd ones. Four points make steps of 45 degrees; with a radius of 22 and a depth
    // of 0.3 the notches lie 6.6 from the centre.
    const angle = (Math.PI * index) / points - Math.PI / 2
    const reach = index % 2 === 0 ? radius : radius * depth
    return `${number(x + Math.cos(angle) * reach)} ${number(y + Math.sin(angle) * reach)}`
  }
  return `M${Array.from({length: points * 2}, (_, index) => corner(index)).join('L')}z`
}

export const heart = (x: number, y: number, size: number) => {
  // Takes pairs of x and y in hundredths of the size, measured from the heart's x and y, so the
  // number of arguments must be even. With a size of 84, the lower tip at 0, 42 lies 35.28 below
  // y. The first curve draws the left half up to the notch, and the second mirrors it back down.
  const at = (...points: number[]) =>
    points.map((value, index) => number((index % 2 ? y : x) + (value * size) / 100)).join(' ')
  return (
    `M${at(0, 42)}C${at(-62, 6, -50, -38, -24, -38, -10, -38, -3, -30, 0, -21)}` +
    `C${at(3, -30, 10, -38, 24, -38, 50, -38, 62, 6, 0, 42)}z`
  )
}

type Stop = [offset: number, color: string, opacity: number]

const stops = (list: Stop[]) =>
  list
    .map(
      ([offset, color, opacity]) =>
        `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
    )
    .join('')

/**
 * `definitionsFor` reads the id back out of this string and accepts only letters, digits and
 * underscores. A gradient with a hyphen in its id would be left out of every picture.
 */
const straight = (id: string, direction: string, list: Stop[]) =>
  `<linearGradient id="${id}" ${direction}>${stops(list)}</linearGradient>`

/**
 * These are fractions of the painted element's bounding box, the default in SVG, so one definition
 * fits elements of any size.
 */
const across = 'x1="0" y1="0" x2="1" y2="0"'
const down = 'x1="0" y1="0" x2="0" y2="1"'
const aslant = 'x1="0" y1="0" x2="1" y2="1"'
const black = '#1a1020'
const white = '#ffffff'

/** Their ids are the same in every picture, so that drawings can be nested. */
const definitions = [
  straight('round', across, [
    [0, black, 0.34],
    [0.12, black, 0.08],
    [0.24, white, 0.34],
    [0.4, white, 0.04],
    [0.7, black, 0.05],
    [1, black, 0.36],
  ]),
  straight('soft', aslant, [
    [0, white, 0.34],
    [0.45, white, 0],
    [0.6, black, 0],
    [1, black, 0.2],
  ]),
  `<radialGradient id="ball" cx="0.36" cy="0.3" r="0.75">${stops([
    [0, white, 0.6],
    [0.45, white, 0.05],
    [0.7, black, 0.06],
    [1, black, 0.34],
  ])}</radialGradient>`,
  straight('crinkle', across, [
    [0, black, 0.26],
    [0.07, white, 0.36],
    [0.13, black, 0.07],
    [0.3, white, 0.05],
    [0.5, white, 0.2],
    [0.72, black, 0.03],
    [0.86, black, 0.16],
    [0.93, white, 0.26],
    [1, black, 0.26],
  ]),
  straight('under', down, [
    [0, white, 0.16],
    [0.5, black, 0],
    [1, black, 0.24],
  ]),
  straight('glass', across, [
    [0, white, 0.1],
    [0.14, white, 0.75],
    [0.22, white, 0.1],
    [0.8, white, 0.05],
    [0.92, white, 0.4],
    [1, white, 0.1],
  ]),
  `<radialGradient id="ground">${stops([
    [0, black, 0.34],
    [0.6, black, 0.16],
    [1, black, 0],
  ])}</radialGradient>`,
]

/** Only the ones in use, because a browser creates every element in a picture, even if it isn't used. */
const definitionsFor = (content: string) =>
  definitions.filter(definition => content.includes(`url(#${/id="(\w+)"/.exec(definition)?.[1]})`)).join('')

/** The shadow of an object on the ground. */
export const shadow = (x: number, y: number, width: number, height = width / 9) =>
  `<ellipse cx="${number(x)}" cy="${number(y)}" rx="${number(width)}" ry="${number(height)}" fill="url(#ground)"/>`

/** A complete SVG document. */
export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${definitionsFor(content)}</defs>${content}</svg>`
