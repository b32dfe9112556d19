/*
 * Checks the search screen from typing to choosing a term: the requests sent, the marking of the
 * typed text, the params given to the results, and the stored previous terms. `open` waits for the
 * trending section, so an answer set after it reaches the typeahead request and not the trending
 * one.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openScreen, shownRoute} from '@/test/openScreen'
import {sandbox} from '@/test/sandbox'
import {LocalStorage} from '@/localStorage/kxStorage'

const keywords = '/search-exp-svc/v1/search/keywords'
/**
 * Trending and typeahead requests share one path and differ in `type`. Comparing the whole decoded
 * query also reveals a term that was split: an unencoded 'A&W' would give the keyword 'A' and a
 * stray key 'W'.
 */
const typeaheads = () =>
  sandbox
    .requests(keywords)
    .map(({query}) => Object.fromEntries(new URLSearchParams(query)))
    .filter(({type}) => type === 'TYPEAHEAD')

const open = async (params?: object) => {
  openScreen('searchProductListing', params)
  await screen.findByText('Trending Searches')
}
const type = (text: string) => fireEvent.changeText(screen.getByTestId('KXPlpSearchHeader:searchInput'), text)

it('sends what is typed as one value, from the second character on', async () => {
  await open()
  type('A')
  type('A&W 100% #5')
  // Exactly one request: the single 'A' is below the minimum of two characters and sends none.
  await waitFor(() => expect(typeaheads()).toEqual([{keyword: 'A&W 100% #5', type: 'TYPEAHEAD'}]))
})

it('marks the typed text literally, and searches and keeps the term in title case', async () => {
  await open({screenName: 'SearchCoupons'})
  sandbox.answer({method: 'GET', path: keywords, status: 200, body: {keywords: ['HOME (DECOR)']}})
  // The open bracket would be an invalid pattern if the text went into a regular expression
  // unescaped.
  type('e (')
  const pieces = await screen.findAllByTestId('ListHighlitedName:TestID')
  // 'HOME (DECOR)' is shown as 'Home (decor)' and cut around the match, which ignores case.
  expect(pieces.map(piece => piece.props.children)).toEqual(['Hom', 'e (', 'decor)'])

  fireEvent.press(screen.getByTestId('List:Title'))
  expect(shownRoute()?.params).toEqual({
    keyword: 'Home (decor)',
    screenName: 'SearchCoupons',
    isGlobalSearch: true,
  })
  expect(LocalStorage.getItem('Previously Searched')).toMatchObject([{data: ['Home (decor)']}])
})

it('leaves out a keyword that is no text', async () => {
  // The answer is given twice, for the trending request on mounting and for the typeahead after
  // 'te'. Of its three entries only 'tea' is text, hence one row in both lists.
  const answer = {method: 'GET', path: keywords, status: 200, body: {keywords: [7, 'tea', {}]}, times: 2}
  sandbox.answer(answer)
  openScreen('searchProductListing')
  expect(await screen.findAllByTestId(/SelectedItem/)).toHaveLength(1)
  type('te')
  expect(await screen.findAllByTestId('List:Title')).toHaveLength(1)
})

it('shows five trending terms, and forgets the previous ones on Clear', async () => {
  LocalStorage.saveItem('Previously Searched', [{title: 'Previously Searched', data: ['tea']}])
  await open()
  // One previous term plus five trending ones.
  expect(screen.getAllByTestId(/SelectedItem/)).toHaveLength(6)
  fireEvent.press(screen.getByText('Clear'))
  expect(screen.queryByText('Tea')).toBeNull()
  // Clear stores an empty list rather than removing the entry.
  expect(LocalStorage.getItem('Previously Searched')).toEqual([])
})

it('keeps the trending terms when the next response is unreadable', async () => {
  await open()
  screen.unmount()
  sandbox.answer({method: 'GET', path: keywords, status: 200, body: '<html>Welcome to the hotel</html>'})
  openScreen('searchProductListing')
  await waitFor(() => expect(sandbox.requests(keywords)).toHaveLength(2))
  // Nothing visible marks the arrival of the unreadable response, so the test gives it 50 ms.
  // Without the pause the last check could pass before the response was handled.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(screen.getByText('Trending Searches')).toBeVisible()
})
