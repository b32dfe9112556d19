/*
 * Builds the two Home documents, kovexHome and zolvaneHome, as ordered arrays of blocks. Small
 * builders such as banner, categoryLink and hotButton return plain objects with a link from
 * links.ts spread into their own fields, and the block constants combine these. It is all computed
 * once, when the module loads. Both arrays point to several of the same block objects, so editing
 * a shared block changes both pages.
 */
import {lighter, tints} from '@/sandbox/pictures/colors'
import {itemOf} from '../catalogue'
import {categoryTint} from '../categories'
import {upcOf} from '../upc'
import {appLink, frameLink, type Link, webLink} from './links'

/**
 * The compiler checks only type. Other fields may have any name and value, so a misspelt field in
 * a block isn't reported.
 */
type Block = {type: string; [field: string]: unknown}

/**
 * Numbers are written without the prefix: ids(10109, 10125) gives ['KX10109', 'KX10125'], in the
 * order given.
 */
const ids = (...numbers: number[]) => numbers.map(number => `KX${number}`)
/**
 * The Product Carousal blocks list UPCs, while timeOfDay and promoted list ids. The lookup runs
 * while this module loads, so each number has to belong to a catalogue item.
 */
const upcs = (...numbers: number[]) => ids(...numbers).map(id => upcOf(itemOf(id)))

/**
 * link is spread after the defaults and more comes last, so a caller can add fields, such as a
 * description, or replace a default. The breakfast banner in zolvaneHome passes textColor
 * '#282524' and so overrides the white set here.
 */
const banner = (image: string, title: string, subTitle: string, ctaLabel: string, link: Link, more = {}) => ({
  name: title,
  appAltText: `${title} ${subTitle}`,
  analyticsName: 'promoted_banner_click',
  appImage: `banners/${image}.svg`,
  title,
  titleFontSize: 16,
  subTitle,
  subtitleFontSize: 24,
  textColor: '#FFFFFF',
  ctaLabel,
  buttonBackgroundColor: '#FFFFFF',
  buttonTextColor: '#002066',
  buttonFontSize: 14,
  ...link,
  ...more,
})

const categoryLink = (id: string, name: string, more = {}) => ({
  id,
  name,
  title: name,
  image: `categories/${id}.svg`,
  ...appLink(`products/${id}`),
  ...more,
})

/** The border has the colour of the picture's background. */
const framedLink = (id: string, name: string, more = {}) => {
  const borderColor = tints[categoryTint(id)]
  // more follows the border fields, and categoryLink spreads the merged object last, so a caller's
  // value wins over both the frame and the basic fields.
  return categoryLink(id, name, {
    borderThickness: '2',
    borderColor,
    backgroundColor: lighter(borderColor, 0.55),
    ...more,
  })
}

const carousel: Block = {
  type: 'Content Carousel',
  homeBanner: [
    banner('home-deals', 'This week', 'Big week, small prices', 'See the deals', appLink('flyers')),
    banner('home-cozy', 'New in', 'Warm rooms, low prices', 'Get cozy', appLink('occasionLanding/cozy'), {
      showDescription: true,
      description: 'Blankets from $5',
      descriptionFontSize: 13,
    }),
    banner('home-party', 'Birthdays', 'A party under $20', 'Plan it', appLink('occasionLanding/birthday')),
  ],
}

const hotButton = (title: string, icon: string, buttonBgColor: string, link: Link) => ({
  title,
  imageUrl: `icons/${icon}.svg`,
  buttonBgColor,
  ...link,
})

// biome-ignore format: one line per button
const hot = {
  whatsNew: hotButton("What's New",    'sparkles',         '#FFEFE5', appLink('whatNew')),
  account:  hotButton('My Account',    'person-blue',      '#FFEFE5', appLink('account')),
  weeklyAd: hotButton('Weekly Ad',     'newspaper-orange', '#DCE8FB', appLink('flyers')),
  list:     hotButton('Shopping List', 'list-teal',        '#CDEBE4', appLink('shoppingList')),
  coupons:  hotButton('Coupons',       'coupon-red',       '#FDE3E1', appLink('coupons')),
  stores:   hotButton('Find a Store',  'storeFront-teal',  '#FDF1C9', appLink('store')),
  help:     hotButton('Help',          'megaphone-blue',   '#ECE5F8', frameLink('faq-general')),
}

const hotButtons: Block = {
  type: 'Hot Buttons',
  buttons: [hot.whatsNew, hot.weeklyAd, hot.list, hot.coupons, hot.stores, hot.help],
}

/** Zolvane has neither stories nor shopping lists, and no account tab while e-commerce is enabled. */
const zolvaneHotButtons: Block = {
  type: 'Hot Buttons',
  buttons: [hot.account, hot.weeklyAd, hot.coupons, hot.stores, hot.help],
}

/**
 * Both homes use this block. Each part of the day has its own title, products and link, because
 * appLink is spread inside the part and not on the block. The block carries all three parts; none
 * is chosen here.
 */
const timeOfDay: Block = {
  type: 'Time of Day Product Carousel',
  morning: {
    carouselTitle: 'Good Morning Starts Here',
    productList: ids(10109, 10125, 10106, 10128, 10131, 10111, 10127, 10130),
    ctaLabel: 'View All',
    ...appLink('products/breakfast'),
  },
  afternoon: {
    carouselTitle: 'Afternoon Pick-Me-Ups',
    productList: ids(10005, 10207, 10217, 10101, 10215, 10223, 10206, 10214),
    ctaLabel: 'View All',
    ...appLink('products/snacks'),
  },
  evening: {
    carouselTitle: 'Easy Evenings',
    productList: ids(10416, 10221, 10423, 10113, 10807, 10117, 10122, 10123),
    ctaLabel: 'View All',
    ...appLink('occasionLanding/cozy'),
  },
}

const cleaningCarousel: Block = {
  type: 'Product Carousal',
  promoTitle: 'Shine for small change',
  promoCopy: 'Sprays, wipes and sponges from $2. Music not included.',
  promoImage: '/pictures/banners/promo-clean.svg',
  ctaCopy: 'Shop cleaning',
  ctaButtonWidth: 130,
  leftSideWidth: '50%',
  rightSideWidth: '50%',
  primaryCTA: true,
  titleFontBold: true,
  carousalTitle: 'Cleaning Favorites',
  ctaLabel: 'View All',
  productList: upcs(10302, 10301, 10003, 10313, 10307, 10317, 10306, 10001),
  ...appLink('categories/cleaning-supplies'),
}

const breakfastCarousel: Block = {
  type: 'Product Carousal',
  promoTitle: 'Breakfast for the whole crew',
  promoCopy: 'Cereal, juice and pancakes for less than a drive-through.',
  promoImage: '/pictures/banners/promo-breakfast.svg',
  ctaCopy: 'Fill the bowls',
  ctaButtonWidth: 130,
  leftSideWidth: '50%',
  rightSideWidth: '50%',
  RTL: true,
  carousalTitle: 'Breakfast Table',
  ctaLabel: 'View All',
  productList: upcs(10125, 10126, 10106, 10128, 10129, 10131, 10151),
  ...appLink('products/breakfast'),
}

/**
 * Each card sets exactly one of darkText, whiteText and blueText to go with its backgroundColor,
 * and only the full cards have a price. The first three links end in birthday, cozy and picnic,
 * which are also keys in occasions.ts, so renaming a key there means changing the link here.
 */
const occasions: Block = {
  type: 'Occasion Driver',
  occasionData: [
    {
      id: 1,
      templateType: 'full',
      imageUrl: 'occasions/card-birthday.svg',
      title: 'Birthday in a Bag',
      price: '$20',
      description: 'Balloons, plates, hats and a gift bag',
      ctaTitle: 'Start the party',
      darkText: true,
      backgroundColor: '#F08DB0',
      ...appLink('occasionLanding/birthday'),
    },
    {
      id: 2,
      templateType: 'half',
      imageUrl: 'occasions/card-cozy.svg',
      title: 'Cozy Nights',
      description: 'Candles, cocoa and a blanket to share',
      ctaTitle: 'Get cozy',
      whiteText: true,
      backgroundColor: '#6B2F12',
      ...appLink('occasionLanding/cozy'),
    },
    {
      id: 3,
      templateType: 'full',
      imageUrl: 'occasions/card-picnic.svg',
      title: 'Picnic for Four',
      price: '$25',
      description: 'Just add ants. Or better, don’t.',
      ctaTitle: 'Pack the cooler',
      blueText: true,
      backgroundColor: '#8CC63E',
      ...appLink('occasionLanding/picnic'),
    },
    {
      id: 4,
      templateType: 'half',
      imageUrl: 'occasions/card-school.svg',
      title: 'Back to Class',
      description: 'The whole list, and change for lunch',
      ctaTitle: 'See school supplies',
      hideArrow: true,
      darkText: true,
      backgroundColor: '#F6C91F',
      ...appLink('categories/school'),
    },
  ],
}

/**
 * homeBanner is a single banner here, but an array of banners in a Content Carousel.
 */
const trendingHome: Block = {
  type: 'Trending Categories',
  homeBanner: banner(
    'home-kitchen',
    'Trending',
    'Small changes at home',
    'Shop home',
    appLink('categories/household'),
  ),
  content: [
    framedLink('decor', 'Candles & Décor'),
    framedLink('bed-bath', 'Bed & Bath'),
    framedLink('storage', 'Storage'),
    framedLink('kitchen', 'Kitchen'),
    framedLink('outdoor', 'Outdoor'),
  ],
}

/**
 * roundedSquare passes through the more argument of framedLink and then of categoryLink into each
 * tile.
 */
const trendingPlay: Block = {
  type: 'Trending Categories',
  homeBanner: banner('home-play', 'Trending', 'Rainy-day rescue', 'Shop toys', appLink('categories/toys-kx')),
  content: [
    framedLink('plush', 'Plush', {roundedSquare: true}),
    framedLink('games', 'Games', {roundedSquare: true}),
    framedLink('vehicles', 'Cars & Building', {roundedSquare: true}),
    framedLink('outdoor-toys', 'Outdoor Play', {roundedSquare: true}),
  ],
}

const finds: Block = {
  type: 'Thrilling Finds',
  header: 'Thrilling Finds Under $3',
  content: [
    categoryLink('candy', 'Candy'),
    categoryLink('gift-wrap', 'Gift Wrap'),
    categoryLink('writing', 'Pens & Crafts'),
    categoryLink('balloons', 'Balloons'),
    categoryLink('oral', 'Oral Care'),
    categoryLink('canned', 'Pantry'),
    categoryLink('cat', 'Cat Treats'),
    categoryLink('tableware', 'Party Plates'),
  ],
}

const promoted: Block = {
  type: 'Promoted Products Carousel',
  carousalTitle: 'New on the Shelf',
  ctaLabel: 'View All',
  productList: ids(10813, 11106, 10218, 10420, 10525, 11312, 11211, 10104),
  ...appLink('categories/electronics'),
}

const quickTiles: Block = {
  type: 'Quick Tiles',
  tiles: [
    {
      title: 'Stores near you',
      subtitle: 'See their hours and services',
      image: 'icons/storeFront-orange-tile.svg',
      ...appLink('store'),
    },
    {
      title: 'Digital coupons',
      subtitle: 'Clip now, save at the register',
      image: 'icons/coupon-red-tile.svg',
      ...appLink('coupons'),
    },
    {
      title: 'Questions?',
      subtitle: 'Answers to what shoppers ask',
      image: 'icons/app-teal-tile.svg',
      ...webLink('faq-general'),
    },
  ],
}

const ownBrands = ['Plumefold', 'Pottersby', 'Glimmerly', 'Waggsby', 'Emberlane', 'Whoopla', 'Snugglekin']

/**
 * The ids follow the position in ownBrands, from 1 for Plumefold to 7 for Snugglekin. Inserting a
 * name renumbers those after it.
 */
const family: Block = {
  type: 'familyBrands',
  brandItems: ownBrands.map((name, index) => ({
    id: index + 1,
    name,
    image: `brands/${name}.svg`,
    ...appLink(`brands/${name}`),
  })),
}

/**
 * For blocks that need no fields besides their type: plain('Ad') gives {type: 'Ad'}. The string
 * reaches the document exactly as written, spelling and capitals included.
 */
const plain = (type: string): Block => ({type})

/** Kovex's Home may have only one of the two category blocks, because both show the categories requested last. */
export const kovexHome: Block[] = [
  {type: 'Menu Banner', content: 'homeMenu'},
  carousel,
  hotButtons,
  plain('Tavlo Coupons Carousal'),
  plain('Featured Weekly Ad'),
  plain('Banner Ad Carousal'),
  timeOfDay,
  {
    type: 'Top Categories',
    header: 'Top Categories',
    components: ['snacks', 'household', 'party', 'beauty', 'pets', 'kx-toys', 'food'],
  },
  plain('expiringSoonCoupon'),
  cleaningCarousel,
  occasions,
  plain('Ad'),
  trendingHome,
  plain('FAVORITE_SHOPPING_LIST_CAROUSEL'),
  promoted,
  finds,
  plain('RECENTLY_VIEWED_PRODUCT_CAROUSEL'),
  trendingPlay,
  quickTiles,
  breakfastCarousel,
  plain('Ads and Books'),
  family,
  plain('Banner CTA'),
  plain('Explore All Product Categories Tile'),
]

/**
 * Like kovexHome, this has one category block, but Coupon Categories in place of Top Categories.
 * timeOfDay, occasions, finds and others are the same objects as there; trendingHome and
 * breakfastCarousel are left out.
 */
export const zolvaneHome: Block[] = [
  {type: 'Menu Banner', content: 'homeMenu'},
  {
    type: 'Content Carousel',
    homeBanner: [
      banner(
        'home-breakfast',
        'This week',
        'Breakfast for less',
        'Shop breakfast',
        appLink('products/breakfast'),
        {textColor: '#282524'},
      ),
      banner('home-play', 'Family time', 'Fun starts at $3', 'Shop toys', appLink('categories/toys-kx')),
    ],
  },
  zolvaneHotButtons,
  plain('Featured Weekly Ad'),
  timeOfDay,
  {
    type: 'Coupon Categories',
    header: 'Shop by Category',
    components: ['food', 'cleaning-supplies', 'baby', 'household', 'pets'],
  },
  cleaningCarousel,
  occasions,
  trendingPlay,
  promoted,
  finds,
  plain('Ads and Books'),
  family,
  quickTiles,
  plain('Banner CTA'),
  plain('Explore All Product Categories Tile'),
]
