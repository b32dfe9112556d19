/*
 * Draws the promotional banners by name from a table of rows. A row gives the format, the tint,
 * the texts and the products; the format then decides the size and which of the layouts is used.
 * The pencil, square and tall formats each have their own layout and return early. The medium,
 * thin and plain ones share a stage of two circles with the goods on the right, and plain stops
 * before any text is written. Since every layout paints from back to front, the order of the
 * joined parts matters.
 */
import type {Chain} from '../chains'
import {darker, inkOn, lighter, tints} from './colors'
import {group, standing} from './goods'
import {box, circle, picture, shape, star} from './svg'
import {writeIn} from './text'

type Format = 'medium' | 'thin' | 'pencil' | 'square' | 'plain' | 'tall'

/**
 * The thin size is the area inside its border, doubled: (320 - 4) x 2 = 632 and (100 - 4) x 2 =
 * 192.
 */
const sizes: Record<Format, [width: number, height: number]> = {
  medium: [640, 320],
  /** 320 x 100 with a border of 2. */
  thin: [632, 192],
  pencil: [640, 72],
  square: [640, 640],
  /** Without text, because the app shows its own over the left half. */
  plain: [720, 360],
  /** Beside the texts of a promotion. */
  tall: [350, 480],
}

/**
 * The first four places are fixed and everything after them is a product ID. Formats that draw no
 * text still need two empty texts, or the first IDs would be taken for the headline and the offer.
 */
type Row = [format: Format, ground: string, headline: string, offer: string, ...productIds: string[]]

// biome-ignore format: one banner a line
const table: Record<string, Row> = {
  // In messages and on Home
  'weekly-deals':    ['medium', 'red',    'This week’s deals are here',     'Snacks from $1',        'KX10005', 'KX10101', 'KX10217'],
  'clip-and-save':   ['medium', 'navy',   'Clip it before it’s gone',       'Up to $9 off',          'KX10307', 'KX10111', 'KX10514'],
  'party-time':      ['medium', 'plum',   'A party for under $20',          'Hats from $1',          'KX11001', 'KX11006', 'KX11010'],
  'stores':          ['medium', 'teal',   'Know before you go',             'Hours and services',    'KX10001', 'KX10125', 'KX10003'],
  'pets':            ['medium', 'amber',  'New for tails and whiskers',     'Treats from $2.50',     'KX10603', 'KX10608', 'KX10609'],
  'welcome':         ['medium', 'orange', 'Good things, small prices',      'Welcome!',              'KX10416', 'KX10801', 'KX10001'],
  // Ads
  'snack-week':      ['medium', 'orange', 'It’s snack week',                '2 bags for $5',         'KX10005', 'KX10203', 'KX10221'],
  'clean-start':     ['medium', 'sky',    'A clean house by noon',          'Cleaners from $2',      'KX10301', 'KX10302', 'KX10003'],
  'coffee-morning':  ['medium', 'coffee', 'Mornings taste like this',       'Coffee from $4.25',     'KX10109', 'KX10110', 'KX10111'],
  'cozy-night':      ['medium', 'rust',   'Candles, blankets, quiet',       'From $4.50',            'KX10423', 'KX10417', 'KX10909'],
  'game-night':      ['medium', 'blue',   'Game night starts here',         'Puzzles from $5',       'KX10807', 'KX10805', 'KX10808'],
  'fresh-laundry':   ['medium', 'violet', 'Sixty loads of fresh',           'Now $6.50',             'KX10307', 'KX10309', 'KX10312'],
  'toy-box':         ['medium', 'yellow', 'Fill the toy box',               'Plush from $4',         'KX10801', 'KX10811', 'KX10813'],
  'thin-pets':       ['thin',   'green',  'Good boys eat well',             'Save $3 on 15 lb',      'KX10601', 'KX10603'],
  'thin-baby':       ['thin',   'sky',    'Dry nights, calm days',          'Diapers $6.50',         'KX10701', 'KX10703'],
  'thin-party':      ['thin',   'pink',   'Blow up the balloons',           'From $1.50',            'KX11001', 'KX11004'],
  'thin-store':      ['thin',   'teal',   'This week at your store',        'See the weekly ad',     'KX10001', 'KX10307'],
  'thin-snacks':     ['thin',   'amber',  'Hungry? Start here',             'Chips 2 for $5',        'KX10005', 'KX10203'],
  'thin-coupons':    ['thin',   'navy',   'Clip it before it’s gone',       'Up to $9 off',          'KX10307', 'KX10111'],
  'pencil-coupons':  ['pencil', 'navy',   'Clip a coupon, save at the register', '',                 'KX10001'],
  'hero-deals':      ['thin',   'green',  'This week’s deals',              'See the weekly ad',     'KX10001', 'KX10125'],
  'brand-crackleford':['square','red',    'Crackle it up',                  'New flavors, same crunch','KX10005','KX10202', 'KX10203'],
  'brand-balmory':   ['square', 'peach',  'Kind to busy skin',              'Save $1 on any lotion', 'KX10506', 'KX10507', 'KX10510'],
  // Under texts of the app
  'home-deals':      ['plain',  'orange', '', '', 'KX10005', 'KX10001', 'KX10307'],
  'home-cozy':       ['plain',  'rust',   '', '', 'KX10416', 'KX10423', 'KX10113'],
  'home-party':      ['plain',  'plum',   '', '', 'KX11001', 'KX11010', 'KX11006'],
  'home-breakfast':  ['plain',  'yellow', '', '', 'KX10125', 'KX10106', 'KX10128'],
  'home-play':       ['plain',  'blue',   '', '', 'KX10801', 'KX10811', 'KX10807'],
  'home-kitchen':    ['plain',  'teal',   '', '', 'KX10409', 'KX10417', 'KX10403'],
  'promo-clean':     ['tall',   'teal',   '', '', 'KX10301', 'KX10302', 'KX10313'],
  'promo-breakfast': ['tall',   'yellow', '', '', 'KX10125', 'KX10106', 'KX10128'],
}

/**
 * The circles sit behind the goods, at the same 74.5% of the width. Twice the height limits their
 * radius in flat banners: a medium one of 640 by 320 gets 640 x 0.36 = 230, a thin one of 632 by
 * 192 gets 384 x 0.36 = 138.
 */
const stage = (width: number, height: number, ground: string) =>
  box(0, 0, width, height, 0, ground) +
  circle(width * 0.745, height * 0.6, Math.min(width, height * 2) * 0.36, lighter(ground, 0.22)) +
  circle(width * 0.745, height * 0.6, Math.min(width, height * 2) * 0.27, lighter(ground, 0.42))

const pill = (text: string, x: number, y: number, width: number, height: number, ground: string) => {
  // A yellow pill would hardly show on a yellow or amber ground, so it turns red there. The
  // comparison needs the exact tint, so a ground that was lightened or darkened before would get
  // the yellow pill.
  const color = ground === tints.yellow || ground === tints.amber ? '#d8352a' : '#ffd83d'
  // The ends are half circles, and the text keeps 0.4 of the height free on both sides so that it
  // stays out of the curves.
  return (
    box(x, y, width, height, height / 2, color, 'soft') +
    writeIn(text, [x + height * 0.4, y, width - height * 0.8, height], height * 0.56, inkOn(color))
  )
}

export const drawBanner = (name: string, chain: Chain) => {
  const row = table[name]
  // A name without a row gives undefined instead of an error, so the caller has to handle that
  // case.
  if (!row) return undefined
  const [format, tint, headline, offer, ...ids] = row
  const [width, height] = sizes[format]
  // Orange in the table stands for the chain's own tint, so those rows change colour with the
  // chain. All other tints are the same for every chain.
  const color = tints[tint === 'orange' ? chain.tint : tint]
  const ground = format === 'plain' ? darker(color, 0.06) : color
  // The ink is chosen from the final ground, after any darkening, so that it suits the colour that
  // is really painted.
  const ink = inkOn(ground)
  // This strip has room for one product and the headline, so the offer and further IDs are
  // ignored. The headline runs from 100 to 550, between the product at the left and the star
  // centred at 594.
  if (format === 'pencil') {
    return picture(
      width,
      height,
      box(0, 0, width, height, 0, ground, 'soft') +
        shape(star(width - 46, height / 2, 22), '#ffd83d') +
        standing(ids[0], 52, height - 6, height - 6) +
        writeIn(headline, [100, 0, width - 190, height], 26, ink, {align: 'start'}),
    )
  }
  // The texts take the top, down to y = 178, and the goods stand at 600 in front of the circles.
  // These positions are fixed for 640 by 640 and have to change along with that size.
  if (format === 'square') {
    return picture(
      width,
      height,
      box(0, 0, width, height, 0, ground) +
        circle(320, 430, 270, lighter(ground, 0.22)) +
        circle(320, 430, 205, lighter(ground, 0.42)) +
        writeIn(headline, [40, 36, 560, 96], 84, ink) +
        writeIn(offer, [40, 134, 560, 44], 34, ink, {weight: 400}) +
        group(ids, 320, 600, 330),
    )
  }
  // The headline and the offer aren't drawn here, so a text entered in such a row would not show.
  // Two small stars fill the space above the goods instead.
  if (format === 'tall') {
    return picture(
      width,
      height,
      box(0, 0, width, height, 0, ground) +
        circle(175, 260, 215, lighter(ground, 0.22)) +
        circle(175, 260, 160, lighter(ground, 0.42)) +
        shape(star(286, 70, 30, 4, 0.3), '#ffffff') +
        shape(star(60, 104, 18, 4, 0.3), '#ffffff') +
        group(ids, 175, 372, 205),
    )
  }
  // Thin banners use 178 of their 192 units of height for the goods. The others use 74%, which is
  // 236.8 for medium and 266.4 for plain.
  const size = format === 'thin' ? 178 : height * 0.74
  // Three or more products are drawn smaller to keep the wider group in its half: 236.8 becomes
  // about 208 in a medium banner.
  const goods = group(ids, width * 0.745, height * 0.94, ids.length > 2 ? size * 0.88 : size)
  if (format === 'plain') return picture(width, height, stage(width, height, ground) + goods)
  // The top and height of the headline's field also set the place of the pill, 14 below it. In a
  // thin banner the pill goes from 124 to 168 of 192, in a medium one from 200 to 256 of 320.
  const [top, tall] = format === 'thin' ? [26, 84] : [48, 138]
  // The headline ends at 32 + 44% of the width, about 314 in a medium banner, while the goods are
  // centred near 477. A wider text field would run into them.
  return picture(
    width,
    height,
    stage(width, height, ground) +
      goods +
      writeIn(headline, [32, top, width * 0.44, tall], format === 'thin' ? 38 : 50, ink, {
        lines: 3,
        align: 'start',
      }) +
      pill(offer, 32, top + tall + 14, width * 0.36, format === 'thin' ? 44 : 56, ground),
  )
}
