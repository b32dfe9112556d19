/*
 * Turns names into complete SVG documents: logos, story screens, occasion banners, scenes and
 * icons. The exported functions look a name up in a table or split it at its hyphens, then join
 * fragments from the drawing helpers into one string. The order of joining is the order of
 * painting, so a later fragment covers an earlier one. `picture` wraps the result last, because it
 * has to see the whole content to add the gradients. The functions return undefined when they find
 * no entry, so callers must handle that.
 */
import {type Chain, chains} from '../chains'
import {darker, inkOn, lighter, tints} from './colors'
import {group, standing} from './goods'
import {motif, motifNames} from './motifs'
import {box, circle, heart, oval, picture, place, repeat, shadow, shape, star} from './svg'
import {write, writeIn} from './text'

const NIGHT = '#002066'

export const logo = (name: string) => {
  const [id, color = ''] = name.split('-')
  // Only the chain's name is lowercased, so an id with capitals finds nothing. A chain name that
  // contains a hyphen can't match either, because the split ends the id at the first one.
  const chain = Object.values(chains).find(other => other.name.toLowerCase() === id)
  if (chain) {
    const ink = color === 'white' ? '#ffffff' : chain.color
    // The size never reaches 50: a line takes 1.12 times its size, and 48 pixels of height allow
    // 42.9 at most. A long name shrinks further to fit the width.
    return picture(352, 48, writeIn(id.toUpperCase(), [0, 0, 352, 48], 50, ink, {spacing: 0.06}))
  }
  if (id === 'delivery') {
    return picture(
      400,
      80,
      motif('truck', 46, 40, 76, 'green') +
        writeIn('Same-Day', [94, 4, 306, 72], 66, NIGHT, {align: 'start'}),
    )
  }
  return undefined
}

/**
 * The smaller disc has to come last. It shares its centre with the larger one and would vanish
 * behind it.
 */
const backdrop = (width: number, height: number, ground: string, x: number, y: number, reach: number) =>
  box(0, 0, width, height, 0, ground) +
  circle(x, y, reach, lighter(ground, 0.2)) +
  circle(x, y, reach * 0.74, lighter(ground, 0.4))

const confetti = (width: number, height: number) =>
  repeat(34, index => {
    // The places follow from the index instead of chance, so a picture is the same each time.
    // Index 3 on 780 by 1000 gives 411 % 100 = 11 and 213 % 100 = 13, hence 85.8 and 130. Neither
    // 137 nor 71 shares a factor with 100, so no two of the 34 pieces have the same x or the same
    // y.
    const [x, y] = [((index * 137) % 100) * 0.01 * width, ((index * 71) % 100) * 0.01 * height]
    const color = ['#ffe14a', '#ff8fb1', '#7ff3ff', '#ffffff', '#b8f04a'][index % 5]
    // Strips are drawn around 0, 0 so that they turn about their own middle.
    return index % 2 ? circle(x, y, 7, color) : place(box(-9, -4, 18, 8, 2, color), x, y, 1, index * 31)
  })

// biome-ignore format: one picture a line
const stories: Record<string, [ground: string, ...productIds: string[]]> = {
  'gummy-belts': ['lime',   'KX10218', 'KX10217', 'KX10229'],
  'robot':       ['teal',   'KX10813', 'KX10811', 'KX10812'],
  'candles':     ['rust',   'KX10909', 'KX10416', 'KX10417'],
  'headphones':  ['violet', 'KX11106', 'KX11107', 'KX11105'],
}

/** Fills a phone's screen. The app shows texts over the lower third. */
export const storyPicture = (name: string) => {
  const story = stories[name]
  if (!story) return undefined
  const [tint, ...ids] = story
  const ground = darker(tints[tint], 0.12)
  // The dark area is painted after the goods. Its upper edge starts at 1040 and rises to 995 in
  // the middle (0.25 × 1040 + 0.75 × 980), just below the 990 given to `group`, so move the two
  // together.
  return picture(
    780,
    1688,
    backdrop(780, 1688, ground, 390, 700, 440) +
      confetti(780, 1000) +
      group(ids, 390, 990, 500) +
      shape('M0 1040C200 980 580 980 780 1040V1688H0z', darker(ground, 0.42)) +
      shape(star(390, 1140, 22, 4, 0.3), lighter(ground, 0.3)),
  )
}

// biome-ignore format: one picture a line
const occasions: Record<string, [format: 'header' | 'inset' | 'full' | 'half', ground: string, ...productIds: string[]]> = {
  'birthday':        ['header', 'pink',   'KX11001', 'KX11006', 'KX11004', 'KX11010', 'KX11007'],
  'birthday-gifts':  ['inset',  'yellow', 'KX11010', 'KX10801', 'KX11011', 'KX10813', 'KX11012'],
  'picnic':          ['header', 'lime',   'KX10911', 'KX10101', 'KX10005', 'KX10403', 'KX10912'],
  'picnic-games':    ['inset',  'sky',    'KX10815', 'KX10818', 'KX10816', 'KX10817', 'KX10913'],
  'cozy':            ['header', 'rust',   'KX10423', 'KX10416', 'KX10113', 'KX11203', 'KX10417'],
  'cozy-evening':    ['inset',  'rust',   'KX10417', 'KX10113', 'KX10416', 'KX10423', 'KX11203'],
  'card-birthday':   ['full',   'pink',   'KX11001', 'KX11006', 'KX11004'],
  'card-picnic':     ['full',   'lime',   'KX10911', 'KX10005', 'KX10101'],
  'card-cozy':       ['half',   'rust',   'KX10423', 'KX10416', 'KX10113'],
  'card-school':     ['half',   'yellow', 'KX11312', 'KX11307', 'KX11301'],
}

/**
 * A new format needs an entry here and also a factor in `occasionPicture`.
 */
const occasionSizes = {header: [780, 480], inset: [700, 480], full: [640, 640], half: [640, 320]}

export const occasionPicture = (name: string) => {
  const occasion = occasions[name]
  if (!occasion) return undefined
  const [format, tint, ...ids] = occasion
  const [width, height] = occasionSizes[format]
  const ground = tints[tint]
  // Leaves calm ground for texts at the top, except on the low cards, which have their texts below.
  const size = height * {half: 0.84, header: 0.56, inset: 0.56, full: 0.4}[format]
  // All vertical measures derive from the height. A header of 480 gets a size of 268.8 for its
  // goods, which are placed at 456, and discs centred at 345.6. A half card of 320 also arrives at
  // 268.8, through its larger factor.
  return picture(
    width,
    height,
    backdrop(width, height, ground, width / 2, height * 0.72, height * 0.56) +
      group(ids, width / 2, height * 0.95, size),
  )
}

/**
 * Both bands run down to the bottom edge, so the second must follow the first to appear in front.
 * At a height of 480 they start at 374.4 and 422.4 on the left.
 */
const hills = (width: number, height: number) =>
  shape(
    `M0 ${height * 0.78}C${width * 0.25} ${height * 0.68} ${width * 0.6} ${height * 0.86} ${width} ${height * 0.74}V${height}H0z`,
    '#d9efc2',
  ) +
  shape(
    `M0 ${height * 0.88}C${width * 0.3} ${height * 0.8} ${width * 0.7} ${height * 0.94} ${width} ${height * 0.86}V${height}H0z`,
    '#bfe0a0',
  )

/**
 * Drawn around 0, 0 so that `turn` rotates the ticket about its centre. The two arcs cut half
 * circles of radius 14 into the sides. The dashes at 48 divide off a stub, and the text is centred
 * at -20 to sit in the larger part.
 */
const ticket = (x: number, y: number, text: string, color: string, turn: number) =>
  place(
    shape('M-92 -44H92V-14A14 14 0 0 0 92 14V44H-92V14A14 14 0 0 0 -92 -14z', color, 'soft') +
      `<path d="M48 -40V40" stroke="#ffffff" stroke-width="4" stroke-dasharray="7 6"/>` +
      write(text, -20, 17, 48, inkOn(color)),
    x,
    y,
    1,
    turn,
  )

/**
 * The bag is painted after the goods and hides their lower ends: its rim is at `floor - 170`,
 * while they are placed at `floor - 120` or 16 higher. Three ids get the offsets -66, 0 and 66 and
 * the turns -7, 0 and 7. The turns are symmetrical only for three, because they don't depend on
 * the number of ids.
 */
const bagOf = (ids: string[], x: number, floor: number, color: string) =>
  ids
    .map((id, index) =>
      standing(
        id,
        x + (index - (ids.length - 1) / 2) * 66,
        floor - 120 - (index % 2) * 16,
        150,
        (index - 1) * 7,
      ),
    )
    .join('') +
  shape(`M${x - 112} ${floor - 170}H${x + 112}L${x + 124} ${floor}H${x - 124}z`, color, 'soft') +
  shape(heart(x, floor - 86, 84), '#ffffff')

// The first four introduce the app. Their backdrop has no edges, because small phones show them narrower than the page.
const scenes: Record<string, (chain: Chain) => string> = {
  // The bag is built with its floor at 0, so scaling it by 1.4 leaves its base at 572, level with
  // the shadow.
  deals: ({color, pale}) =>
    circle(360, 300, 290, pale) +
    shadow(360, 572, 300, 18) +
    place(bagOf(['KX10005', 'KX10301', 'KX10125'], 0, 0, color), 320, 572, 1.4) +
    motif('percentTag', 118, 150, 210, 'red') +
    motif('sparkles', 590, 140, 170) +
    standing('KX10801', 596, 572, 240),
  // The tickets come before the app motif, which covers whatever parts of them reach into it.
  coupons: ({color, pale}) =>
    circle(360, 300, 290, pale) +
    ticket(168, 172, '$1', '#d8352a', -14) +
    ticket(556, 150, '$3', '#1a9a94', 12) +
    ticket(150, 416, '50¢', '#2f73c9', 8) +
    ticket(562, 440, '$5', '#f2a01e', -9) +
    motif('app', 360, 300, 510, color) +
    motif('scissors', 616, 290, 140, 'plum'),
  stores: ({color, pale}) =>
    circle(360, 300, 290, pale) +
    circle(606, 112, 56, '#ffd23f', 'ball') +
    oval(312, 72, 76, 24, '#ffffff') +
    oval(366, 54, 54, 24, '#ffffff') +
    motif('storeFront', 290, 330, 480, color) +
    shadow(588, 572, 116, 14) +
    place(bagOf(['KX10001', 'KX10101', 'KX10131'], 0, 0, color), 588, 572, 0.95),
  // Takes nothing from the chain, so this scene looks the same for all of them.
  lists: () =>
    circle(360, 300, 290, '#dcefe6') +
    motif('list', 330, 292, 480, 'teal') +
    motif('heart', 572, 150, 180, 'red') +
    standing('KX10109', 586, 572, 240) +
    standing('KX10003', 122, 572, 240),
  welcome: ({color}) =>
    backdrop(720, 484, color, 360, 420, 330) +
    // Below the logo that the app shows at the top
    place(confetti(720, 240), 0, 96) +
    shadow(360, 470, 280, 16) +
    group(['KX10801', 'KX10005', 'KX10001', 'KX11001', 'KX10416'], 360, 468, 300),
  delivery: ({color}) =>
    box(0, 0, 600, 480, 0, '#e8f6ea') +
    hills(600, 480) +
    motif('truck', 290, 280, 380, 'green') +
    place(bagOf(['KX10106', 'KX10131', 'KX10125'], 0, 0, color), 470, 452, 0.66),
}

/**
 * Scenes without an entry are 720 by 600. The two listed here paint their ground with the same
 * numbers in `scenes`, so a change of size has to be made in both places.
 */
const sceneSizes: Record<string, [width: number, height: number]> = {
  welcome: [720, 484],
  delivery: [600, 480],
}

export const scenePicture = (name: string, chain: Chain) => {
  const [width, height] = sceneSizes[name] ?? [720, 600]
  return scenes[name] && picture(width, height, scenes[name](chain))
}

/** Icons for buttons and rows. With "-tile" in the name they have a background. */
export const iconPicture = (name: string, chain: Chain) => {
  // The parts count by position: "heart-red-tile" is a red heart on a tile, but "heart-tile" would
  // take "tile" for the colour. "orange" stands for the chain's own tint, whether it is written
  // out or left out.
  const [id, named = 'orange', tile] = name.split('-')
  const tint = named === 'orange' ? chain.tint : named
  if (!motifNames.includes(id)) return undefined
  const ground = tile ? box(0, 0, 160, 178, 14, lighter(tints[tint], 0.78)) : ''
  return tile
    ? picture(160, 178, ground + motif(id, 80, 89, 112, tint))
    : picture(96, 96, motif(id, 48, 48, 90, tint))
}
