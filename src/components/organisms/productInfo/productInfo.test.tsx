/*
 * Renders the product components under Kovex's rules and checks their visible text, colours and
 * labels. Many cases go through `textOf`, which flattens an element to one string, so an expected
 * value such as "$5.00each" lists the texts in render order with no gaps between them. The stars
 * have no text and are read by their testIDs instead.
 */
import {render, screen} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {Core} from '@/components/tokens/colors'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import type {ProductRecord} from '@/types/product'
import {KXProductBadge} from './KXProductBadge'
import {Price} from './Price'
import {ProductDetailPrice} from './ProductDetailPrice'
import {ProductTileRating} from './ProductTileRating'
import {joinNameAndDescription, ProductDescription, ProductTitle} from './productTexts'
import {StarRatingDisplay} from './StarRatingDisplay'
import {WeeklyDealsTag} from './WeeklyDealsTag'

/**
 * Joins the `children` of each text that has at least one character. Children given as an array
 * would be joined with commas, so this suits texts made of a single string.
 */
const textOf = (element: ReactElement) => {
  render(element)
  return screen
    .queryAllByText(/./)
    .map(text => text.props.children)
    .join('')
    .trim()
}

/**
 * `price` is spread last, so a case can replace the default currency, as the CAD one does.
 */
const usd = (price: ProductRecord['price']) => ({id: 'KX1', price: {currency: 'USD', ...price}})

// A price wins over the stock status: with a list price, OUT_OF_STOCK still shows $5.00. `usd({})`
// has a price object without amounts, which doesn't count as a missing price, so it shows nothing
// instead of "Price Unavailable".
it.each<[ProductRecord, string]>([
  [usd({listPrice: 5}), '$5.00each'],
  [usd({listPrice: 3.99, salePrice: 2.5}), '$2.50eachWas: $3.99 each'],
  [usd({salePrice: 2.5}), '$2.50each'],
  [usd({listPrice: 2.999}), '$3.00each'],
  [usd({listPrice: 4, currency: 'CAD'}), '4.00each'],
  [usd({}), ''],
  [{...usd({listPrice: 5}), stockStatus: 'OUT_OF_STOCK'}, '$5.00each'],
  [{id: 'KX1', stockStatus: 'OUT_OF_STOCK'}, 'Price Unavailable'],
  [{id: 'KX1', stockStatus: 'IN_STORE_ONLY'}, 'In Store Only'],
])('prices the tile of %j as "%s"', (product, text) => {
  expect(textOf(<Price item={product} />)).toBe(text)
})

// A sale price alone is no reduction, so the sale colour needs a list price beside it.
it.each([
  [{listPrice: 3.99, salePrice: 2.5}, Core.Support.sale],
  [{salePrice: 2.5}, Core.Neutral.n90],
])('colours the price %j', (price, color) => {
  render(<Price item={usd(price)} />)
  expect(screen.getByText('2')).toHaveStyle({color})
})

it('speaks of missing stock only when that is the reason', () => {
  render(<Price item={{id: 'KX1', stockStatus: 'IN_STORE_ONLY'}} />)
  expect(screen.getByTestId('ProductTile:OutOfStockForStore')).toHaveAccessibleName('In Store Only')
})

// "constructor" is a name that every plain object inherits, so a lookup by property would find
// something, while the `Map` in `useNetDownPricing` doesn't. The list price of 9 must not show up
// in any row.
it.each([
  ['{"NET":"with coupon"}', 'NET', '$4.00with coupon$5.00was'],
  ['{"NET":"with coupon"}', 'constructor', '$4.00$5.00was'],
  ['no JSON', 'NET', '$4.00$5.00was'],
])('with the messages %s shows the subtext %s as "%s"', (_value, subtext, text) => {
  // Has to come before the render, since the hook reads the stored messages only on mount.
  LocalStorage.saveItem(StorageKeys.NET_DOWN_PRICING_SUBTEXT, {value: {_value}})
  expect(
    textOf(<ProductDetailPrice data={usd({listPrice: 9, displayPrice: 4, strikePrice: 5, subtext})} />),
  ).toBe(text)
})

// The last row shows that the pills have an order of their own and don't follow the order of the
// words.
it.each([
  ['Clearance Sale', 'CLEARANCESALE'],
  ['SALE', ''],
  ['NEWEST', 'NEW!'],
  ['TAVLO COUPON', 'TAVLO COUPON'],
  ['TRENDING BESTSELLER', 'BESTSELLERTRENDING'],
])('gives the badge word "%s" the pills "%s"', (badge, pills) => {
  expect(textOf(<KXProductBadge badge={badge} />)).toBe(pills)
})

/**
 * Reduces the stars to their first letters, so "FFFFH" means four full and one half.
 * `includeHiddenElements` lets the query find them inside their `aria-hidden` row.
 */
const stars = () =>
  screen
    .getAllByTestId(/Star$/, {includeHiddenElements: true})
    .map(star => star.props.testID[0])
    .join('')

// Full, half and empty stars
it.each([
  [undefined, '0', 'EEEEE', 'EEEEE'],
  [0.3, '0.3', 'EEEEE', 'HEEEE'],
  [4, '4', 'FFFFE', 'FFFFE'],
  [4.49, '4.4', 'FFFFE', 'FFFFH'],
  [4.5, '4.5', 'FFFFH', 'FFFFH'],
  [5, '5', 'FFFFF', 'FFFFF'],
])('shows the rating %s as %s, %s on a tile and %s elsewhere', (rating, text, onTile, elsewhere) => {
  render(<ProductTileRating availableStars={rating} />)
  expect(screen.getByTestId('Rating:averageRatingTextTestID')).toHaveTextContent(text)
  expect(stars()).toBe(onTile)
  // `screen` now refers to this second render, so the stars of the tile above aren't counted
  // again.
  render(<StarRatingDisplay rating={rating} />)
  expect(stars()).toBe(elsewhere)
})

it.each([
  [[{prePriceText: '2 for', priceText: '4.00', postPriceText: 'each'}], '2 for $4.00 each'],
  [[{}, {}], 'Weekly Deals Available'],
  [[{}], ''],
  [undefined, ''],
])('tags the deals %j as "%s"', (deals, text) => {
  expect(textOf(<WeeklyDealsTag weeklyDealsData={deals} />)).toBe(text)
})

it('decodes the entities of title and description', () => {
  expect(textOf(<ProductTitle data={{id: 'KX1', name: 'Mac &amp; Cheese'}} />)).toBe('Mac & Cheese')
  expect(textOf(<ProductDescription data={{id: 'KX1', description: 'Mac &amp; Cheese, 7 oz'}} />)).toBe(
    'Mac & Cheese, 7 oz',
  )
})

// "Acme Teapot" doesn't repeat "Acme Tea", because a word character follows the match, so only the
// brand is dropped. In the last row the name's trailing space is trimmed before the comparison.
it.each([
  ['Mug', 'Blue', 'Mug,Blue'],
  [undefined, 'Blue', 'Blue'],
  ['Mug', 'Mug in blue', 'Mug in blue'],
  ['Acme Mug', 'Acme cup in blue', 'Acme Mug,cup in blue'],
  ['Acme Green Tea', 'Acme tea tree oil soap', 'Acme Green Tea,tea tree oil soap'],
  ['Acme Tea', 'Acme Teapot in blue', 'Acme Tea,Teapot in blue'],
  ['Acme Tea ', 'Acme Tea in bags', 'Acme Tea in bags'],
])('joins the name %s and the description %s as %s', (name, description, line) => {
  expect(joinNameAndDescription({id: 'KX1', name, description, brand: 'Acme'})).toBe(line)
})
