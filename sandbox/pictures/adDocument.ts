/*
 * Writes an ad as a PDF by hand, without a PDF library. Each page of the ad becomes a string of
 * drawing operators in which coordinates of the ad's layout are scaled to paper points. The
 * document function numbers these strings and the page descriptions as objects, joins them and
 * notes where each one starts for the table at the end. Those positions are string lengths, so
 * they hold just as long as every character takes one byte.
 */
import type {Chain} from '../chains'
import {type Ad, ads, HEAD_HEIGHT, PAGE, placed} from '../data/adPages'
import {brands} from '../data/brands'
import {itemOf} from '../data/catalogue'
import {widthOf} from './text'

/** US letter in landscape format, in points. */
const PAPER = {width: 792, height: 612}
/**
 * The smaller ratio makes the whole page fit. Any width left over is split between both sides by
 * the margin, while the height starts at the top edge of the paper.
 */
const SCALE = Math.min(PAPER.width / PAGE.width, PAPER.height / PAGE.height)
const MARGIN = (PAPER.width - PAGE.width * SCALE) / 2

/**
 * PDF numbers have no exponent form, so a tiny value such as 1e-7 must be written as 0.00.
 */
const fixed = (value: number) => value.toFixed(2)
const across = (x: number) => fixed(MARGIN + x * SCALE)
/** The y coordinates of a PDF start at the bottom. */
const up = (y: number) => fixed(PAPER.height - y * SCALE)

/**
 * Parentheses delimit a PDF string and the backslash escapes, so all three need a backslash in
 * front. The curly apostrophe and é are replaced to keep the text to one byte per character.
 */
const plain = (text: string) =>
  text
    .replace(/’/g, "'")
    .replace(/é/g, 'e')
    .replace(/[\\()]/g, sign => `\\${sign}`)

/**
 * Both names must match the keys of the font resources in each page object.
 */
const BOLD = 'F1'
const LIGHT = 'F2'

/** Converts "#ff0000" to red, green and blue values from 0 to 1. */
const ink = (color: string) =>
  [1, 3, 5].map(start => fixed(Number.parseInt(color.slice(start, start + 2), 16) / 255)).join(' ')

/** The font size with which the text fills the width. The PDF's standard font is wider than the app's. */
const sizeFor = (words: string, width: number) => width / (widthOf(words) * 1.12)

const text = (
  words: string,
  x: number,
  y: number,
  width: number,
  largest: number,
  color = '#282524',
  font = BOLD,
) => {
  // Short texts stop at the largest size, and long ones shrink until they fit the width.
  const size = Math.min(largest, sizeFor(words, width))
  return `BT /${font} ${fixed(size * SCALE)} Tf ${ink(color)} rg ${across(x)} ${up(y)} Td (${plain(words)}) Tj ET`
}

/**
 * A PDF rectangle grows upwards from its lower left corner, so the bottom edge, y + height, is
 * converted instead of the top.
 */
const area = (x: number, y: number, width: number, height: number, color: string) =>
  `${ink(color)} rg ${across(x)} ${up(y + height)} ${fixed(width * SCALE)} ${fixed(height * SCALE)} re f`

const drawPage = (ad: Ad, index: number, chain: Chain) => {
  const page = ad.pages[index]
  const placedDeals = placed(page, '')
  // All product names on a page share one size: the one that the name needing the smallest type
  // can fit, but at most 28.
  const nameSize = Math.min(
    28,
    ...placedDeals.map(({productId = '', width}) => sizeFor(itemOf(productId).name, width - 36)),
  )
  const deals = placedDeals.map(
    ({productId = '', prePriceText, priceText, postPriceText, left, top, width, height}) => {
      const {name, brand, size} = itemOf(productId)
      const deal = [prePriceText, `$${priceText}`, postPriceText].filter(Boolean).join(' ')
      return [
        area(left, top, width, height, '#f5f5f4'),
        area(left, top, width, height * 0.34, brands[brand].main),
        text(brand, left + 18, top + height * 0.22, width - 36, 44, '#ffffff'),
        text(deal, left + 18, top + height * 0.58, width - 36, 58, '#da1e11'),
        text(name, left + 18, top + height - 54, width - 36, nameSize),
        text(size || 'each', left + 18, top + height - 22, width - 36, 22, '#6b6361', LIGHT),
      ].join('\n')
    },
  )
  return [
    area(0, 0, PAGE.width, HEAD_HEIGHT, chain.color),
    text(page.title, 40, 88, 720, 70, '#ffffff'),
    text(chain.name.toUpperCase(), 852, 88, 200, 56, '#ffffff'),
    ...deals,
    text(
      `${ad.name}, page ${index + 1} of ${ad.pages.length}`,
      40,
      PAGE.height - 16,
      600,
      20,
      '#6b6361',
      LIGHT,
    ),
  ].join('\n')
}

/** The ad as a PDF. Its characters must take one byte each. */
export const adDocument = (id: string, chain: Chain) => {
  const ad = ads.find(other => other.id === id)
  if (!ad) return undefined
  // Objects 1 to 4 are the catalogue, the page list and the two fonts. After them each page takes
  // two numbers, itself and its content: index 0 gets 5 and 6, index 1 gets 7 and 8. The order of
  // the array below must agree with this.
  const pageObject = (index: number) => 5 + index * 2
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${ad.pages.length} /Kids [${ad.pages.map((_, index) => `${pageObject(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...ad.pages.flatMap((_, index) => {
      const content = drawPage(ad, index, chain)
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAPER.width} ${PAPER.height}] /Resources << /Font << /${BOLD} 3 0 R /${LIGHT} 4 0 R >> >> /Contents ${pageObject(index) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]
    }),
  ]
  let file = '%PDF-1.4\n'
  const starts = objects.map((object, index) => {
    // The position is taken before the object is added, so it points at the object's number.
    const start = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return start
  })
  const table = file.length
  // Each entry must be exactly 20 bytes long, because readers jump to entries by calculation. The
  // space before the line break is part of that.
  const entries = starts.map(start => `${String(start).padStart(10, '0')} 00000 n \n`).join('')
  return `${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${entries}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`
}
