/*
 * Makes the inbox messages from a fixed table, dated relative to the time passed in, so their age
 * stays the same whenever they are requested. Each row supplies both the short text of the list
 * and the parts of the HTML body.
 */
import {daysFrom} from './clock'
import {picture} from './picture'
import type {MessageData} from './types'

/**
 * daysAgo may be a fraction, as in 0.1 for the newest message. banner is a file name under
 * banners/ without .svg.
 */
type Row = [
  daysAgo: number,
  isRead: boolean,
  banner: string,
  title: string,
  text: string,
  paragraphs: string[],
  link: [label: string, address: string],
]

// biome-ignore format: one message a block
const rows: Row[] = [
  [0.1, false, 'weekly-deals', 'Your new weekly ad is here', 'Snacks from $1 and candles from $4.50, today through Saturday.',
    ['Eight pages of deals are waiting. Our pick of the week: two bags of Crackleford chips for $5.', 'Prices are good while supplies last.'],
    ['See the weekly ad', 'kxshop://flyers']],
  [1.2, false, 'clip-and-save', 'Coupons that end this week', 'Don’t let $9 in savings run out.',
    ['Some of your coupons end in the next few days. Clip them now and show your barcode at the register.'],
    ['Show my coupons', 'kxshop://coupons/expiring']],
  [2.4, false, 'party-time', 'Party for under $20', 'Balloons, plates and hats. You bring the cake.',
    ['We put together everything for a birthday with ten guests, and it stays under twenty dollars.', 'Ask at the register: we fill balloons while you shop.'],
    ['Plan the party', 'kxshop://occasionLanding/birthday']],
  [5, true, 'stores', 'Know before you go', 'See the hours and services of every store.',
    ['Choose your store once, and the app shows its prices and its weekly ad.'],
    ['Find a store', 'kxshop://store']],
  [9, true, 'pets', 'New for tails and whiskers', 'Treats, toys and beds for good boys and serious cats.',
    ['Waggsby and Whiskerby have new treats in store. Our tasters are very satisfied.'],
    ['Shop pets', 'kxshop://categories/pets']],
  [20, true, 'welcome', 'Welcome to Kovex', 'Good to have you with us.',
    ['Good things, small prices: that’s all there is to it.', 'Clip your first coupon, choose your store and see this week’s deals.'],
    ['Clip a coupon', 'kxshop://coupons']],
]

/**
 * The ids follow the row order, m1 to m6, so a row added at the top renumbers the rest. daysAgo is
 * negated because daysFrom takes past days as negative numbers. title, paragraphs and label go
 * into the HTML unescaped, so they have to be written as valid HTML text.
 */
export const messages = (now: Date): MessageData[] =>
  rows.map(([daysAgo, isRead, banner, title, text, paragraphs, [label, address]], index) => ({
    id: `m${index + 1}`,
    title,
    text,
    sentAt: daysFrom(now, -daysAgo),
    isRead,
    html: [
      `<p><img src="${picture(`banners/${banner}.svg`)}" alt=""></p>`,
      `<h1>${title}</h1>`,
      ...paragraphs.map(paragraph => `<p>${paragraph}</p>`),
      `<p><a href="${address}">${label}</a></p>`,
    ].join(''),
  }))
