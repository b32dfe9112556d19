/*
 * Turns a compact table of occasions into one document of blocks per occasion, and holds the menus
 * that such pages name. For each entry, blocks lays out a fixed sequence of blocks, using products
 * for the two product carousels and categoryBlock for the two category rows. The result is keyed
 * by document path and built once, when the module loads.
 */
import {appLink, webLink} from './links'

type Occasion = {
  /**
   * The last part of a key in menus below. Occasions may share a menu: cozy uses homeMenu.
   */
  menu: string
  /**
   * File names under occasions/, without .svg. The first belongs to the upper category row and the
   * second to the lower one, and titles and categories are paired in the same way.
   */
  headers: [first: string, second: string]
  titles: [first: string, second: string]
  /** For titles on a light picture. */
  darkText?: boolean
  /**
   * The first category of each group also supplies the link of the product carousel that follows
   * that row, so a group can't be empty and its order matters. For birthday, these links are
   * products/balloons and products/plush.
   */
  categories: [first: [id: string, name: string][], second: [id: string, name: string][]]
  text: [title: string, text: string]
  /**
   * The title comes first, then the product numbers without their KX prefix.
   */
  bestSelling: [title: string, ...productNumbers: number[]]
  more: [title: string, ...productNumbers: number[]]
  coupons: number[]
}

// biome-ignore format: one occasion a block
const occasions: Record<string, Occasion> = {
  birthday: {
    menu: 'birthdayMenu',
    headers: ['birthday', 'birthday-gifts'],
    titles: ['Make a wish. We’ll do the rest.', 'Gifts they’ll actually keep'],
    darkText: true,
    categories: [
      [['balloons', 'Balloons'], ['tableware', 'Plates & Cups'], ['candy', 'Candy'], ['drinks', 'Drinks']],
      [['plush', 'Plush'], ['games', 'Games'], ['vehicles', 'Cars & Building'], ['gift-wrap', 'Gift Wrap']],
    ],
    text: ['A party for ten, under $20', 'Two packs of balloons, one banner, plates, cups and hats. You bring the cake and the camera.'],
    bestSelling: ['Party Bestsellers', 11001, 11006, 11004, 11007, 11003, 11005, 11008],
    more: ['Goody Bag Fillers', 10217, 10219, 11301, 10810, 10218, 10817],
    coupons: [500140, 500141, 500117, 500136, 500139],
  },
  picnic: {
    menu: 'picnicMenu',
    headers: ['picnic', 'picnic-games'],
    titles: ['Pack light, eat well', 'After the sandwiches'],
    darkText: true,
    categories: [
      [['chips', 'Chips & Dips'], ['drinks', 'Drinks'], ['cookies', 'Cookies'], ['paper', 'Plates & Napkins']],
      [['outdoor-toys', 'Outdoor Play'], ['summer', 'Summer Fun'], ['outdoor', 'Outdoor']],
    ],
    text: ['The ten-minute picnic', 'One bag of chips, one dip, something sweet, something cold. Find some grass. Done.'],
    bestSelling: ['Picnic Bestsellers', 10005, 10205, 10101, 10403, 10207, 10911, 10222],
    more: ['For Sun & Shade', 10511, 10912, 10914, 10007, 10913, 10108],
    coupons: [500103, 500108, 500145, 500115],
  },
  cozy: {
    menu: 'homeMenu',
    headers: ['cozy', 'cozy-evening'],
    titles: ['Stay in. It’s nice here.', 'Something warm to hold'],
    categories: [
      [['decor', 'Candles'], ['bed-bath', 'Blankets'], ['socks', 'Warm Socks'], ['games', 'Games']],
      [['coffee-tea', 'Coffee & Tea'], ['canned', 'Soup'], ['nuts', 'Popcorn']],
    ],
    text: ['Lights low, feet up', 'A candle, a blanket and a bowl of popcorn cost less than two movie tickets.'],
    bestSelling: ['Cozy Bestsellers', 10423, 10416, 11203, 10113, 10417, 10221, 11204],
    more: ['Soup Season', 10117, 10149, 10209, 10148, 10409, 10112],
    coupons: [500124, 500111, 500118, 500125],
  },
}

/**
 * Splits the title from the numbers, so ['Soup Season', 10117, 10149] gives that carouselTitle and
 * the list KX10117, KX10149. The caller adds the link.
 */
const products = ([carouselTitle, ...numbers]: [string, ...number[]]) => ({
  carouselTitle,
  productList: numbers.map(number => `KX${number}`),
  ctaLabel: 'View All',
})

const blocks = ({
  menu,
  headers,
  titles,
  darkText = false,
  categories,
  text,
  bestSelling,
  more,
  coupons,
}: Occasion) => {
  // Exactly one of the two flags is true. cozy sets no darkText, so it gets the default false and
  // with it whiteText true.
  const colors = {darkText, whiteText: !darkText}
  // index counts from 0 but the slot in the type counts from 1, so categoryBlock(1) makes
  // OCCASION_CATEGORY_CAROUSAL_SLOT_2 from headers[1], titles[1] and categories[1]. Only this
  // second row sets bannerImage to true.
  const categoryBlock = (index: number) => ({
    type: `OCCASION_CATEGORY_CAROUSAL_SLOT_${index + 1}`,
    occasionHeader: {
      appImage: `occasions/${headers[index]}.svg`,
      title: titles[index],
      bannerImage: index === 1,
      ...colors,
    },
    content: categories[index].map(([id, name]) => ({
      id,
      name,
      image: `categories/${id}.svg`,
      borderThickness: '1',
      borderColor: '#DBD8D7',
      backgroundColor: '#FFFFFF',
      ...appLink(`products/${id}`),
    })),
    showDivider: true,
  })
  // Both product carousels keep their fields and link inside contents, while the category rows
  // have theirs at the top level.
  return [
    {type: 'Menu Banner', content: menu},
    categoryBlock(0),
    {
      type: 'OCCASION_BEST_SELLING_SLOT_1',
      contents: {...products(bestSelling), ...appLink(`products/${categories[0][0][0]}`)},
    },
    {type: 'OCCASION_TEXT_01', contents: {title: text[0], text: text[1], centerText: true}},
    {
      type: 'OCCASION_RELATED_COUPON_SLOT_1',
      contents: {couponList: coupons, carouselTitle: 'Coupons That Fit', ctaLabel: 'View All'},
    },
    categoryBlock(1),
    {
      type: 'OCCASION_BEST_SELLING_SLOT_2',
      contents: {...products(more), ...appLink(`products/${categories[1][0][0]}`)},
    },
    {type: 'Ad'},
  ]
}

/**
 * The key of an occasion becomes its file name: picnic is stored under
 * KX/mapp/screens/occasions/picnic.json.
 */
export const occasionDocuments = Object.fromEntries(
  Object.entries(occasions).map(([name, occasion]) => [
    `KX/mapp/screens/occasions/${name}.json`,
    blocks(occasion),
  ]),
)

/** The rows of links at the top of a page. */
export const menus = {
  'KX/mapp/fragment/menuBanner/homeMenu': {
    menuItems: [
      {title: 'Weekly Ad', ...appLink('flyers')},
      {title: 'Coupons', ...appLink('coupons')},
      {title: 'Party', ...appLink('occasionLanding/birthday')},
      {title: 'Snacks', ...appLink('categories/snacks')},
      {title: 'Help', ...webLink('faq-general')},
    ],
  },
  'KX/mapp/fragment/menuBanner/birthdayMenu': {
    menuItems: [
      {title: 'Balloons', ...appLink('products/balloons')},
      {title: 'Tableware', ...appLink('products/tableware')},
      {title: 'Gift Wrap', ...appLink('products/gift-wrap')},
      {title: 'Toys', ...appLink('categories/toys-kx')},
    ],
  },
  'KX/mapp/fragment/menuBanner/picnicMenu': {
    menuItems: [
      {title: 'Snacks', ...appLink('categories/snacks')},
      {title: 'Drinks', ...appLink('products/drinks')},
      {title: 'Outdoor', ...appLink('products/outdoor')},
    ],
  },
}
