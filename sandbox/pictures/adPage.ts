/*
 * Draws the ads as pictures, either a cover or a single page, chosen by the form of the requested
 * name. A page is a background, a head and one cell for each deal that the layout has placed; a
 * cell combines the goods, a star with the price and the product's words. The cover shows the
 * first products of the first page. Colours come from the page's category, except that the weekly
 * ad's cover and front page take the chain's colour. An unknown ad or page gives undefined.
 */
import type {Chain} from '../chains'
import {type Ad, ads, HEAD_HEIGHT, PAGE, placed} from '../data/adPages'
import {itemOf} from '../data/catalogue'
import type {AdProductData} from '../data/types'
import {darker, inkOn, lighter, tints} from './colors'
import {group, standing} from './goods'
import {box, circle, picture, place, shape, star} from './svg'
import {writeIn} from './text'

/**
 * This ID must match an ad in the data, or no cover or front page gets the chain's colour.
 */
const WEEKLY_AD = '7001'

/** Each category's colour. */
const themes: Record<string, string> = {
  Featured: 'red',
  Food: 'green',
  Home: 'teal',
  Beauty: 'rose',
  Family: 'blue',
  Party: 'plum',
  Birthdays: 'rose',
  Gifts: 'plum',
  'Get Organized': 'teal',
  'Feel Good': 'mint',
}

/** The price with raised cents. */
const price = (
  {prePriceText, priceText, postPriceText}: AdProductData,
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
) => {
  // The price text needs a decimal point: "12.50" splits into "12" for the large digits and "50"
  // for the raised cents.
  const [whole, cents] = priceText.split('.')
  // A digit is reckoned as 0.56 of the type size wide, and 0.9 is kept for the dollar sign, the
  // cents and some air. For "12" in a field of 100 by 100, the width allows 100 / 2.02 = 49.5 and
  // the height 74, so the size is 49.5.
  const size = Math.min(height * 0.74, width / (whole.length * 0.56 + 0.9))
  const digits = whole.length * size * 0.56
  // The 0.82 is 0.3 for the dollar sign plus 0.52 for the cents, so the whole group is centred and
  // not just the digits.
  const left = x + (width - digits - size * 0.82) / 2
  // The digits move up a little when a line of text has to fit below them.
  const base = y + height * (postPriceText ? 0.76 : 0.82)
  return (
    (prePriceText ? writeIn(prePriceText, [x + 4, y, width - 8, height * 0.22], height * 0.19, color) : '') +
    writeIn('$', [left, base - size * 0.74, size * 0.3, size * 0.4], size * 0.42, color) +
    writeIn(whole, [left + size * 0.3, base - size * 0.82, digits, size * 0.92], size, color) +
    writeIn(
      cents,
      [left + size * 0.32 + digits, base - size * 0.76, size * 0.52, size * 0.42],
      size * 0.42,
      color,
    ) +
    (postPriceText
      ? writeIn(postPriceText, [x + 4, y + height * 0.8, width - 8, height * 0.2], height * 0.16, color)
      : '')
  )
}

const cell = (deal: AdProductData, index: number, theme: string) => {
  const {left, top, width, height} = deal
  const {name, size, brand, extras} = itemOf(deal.productId ?? '')
  // The first deal and every fourth one after it get a tinted ground, the others a white one.
  const ground = index % 4 === 0 ? lighter(theme, 0.86) : '#ffffff'
  const badge = extras.badges?.[0] === 'NEW' ? 'NEW!' : ''
  const burst = (x: number, y: number, reach: number) =>
    shape(star(x, y, reach, 14, 0.86), '#ffe130') +
    price(deal, x - reach * 0.72, y - reach * 0.62, reach * 1.44, reach * 1.24, '#c41f12')
  // Two lines for the name, so that all names have the same size.
  const words = (x: number, y: number, wide: number) =>
    writeIn(size ? `${brand}, ${size}` : brand, [x, y, wide, 26], 21, '#6b6361', {
      weight: 400,
      align: 'start',
    }) + writeIn(name, [x, y + 27, wide, 60], 26, '#282524', {lines: 2, top: true, align: 'start'})
  // A tall cell gives the star a larger share of its shorter side: 200 by 300 gives a radius of
  // 58, while 300 by 300 gives 75.
  const reach = Math.min(width, height) * (height > width * 1.3 ? 0.29 : 0.25)
  const text = 100
  // The words keep the lowest 100 units, and 10 more stay free above. A cell of 300 by 400 allows
  // 252 by width and 290 by height, so the goods get 252.
  const goodsSize = Math.min(width * 0.84, height - text - 10)
  // Later shapes cover earlier ones, so the star has to follow the goods, whose area it can
  // overlap.
  return (
    box(left, top, width, height, 16, ground) +
    `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="16" fill="none" stroke="${lighter(theme, 0.55)}" stroke-width="2.5"/>` +
    standing(
      deal.productId ?? '',
      left + Math.max(goodsSize * 0.42, width * 0.36),
      top + height - text - 2,
      goodsSize,
    ) +
    burst(left + width - reach - 8, top + reach + 8, reach) +
    (badge
      ? place(
          box(0, 0, 74, 30, 15, '#8c2784') + writeIn(badge, [8, 3, 58, 24], 20, '#ffffff'),
          left + 12,
          top + 12,
        )
      : '') +
    words(left + 16, top + height - text + 6, width - 32)
  )
}

/**
 * The white plate with the chain's name ends at x = 270, and the title starts at 300 to stay clear
 * of it.
 */
const head = (title: string, note: string, theme: string, chain: Chain) =>
  box(0, 0, PAGE.width, HEAD_HEIGHT, 0, theme, 'soft') +
  box(30, 16, 240, 96, 14, '#ffffff') +
  writeIn(chain.name.toUpperCase(), [50, 26, 200, 46], 44, chain.color, {spacing: 0.05}) +
  writeIn(note, [50, 74, 200, 28], 22, '#504b49', {weight: 400}) +
  // The viewer's knob covers the right end.
  writeIn(title, [300, 12, 620, 104], 74, inkOn(theme), {align: 'start'})

const drawPage = (ad: Ad, pageNo: number, chain: Chain) => {
  // Page numbers start at 1. Zero, a number past the end and a text that isn't a number all find
  // no page.
  const page = ad.pages[pageNo - 1]
  if (!page) return undefined
  const isFront = pageNo === 1 && ad.id === WEEKLY_AD
  const theme = isFront ? chain.color : tints[themes[page.category]]
  return picture(
    PAGE.width,
    PAGE.height,
    box(0, 0, PAGE.width, PAGE.height, 0, lighter(theme, 0.93)) +
      head(page.title, ad.name, isFront ? chain.color : darker(theme, 0.06), chain) +
      placed(page, '')
        .map((deal, index) => cell(deal, index, theme))
        .join('') +
      writeIn(
        `Prices good while supplies last. Page ${pageNo} of ${ad.pages.length}`,
        [40, PAGE.height - 36, PAGE.width - 80, 28],
        19,
        '#6b6361',
        {weight: 400},
      ),
  )
}

const drawCover = (ad: Ad, chain: Chain) => {
  const theme = ad.id === WEEKLY_AD ? chain.color : tints[themes[ad.pages[0].category]]
  // Each deal is a tuple that starts with the product ID. A page with fewer than three deals
  // simply gives a smaller group.
  const ids = ad.pages[0].deals.slice(0, 3).map(([id]) => id)
  return picture(
    320,
    356,
    box(0, 0, 320, 356, 18, theme) +
      circle(160, 270, 130, lighter(theme, 0.3)) +
      writeIn(ad.name, [20, 18, 280, 50], 44, inkOn(theme)) +
      writeIn(ad.headline, [20, 70, 280, 40], 24, inkOn(theme), {weight: 400}) +
      group(ids, 160, 338, 168),
  )
}

/** "7001" is the cover, "7001-2" its second page. */
export const adPicture = (name: string, chain: Chain) => {
  // Without a hyphen the page number is undefined, which selects the cover. "7001-0" still counts
  // as a page request, because the text "0" is truthy, and then finds no page.
  const [id, pageNo] = name.split('-')
  const ad = ads.find(other => other.id === id)
  return ad && (pageNo ? drawPage(ad, Number(pageNo), chain) : drawCover(ad, chain))
}
