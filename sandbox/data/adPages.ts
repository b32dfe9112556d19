import {itemOf} from './catalogue'
import type {AdProductData} from './types'

/** The deal as it stands on the page: the words before and after the price, which comes without "$". */
type Deal = [productId: string, before: string, price: string, after?: string]
type AdPage = {category: string; title: string; deals: Deal[]}

/** A page has the shape of the landing's tile: a head, then one of three arrangements. */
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

// biome-ignore format: one deal a line
const weekly: AdPage[] = [
  {category: 'Featured', title: 'Big week, small prices', deals: [
    ['KX10005', '2 for', '4.00'],
    ['KX10001', '', '5.50', 'each'],
    ['KX10101', '3 for', '5.00'],
    ['KX10307', 'Only', '6.50'],
    ['KX10416', 'Second one', '3.00'],
    ['KX10217', '', '1.00', 'a pouch'],
    ['KX10423', 'Cozy price', '5.00'],
    ['KX10108', '', '3.75', 'for 24'],
    ['KX11108', 'Save now', '4.25'],
  ]},
  {category: 'Food', title: 'Fill the pantry', deals: [
    ['KX10117', '5 for', '5.00'],
    ['KX10125', '', '2.25', 'a box'],
    ['KX10121', '4 for', '3.50'],
    ['KX10131', '', '1.95', 'a jar'],
    ['KX10123', '', '1.50', 'each'],
    ['KX10109', 'Wake up for', '3.95'],
    ['KX10114', '6 for', '5.00'],
    ['KX10128', '', '2.00', 'each'],
  ]},
  {category: 'Food', title: 'Snacks for everyone', deals: [
    ['KX10203', '', '2.25', 'a bag'],
    ['KX10207', '2 for', '4.00'],
    ['KX10221', 'Movie night', '2.25'],
    ['KX10213', '4 for', '4.00'],
    ['KX10215', '', '2.50', 'a pouch'],
    ['KX10209', '', '1.95', 'a box'],
    ['KX10222', '', '1.75', 'a bag'],
    ['KX10143', 'In store only', '3.25'],
    ['KX10144', '2 for', '6.00'],
  ]},
  {category: 'Home', title: 'Clean as a whistle', deals: [
    ['KX10302', '', '3.25', 'for 75'],
    ['KX10301', '', '2.25', 'each'],
    ['KX10003', '2 for', '4.00'],
    ['KX10313', '', '1.50', 'for 6'],
    ['KX10315', 'Spin and save', '15.00'],
    ['KX10319', '', '4.50', 'for 40'],
    ['KX10002', '12 rolls', '6.50'],
    ['KX10310', '', '2.25', 'a box'],
  ]},
  {category: 'Home', title: 'Happy at home', deals: [
    ['KX10409', '2 for', '5.00'],
    ['KX10411', '', '9.95', 'each'],
    ['KX10404', '2 for', '10.00'],
    ['KX10414', '', '6.50', 'each'],
    ['KX10420', 'New', '6.00'],
    ['KX10422', '2 for', '9.00'],
  ]},
  {category: 'Beauty', title: 'Feel good for less', deals: [
    ['KX10506', '', '3.25', 'each'],
    ['KX10501', '2 for', '6.00'],
    ['KX10514', '', '1.75', 'each'],
    ['KX10507', '', '3.00', 'each'],
    ['KX10515', '', '2.00', 'for 4'],
    ['KX10518', '', '3.95', 'for 100'],
    ['KX10525', 'New shade', '3.50'],
    ['KX10512', '2 for', '5.00'],
  ]},
  {category: 'Family', title: 'For the whole crew', deals: [
    ['KX10801', 'Hug me for', '6.50'],
    ['KX10601', '15 lb', '12.00'],
    ['KX10701', '', '6.50', 'a pack'],
    ['KX10812', '', '7.50', 'for 80'],
    ['KX10609', '', '7.95', 'a bag'],
    ['KX10807', 'Game night', '7.00'],
    ['KX10603', '', '3.25', 'a box'],
    ['KX10703', '3 for', '5.00'],
    ['KX10810', '2 for', '5.00'],
  ]},
  {category: 'Party', title: 'Let’s celebrate', deals: [
    ['KX11001', '', '1.50', 'for 25'],
    ['KX11006', '2 for', '4.00'],
    ['KX11010', '3 for', '4.00'],
    ['KX11004', '', '1.00', 'for 8'],
    ['KX11011', '', '2.50', 'a roll'],
    ['KX11008', '2 for', '2.00'],
    ['KX11012', '', '1.50', 'for 25'],
    ['KX11007', '', '2.00', 'for 24'],
  ]},
]

// biome-ignore format: one deal a line
const partyBook: AdPage[] = [
  {category: 'Birthdays', title: 'Make a wish', deals: [
    ['KX11001', 'From', '2.00'], ['KX11003', '', '2.00', 'each'], ['KX11005', '', '2.50', 'for 10'],
    ['KX11006', '', '2.50', 'for 20'], ['KX11004', '', '1.00', 'for 8'], ['KX11002', '', '1.50', 'each'],
  ]},
  {category: 'Gifts', title: 'Wrap it up', deals: [
    ['KX11010', 'From', '1.50'], ['KX11013', 'New', '4.00'], ['KX10802', 'Soft price', '5.50'],
    ['KX11012', '', '1.50', 'for 25'], ['KX10417', '', '4.50', 'each'], ['KX10813', 'Big smile', '12.00'],
  ]},
]

// biome-ignore format: one deal a line
const freshStart: AdPage[] = [
  {category: 'Get Organized', title: 'A place for everything', deals: [
    ['KX10404', '', '6.00', 'each'], ['KX10405', 'Woven by hand', '8.00'], ['KX10406', '', '5.00', 'for 10'],
    ['KX10408', '', '4.00', 'for 10'], ['KX10309', 'Fresh sheets', '4.00'], ['KX10315', '', '15.00', 'each'],
  ]},
  {category: 'Feel Good', title: 'Start fresh', deals: [
    ['KX10520', '', '6.00', 'for 120'], ['KX10527', '', '2.50', 'each'], ['KX10516', '', '3.50', 'a liter'],
    ['KX10426', '', '8.00', 'each'], ['KX10418', '', '6.00', 'each'], ['KX10112', '', '1.75', 'a box'],
  ]},
]

// biome-ignore format: one deal a line
const westCoast: AdPage[] = [
  {category: 'Featured', title: 'Sunny side savings', deals: [
    ['KX10911', '', '12.00', 'each'], ['KX10511', '', '5.50', 'each'], ['KX10205', '2 for', '4.00'],
    ['KX10203', '2 for', '5.00'], ['KX10912', '', '5.50', 'each'], ['KX10102', '4 for', '5.00'],
    ['KX10816', '', '3.00', 'each'], ['KX10913', '', '3.50', 'each'],
  ]},
]

export type Ad = {
  id: string
  name: string
  /** Big words of the cover. */
  headline: string
  /** Days that it has run, and will run, seen from the first day of the week. */
  runs: [from: number, to: number]
  storeNumbers?: string[]
  pages: AdPage[]
}

/** The weekly ad comes first: the home shows it. */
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

/** Each deal with its place on the page. */
export const placed = ({deals}: AdPage, pageId: string): AdProductData[] =>
  deals.map(([productId, prePriceText, priceText, postPriceText = ''], index) => {
    const [left, top, width, height] = arrangements[deals.length][index]
    const {brand, tagline} = itemOf(productId)
    return {
      id: `${pageId}${index + 1}`,
      productId,
      description: `${brand} · ${tagline}`,
      prePriceText,
      priceText,
      postPriceText,
      left,
      top,
      width,
      height,
    }
  })
