/*
 * Renders the header and the empty page, then checks what their controls lead to, either by the
 * calls of a mock or by the route that is shown afterwards.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openWidget, shownRoute} from '@/test/openScreen'
import {KXHeader} from './KXHeader'
import {KXPlpSearchHeader} from './KXPlpSearchHeader'
import {PlpNoItems} from './PlpNoItems'

/**
 * Returns null for an absent part instead of throwing, which the check for the hidden scan button
 * needs.
 */
const part = (name: string) => screen.queryByTestId(`KXPlpSearchHeader:${name}`)

it('trades the scan button for Cancel while it takes text, and submits no empty text', async () => {
  const onSubmit = jest.fn()
  openWidget(<KXPlpSearchHeader onSelectedSuggestion={onSubmit} />)
  const input = await screen.findByPlaceholderText('Search Products and Coupons')
  fireEvent(input, 'focus')
  fireEvent(input, 'submitEditing')
  expect(part('scan')).toBeNull()

  fireEvent.changeText(input, 'tea')
  fireEvent(input, 'submitEditing')
  // Compares the whole list of calls, so a call from the earlier submit with empty text would fail
  // here too.
  expect(onSubmit.mock.calls).toEqual([['tea']])

  fireEvent.press(screen.getByText('Cancel'))
  expect(input).toHaveDisplayValue('')
  expect(part('scan')).toBeVisible()
})

// No handlers are passed to the header, so these routes come from `useSearchEntry`.
it.each([
  ['searchInput', {name: 'SearchProductListing'}],
  ['scan', {name: 'ScanProductScreen', params: {showBack: true}}],
])('leads from a page’s header by %s', async (name, route) => {
  openWidget(<KXHeader />)
  fireEvent.press(await screen.findByTestId(`KXPlpSearchHeader:${name}`))
  await waitFor(() => expect(shownRoute()).toMatchObject(route))
})

// The empty props stand for the coupon variant, which is what the defaults give.
it.each([
  [{isProducts: true}, 'No Products Found', 'MainCategory'],
  [{}, 'No Coupons Found', 'ExploreCouponCategoriesScreen'],
  [{isCartScreen: true}, 'Your Cart is Empty', 'TabShop'],
])('offers a way on from %o', async (props, title, route) => {
  openWidget(<PlpNoItems searchKeyword="zzz" {...props} />)
  expect(await screen.findByText(title)).toBeVisible()
  fireEvent.press(screen.getByTestId('PlpNoItems:Button'))
  expect(shownRoute()?.name).toBe(route)
})
