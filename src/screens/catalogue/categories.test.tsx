/*
 * Drives the catalogue screens through real navigation against sandboxed services. Each test opens
 * a route, presses what a shopper would press, then checks the route shown, the text on screen or
 * the requests recorded.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {pressText} from '@/test/steps'
import {navigationRef} from '@/navigation/navigationRef'
import {categories} from '@/sandbox/data/categories'

const TREE = '/category-exp-svc/v1/categories/shop-by-department'

it('loads an empty tree again on return, and a filled one never', async () => {
  sandbox.fail('GET', TREE, 404)
  openScreen('mainCategory')
  await screen.findByTestId('LoadFailure')
  // Featured categories come from a request of their own, so one can be pressed although the tree
  // failed.
  const [featured] = categories()[1].childCategories ?? []
  fireEvent.press(screen.getByText(featured.name))
  act(() => navigationRef.goBack())
  await pressText('Pets')
  expect(shownRoute()).toMatchObject({name: 'SubCategory', params: {rowItem: {id: 'pets'}}})
  act(() => navigationRef.goBack())
  await screen.findByText('Pets')
  // Three visits make two requests: the failed one, a repeat on the first return while the tree is
  // empty, and none on the second return, when it is filled.
  expect(sandbox.requests(TREE)).toHaveLength(2)
})

it('opens the whole of a linked category from its first row', async () => {
  openScreen('subCategory', {params: {isComingFromDeepLink: true, dataID: 'toys-kx?utm=1'}})
  await pressText('All Toys & Games Products')
  expect(shownRoute()).toMatchObject({
    name: 'ProductList',
    params: {rowItem: {id: 'kx-toys', showAll: true}, parentCategoryName: 'Toys & Games'},
  })
})

it('says so when a category is unknown', async () => {
  openScreen('subCategory', {rowItem: {id: 'nothing'}})
  expect(await screen.findByText('Category Not Found')).toBeVisible()
})

it('lists the products of a brand’s banner and reports a click for the product’s ad', async () => {
  openScreen('brandedLandingScreen', {params: {isComingFromDeepLink: true, dataID: 'crackleford'}})
  await screen.findByText('7 Products')
  fireEvent.press(screen.getByTestId('ProductTile:touchableFeedbackTestID:KX10201'))
  expect(shownRoute()).toMatchObject({name: 'ProductDetail', params: {productId: 'KX10201'}})
  // The click may be recorded after the press returns, hence the wait. toMatchObject also compares
  // array lengths, so a second matching request, such as an impression, would fail this.
  await waitFor(() =>
    expect(sandbox.requests('/marketing-exp-svc/v1/ads/')).toMatchObject([{body: {eventType: 'click'}}]),
  )
})
