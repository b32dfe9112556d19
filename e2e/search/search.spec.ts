import {expect, expectScreen, fill, press, sendLink, shown, test} from '../journey'
import {brandList, searchFor, searchInput} from './steps'

test('from typeahead over the results to a product, and back', async ({page, launch, sandbox}) => {
  await launch({as: 'ann@example.com'})
  await sendLink(page, brandList)
  await expectScreen(page, 'PlpSearchResultScreen')
  await press(page, searchInput)
  await expect(page.getByText('Trending Searches')).toBeVisible()

  // The answer to the first letters comes last.
  sandbox.answer({method: 'GET', path: '/search-exp-svc/v1/search/keywords', delay: 1500})
  await fill(page, searchInput, 'pa')
  await expect.poll(() => sandbox.requests.some(({query}) => query.includes('keyword=pa&'))).toBe(true)
  await fill(page, searchInput, 'paper to')
  await expect(page.getByTestId('List:Title')).toHaveText(['Paper Towels'])
  await press(page, 'List:Title')

  await shown(page, 'ProductTile:ContentContainer:KX10001').getByText('Paper Towels, 6 Rolls').click()
  await expectScreen(page, 'ProductDetail')
  await shown(page, 'Screen:ProductDetail').getByRole('button', {name: /^back/i}).click()
  await expectScreen(page, 'PlpSearchResultScreen')

  await press(page, searchInput)
  await expect(shown(page, searchInput)).toHaveValue('Paper Towels')
  await expect(shown(page, searchInput)).toBeFocused()
  await press(page, 'KXPlpSearchHeader:cancel')
  await expect(shown(page, 'ProductTile:ContentContainer:KX10001')).toBeVisible()
  await press(page, 'KXPlpSearchHeader:backIcon')
  await expectScreen(page, 'Home')
})

test('a new search starts without the sort of the last', async ({page, launch}) => {
  await launch({as: 'guest'})
  await sendLink(page, brandList)
  await expectScreen(page, 'PlpSearchResultScreen')
  await press(page, searchInput)
  await searchFor(page, 'paper')
  await press(page, 'FilterAndSorting:SortButton')
  await page.getByText('Top-Rated').click()
  await press(page, 'SortModal:ShowResultsButton')
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Top-Rated')

  await press(page, searchInput)
  await searchFor(page, 'soda')
  await expect(shown(page, 'FilterAndSorting:SelectedSort')).toHaveText('Relevance')
  await expect(page.getByText('Lemon Lime Soda, 2 L').last()).toBeVisible()
})
