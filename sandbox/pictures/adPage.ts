import {type Ad, ads, PAGE, placed} from '../data/adPages'
import {itemOf} from '../data/catalogue'
import type {AdProductData} from '../data/types'
import {darker, inkOn, lighter, tints} from './colors'
import {group, standing} from './goods'
import {box, circle, faint, picture, place, repeat, shape, star} from './svg'
import {writeIn} from './text'

// biome-ignore format: one category a line
const themes: Record<string, [title: string, tint: string]> = {
  'Featured':      ['Big week, small prices', 'red'],
  'Food':          ['Fill the pantry',        'green'],
  'Home':          ['Happy at home',          'teal'],
  'Beauty':        ['Feel good for less',     'rose'],
  'Family':        ['For the whole crew',     'blue'],
  'Party':         ['Let’s celebrate',        'plum'],
  'Birthdays':     ['Make a wish',            'rose'],
  'Gifts':         ['Wrap it up',             'plum'],
  'Get Organized': ['A place for everything', 'teal'],
  'Feel Good':     ['Start fresh',            'mint'],
}

/** The price with its cents set high, in a burst or on a plain ground. */
const price = ({prePriceText, priceText, postPriceText}: AdProductData, x: number, y: number, width: number, height: number, color: string) => {
  const [whole, cents] = priceText.split('.')
  const size = Math.min(height * 0.62, width / (whole.length * 0.56 + 1.2))
  const digits = whole.length * size * 0.56
  const left = x + (width - digits - size * 0.82) / 2
  const base = y + height * 0.76
  return (
    (prePriceText ? writeIn(prePriceText, [x + 4, y, width - 8, height * 0.24], height * 0.19, color) : '') +
    writeIn('$', [left, base - size * 0.74, size * 0.3, size * 0.4], size * 0.42, color) +
    writeIn(whole, [left + size * 0.3, base - size * 0.82, digits, size * 0.92], size, color) +
    writeIn(cents, [left + size * 0.32 + digits, base - size * 0.76, size * 0.52, size * 0.42], size * 0.42, color) +
    (postPriceText ? writeIn(postPriceText, [x + 4, y + height * 0.8, width - 8, height * 0.2], height * 0.16, color) : '')
  )
}

const cell = (deal: AdProductData, index: number, theme: string) => {
  const {left, top, width, height} = deal
  const {name, size, brand, extras} = itemOf(deal.productId ?? '')
  const ground = index % 4 === 0 ? lighter(theme, 0.86) : '#ffffff'
  const isWide = width > height * 1.25
  const badge = extras.badges?.[0] === 'NEW' ? 'NEW!' : ''
  const burst = (x: number, y: number, reach: number) =>
    shape(star(x, y, reach, 14, 0.86), '#ffe130') + price(deal, x - reach * 0.72, y - reach * 0.62, reach * 1.44, reach * 1.24, '#c41f12')
  const words = (x: number, y: number, wide: number, tall: number) =>
    writeIn(name, [x, y, wide, tall * 0.62], tall * 0.34, '#282524', {lines: 2, align: 'start', top: true}) +
    writeIn(size ? `${brand}, ${size}` : brand, [x, y + tall * 0.7, wide, tall * 0.26], tall * 0.2, '#6b6361', {weight: 400, align: 'start'})
  const reach = Math.min(width, height) * (index === 0 ? 0.27 : 0.29)
  const text = Math.max(70, height * 0.22)
  const goodsSize = isWide ? Math.min(height * 0.9, width * 0.5) : Math.min(width * 0.72, height - text - 16)
  return (
    box(left, top, width, height, 16, ground) +
    `<rect x="${left}" y="${top}" width="${width}" height="${height}" rx="16" fill="none" stroke="${lighter(theme, 0.55)}" stroke-width="2.5"/>` +
    standing(deal.productId ?? '', left + goodsSize * 0.54 + 4, top + height - text - 4, goodsSize) +
    burst(left + width - reach - 8, top + reach + 8, reach) +
    (badge ? place(box(0, 0, 74, 30, 15, '#8c2784') + writeIn(badge, [8, 3, 58, 24], 20, '#ffffff'), left + 12, top + 12) : '') +
    words(left + 16, top + height - text + 2, width - 32, text - 10)
  )
}

const head = (title: string, note: string, theme: string) =>
  box(0, 0, PAGE.width, 165, 0, theme, 'soft') +
  faint(0.25, repeat(12, index => circle(40 + index * 86, index % 2 ? 24 : 140, 26, '#ffffff'))) +
  writeIn(title, [40, 22, 640, 112], 78, inkOn(theme), {align: 'start'}) +
  box(724, 34, 240, 96, 14, '#ffffff') +
  writeIn('KOVEX', [744, 44, 200, 46], 44, '#f55a00', {spacing: 0.05}) +
  writeIn(note, [744, 92, 200, 28], 22, '#504b49', {weight: 400})

const drawPage = (ad: Ad, pageNo: number) => {
  const page = ad.pages[pageNo - 1]
  if (!page) return undefined
  const [title, tint] = themes[page.category]
  const theme = tints[tint]
  const isCover = pageNo === 1
  return picture(
    PAGE.width,
    PAGE.height,
    box(0, 0, PAGE.width, PAGE.height, 0, lighter(theme, 0.93)) +
      head(isCover ? ad.headline : title, ad.name, isCover && ad.id === '7001' ? '#f55a00' : darker(theme, 0.06)) +
      placed(page, '')
        .map((deal, index) => cell(deal, index, theme))
        .join('') +
      writeIn(
        `Prices good while supplies last. Page ${pageNo} of ${ad.pages.length}`,
        [40, 1360, 920, 28],
        19,
        '#6b6361',
        {weight: 400},
      ),
  )
}

const drawCover = (ad: Ad) => {
  const theme = tints[themes[ad.pages[0].category][1]]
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
export const adPicture = (name: string) => {
  const [id, pageNo] = name.split('-')
  const ad = ads.find(other => other.id === id)
  return ad && (pageNo ? drawPage(ad, Number(pageNo)) : drawCover(ad))
}
