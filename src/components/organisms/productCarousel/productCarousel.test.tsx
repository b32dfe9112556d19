/*
 * Renders the carousel and both paged cards inside a test app, presses them, and checks the texts,
 * the reported events and the route that ends up on screen. `mug` is the shared base product,
 * which each test extends with the fields it is about.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {openWidget, shownRoute} from '@/test/openScreen'
import {pressText} from '@/test/steps'
import type {ProductRecord} from '@/types/product'
import {GAManager} from '@/utils/GAManager'
import {KXProductCarouselType} from './carouselTypes'
import {KXProductCarousel} from './KXProductCarousel'
import {ProductTileCarousalItem} from './ProductTileCarousalItem'
import {ProductTileCarouselRenderItems} from './ProductTileCarouselRenderItems'

/**
 * It deliberately matters that there is no `fromOcc` key here: the last test tells a missing key
 * from one that is undefined.
 */
const mug: ProductRecord = {
  id: 'KX1',
  description: 'Mug',
  price: {currency: 'USD', displayPrice: 4, strikePrice: 5},
}

it('shows prices or the store-only message, and opens a product with its tags reported', async () => {
  const trackEvent = jest.spyOn(GAManager, 'trackEvent')
  // The second product keeps the prices 4 and 5, so its expected text also proves that the
  // store-only message replaces them. Its description checks the decoding of HTML entities.
  const data: ProductRecord[] = [
    {...mug, snapEligible: true, weeklyDeals: [{priceText: '3'}]},
    {...mug, id: 'KX2', description: 'Mac &amp; Cheese', stockStatus: 'IN_STORE_ONLY'},
  ]
  openWidget(
    <KXProductCarousel
      data={data}
      analyticsData={{carouselType: KXProductCarouselType.DAY_PART, carouselName: 'Morning'}}
    />,
  )
  const [first, second] = await screen.findAllByTestId('ProductCarousal')
  // The texts of the tile are joined in drawing order: price, former price, weekly deal,
  // description.
  expect(first).toHaveTextContent('$4.00$5.00$3 Mug')
  expect(second).toHaveTextContent('In Store OnlyMac & Cheese')

  fireEvent.press(first)
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX1'}})
  expect(trackEvent).toHaveBeenCalledWith(
    'product_clicks',
    expect.objectContaining({event_parameter10: 'Morning', event_parameter12: 'weeklydeals,SNAP'}),
  )
})

it('reports the place of a weekly-ad product, and nothing for one without a page', async () => {
  // Spying again on a method that is already spied on returns the same spy. Without `mockClear`,
  // clicks from the test above could remain in the list, which is compared as a whole below.
  const trackEvent = jest.spyOn(GAManager, 'trackEvent').mockClear()
  const data = [
    {id: 1, name: 'Soda', productId: 'KX1'},
    {id: 2, name: 'Ice'},
  ]
  openWidget(
    <KXProductCarousel data={data} analyticsData={{carouselType: KXProductCarouselType.WEEKLY_AD}} />,
  )
  await pressText('Ice')
  fireEvent.press(screen.getByText('Soda'))
  // Comparing the whole list also fixes its length, so this fails if pressing "Ice" reports
  // anything. "Soda" is first of two, hence place "0" and length "2".
  expect(trackEvent.mock.calls).toMatchObject([
    ['product_clicks', {event_parameter3: '0', event_parameter4: '2'}],
  ])
})

// The Zolvane card opens the page when the flag is missing but not when it is present and
// undefined, while the Kovex card needs it to be true.
it.each([
  ['Zolvane', {}, 'ProductDetail'],
  ['Zolvane', {fromOcc: undefined}, 'Home'],
  ['Kovex', {}, 'Home'],
  ['Kovex', {fromOcc: true}, 'ProductDetail'],
])('a tap on the %s card with %p ends on %s', async (brand, flag, route) => {
  const Card = brand === 'Kovex' ? ProductTileCarouselRenderItems : ProductTileCarousalItem
  openWidget(<Card item={{...mug, ...flag}} />)
  await pressText('Mug')
  expect(shownRoute()?.name).toBe(route)
})
