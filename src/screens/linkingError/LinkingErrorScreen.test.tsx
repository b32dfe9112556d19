/*
 * Opens the page through the app's navigation and checks where its presses lead, and that the
 * carousel depends on a sign-in. Routes are compared as shown on top of the stack.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute, signIn} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'

/**
 * Stored for the guest too, so that the empty list of requests there comes from the missing
 * sign-in and not from empty storage.
 */
const viewed = ['KX10005', 'KX10101', 'KX10217']

it.each([
  ['Search Products and Coupons', 'SearchProductListing', undefined],
  ['Explore Product Categories', 'TabShop', {screen: 'MainCategory', initial: false}],
])('leads on by "%s"', async (text, name, params) => {
  openScreen('linkingError')
  fireEvent.press(await screen.findByText(text))
  // Without params in the row, the name alone is compared.
  expect(shownRoute()).toMatchObject(params ? {name, params} : {name})
})

it('shows a signed-in shopper the products viewed last, and opens them', async () => {
  await signIn()
  LocalStorage.saveItem(StorageKeys.RECENTLY_VIEWED_PRODUCTS, viewed)
  openScreen('linkingError')
  expect(await screen.findByText('Recently Viewed Items')).toBeVisible()
  fireEvent.press(screen.getAllByTestId('ProductCarousal')[0])
  await waitFor(() => expect(shownRoute()).toMatchObject({name: 'ProductDetail'}))
})

it('asks for no products for a guest', async () => {
  LocalStorage.saveItem(StorageKeys.RECENTLY_VIEWED_PRODUCTS, viewed)
  openScreen('linkingError')
  expect(await screen.findByText('Oops! Page Not Found')).toBeVisible()
  expect(sandbox.requests('/product-exp-svc')).toEqual([])
})
