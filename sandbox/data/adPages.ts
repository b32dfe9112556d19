import {itemOf} from './catalogue'
import type {AdProductData} from './types'

/** Several pieces at their sale price, because the cart has no prices for quantities. */
type Deal = [productId: string, pieces: number]
type AdPage = {category: string; title: string; deals: Deal[]}

/** A page has the proportions of its tile on the landing screen: a header, then one of three layouts. */
export const PAGE = {width: 1092, height: 952}
export const HEAD_HEIGHT = 128

type Frame = [left: number, top: number, width: number, height: number]

const rows = (top: number, height: number, count: number, columns = 3): Frame[] => {
  const width = (PAGE.width - 60 - (columns - 1) * 15) / columns
  return Array.from({length: count}, (_, index) => [
    Math.round(30 + (index % columns) * (width + 15)),
    top + Math.floor(index / columns) * (height + 15),
    Math.round(width),
    height,
  ])
}

const arrangements: Record<number, Frame[]> = {
  9: [[30, 146, 508, 503], ...rows(146, 244, 8, 4).filter(([left]) => left > 540), ...rows(664, 244, 4, 4)],
  8: rows(146, 373, 8, 4),
  6: rows(146, 373, 6),
}

// biome-ignore format: one page a block
const weekly: AdPage[] = [
  {category: 'Featured', title: 'Big week, small prices', deals: [
    ['KX10005', 2], ['KX10001', 2], ['KX10101', 2], ['KX10307', 2], ['KX10416', 2],
    ['KX10217', 4], ['KX10423', 2], ['KX10108', 2], ['KX11108', 2],
  ]},
  {category: 'Food', title: 'Fill the pantry', deals: [
    ['KX10117', 4], ['KX10125', 2], ['KX10121', 5], ['KX10131', 2], ['KX10123', 2],
    ['KX10109', 2], ['KX10114', 5], ['KX10128', 2],
  ]},
  {category: 'Food', title: 'Snacks for everyone', deals: [
    ['KX10203', 2], ['KX10207', 2], ['KX10221', 2], ['KX10213', 4], ['KX10215', 2],
    ['KX10209', 2], ['KX10222', 2], ['KX10143', 2], ['KX10144', 2],
  ]},
  {category: 'Home', title: 'Clean as a whistle', deals: [
    ['KX10302', 2], ['KX10301', 2], ['KX10003', 2], ['KX10313', 2], ['KX10315', 1],
    ['KX10319', 2], ['KX10002', 2], ['KX10310', 2],
  ]},
  {category: 'Home', title: 'Happy at home', deals: [
    ['KX10411', 1], ['KX10409', 2], ['KX10414', 2], ['KX10404', 2], ['KX10420', 2],
    ['KX10422', 2],
  ]},
  {category: 'Beauty', title: 'Feel good for less', deals: [
    ['KX10506', 2], ['KX10501', 2], ['KX10514', 2], ['KX10507', 2], ['KX10515', 2],
    ['KX10518', 2], ['KX10525', 2], ['KX10512', 2],
  ]},
  {category: 'Family', title: 'For the whole crew', deals: [
    ['KX10801', 2], ['KX10601', 1], ['KX10701', 2], ['KX10812', 2], ['KX10609', 1],
    ['KX10807', 2], ['KX10603', 2], ['KX10703', 2], ['KX10810', 2],
  ]},
  {category: 'Party', title: 'Let’s celebrate', deals: [
    ['KX11001', 2], ['KX11006', 2], ['KX11010', 2], ['KX11004', 5], ['KX11011', 2],
    ['KX11008', 4], ['KX11012', 2], ['KX11007', 2],
  ]},
]

// biome-ignore format: one page a block
const partyBook: AdPage[] = [
  {category: 'Birthdays', title: 'Make a wish', deals: [
    ['KX11001', 2], ['KX11003', 2], ['KX11005', 2], ['KX11006', 2], ['KX11004', 5],
    ['KX11002', 2],
  ]},
  {category: 'Gifts', title: 'Wrap it up', deals: [
    ['KX11010', 2], ['KX11013', 2], ['KX10802', 2], ['KX11012', 2], ['KX10417', 2],
    ['KX10813', 1],
  ]},
]

// biome-ignore format: one page a block
const freshStart: AdPage[] = [
  {category: 'Get Organized', title: 'A place for everything', deals: [
    ['KX10404', 2], ['KX10405', 2], ['KX10406', 2], ['KX10408', 2], ['KX10309', 2],
    ['KX10315', 1],
  ]},
  {category: 'Feel Good', title: 'Start fresh', deals: [
    ['KX10527', 2], ['KX10520', 2], ['KX10516', 2], ['KX10418', 2], ['KX10426', 2],
    ['KX10112', 4],
  ]},
]

// biome-ignore format: one page a block
const westCoast: AdPage[] = [
  {category: 'Featured', title: 'Sunny side savings', deals: [
    ['KX10911', 1], ['KX10511', 2], ['KX10205', 2], ['KX10203', 2], ['KX10912', 2],
    ['KX10102', 2], ['KX10816', 2], ['KX10913', 2],
  ]},
]

export type Ad = {
  id: string
  name: string
  /** The large text on the cover. */
  headline: string
  /** The first and last day, relative to the first day of the current week. */
  runs: [from: number, to: number]
  storeNumbers?: string[]
  pages: AdPage[]
}

/** The weekly ad comes first, because Home shows the first one. */
export const ads: Ad[] = [
  {id: '7001', name: 'Weekly Ad', headline: 'Big week, small prices', runs: [0, 6], pages: weekly},
  {id: '7002', name: 'Party Book', headline: 'Party on a budget', runs: [-14, 20], pages: partyBook},
  {id: '7003', name: 'Fresh Start', headline: 'Tidy home, clear head', runs: [-7, 13], pages: freshStart},
  {
    id: '7101',
    name: 'West Coast Weekly',
    headline: 'Sunny side savings',
    runs: [0, 6],
    storeNumbers: ['1861', '1862'],
    pages: westCoast,
  },
]

const dealTexts = ([productId, pieces]: Deal) => {
  const {price, extras} = itemOf(productId)
  return {
    prePriceText: pieces > 1 ? `${pieces} for` : '',
    priceText: (pieces * (extras.sale ?? price)).toFixed(2),
    postPriceText: pieces > 1 ? '' : 'each',
  }
}

/** Each deal with its place on the page. */
export const placed = ({deals}: AdPage, pageId: string): AdProductData[] =>
  deals.map((deal, index) => {
    const [productId] = deal
    const [left, top, width, height] = arrangements[deals.length][index]
    return {
      id: `${pageId}${index + 1}`,
      productId,
      description: itemOf(productId).tagline,
      ...dealTexts(deal),
      // A card with a coupon shows no price.
      ...(index % 3 !== 0 && {couponIds: []}),
      left,
      top,
      width,
      height,
    }
  })
