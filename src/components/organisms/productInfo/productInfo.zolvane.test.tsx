/*
 * Checks the same kind of components under Zolvane's rules, where the sale and list price decide
 * what is shown and each badge word is turned into a badge by itself.
 */
import {render, screen} from '@testing-library/react-native'
import {KXProductBadge} from './KXProductBadge'
import {ProductDetailPrice} from './ProductDetailPrice'
import {renderBadgesZV} from './renderBadgesZV'

// The display price 1 and the strike price 9 are set only to show that neither is used.
it('prices by the sale and list price, not by the net-down values', () => {
  const price = {currency: 'USD', listPrice: 3.99, salePrice: 2.5, displayPrice: 1, strikePrice: 9}
  render(<ProductDetailPrice data={{id: 'ZV1', price}} />)
  expect(screen.getByTestId('ProductTile:SalePrice')).toHaveTextContent('$2.50')
  expect(screen.getByTestId('ProductTile:PastPrizeTestID:ZV1')).toHaveTextContent('$3.99 each')
})

// "Trending" has no localized text, so its pill is rendered empty; `hasBadgeZV` returns false for
// such a word.
it.each([
  ['sale', 'SALE'],
  ['CLEARANCE', 'CLEARANCE'],
  ['limitedQuantities', 'LIMITED QUANTITIES'],
  ['Trending', ''],
])('gives the word "%s" the pill "%s"', (word, text) => {
  render(renderBadgesZV(word))
  expect(screen.getByTestId('ProductTile:SaleBadge')).toHaveTextContent(text)
})

it('has none of the pills of Kovex alone', () => {
  render(<KXProductBadge badge="Sale NEW TAVLO COUPON" />)
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(['SALE'])
})
