/*
 * Checks how a new search term enters the stored sections and how trending terms are shortened.
 * Every case adds "soap" under the same title, so the rows differ only in what was stored before.
 */
import {getLatestSuggestions, limitTrendingData} from './recentSearches'

const TITLE = 'Previously Searched'

it.each([
  [
    'creates the section at the front',
    [{title: 'Other', data: []}],
    [
      {title: TITLE, data: ['soap']},
      {title: 'Other', data: []},
    ],
  ],
  [
    'does not repeat the newest term',
    [{title: TITLE, data: ['soap', 'tea']}],
    [{title: TITLE, data: ['soap', 'tea']}],
  ],
  [
    'drops the oldest of five',
    [{title: TITLE, data: ['a', 'b', 'c', 'd', 'e']}],
    [{title: TITLE, data: ['soap', 'a', 'b', 'c', 'd']}],
  ],
  [
    'moves the term from another section',
    [
      {title: 'Other', data: ['soap']},
      {title: TITLE, data: ['a']},
    ],
    [
      {title: 'Other', data: []},
      {title: TITLE, data: ['soap', 'a']},
    ],
  ],
  ['starts without a stored list', null, [{title: TITLE, data: ['soap']}]],
])('%s', (_, stored, expected) => {
  // The text snapshot also covers the nested arrays, so it reveals a change to the caller's
  // sections that a comparison of references would miss.
  const before = JSON.stringify(stored)
  expect(getLatestSuggestions(stored, TITLE, 'soap')).toEqual(expected)
  expect(JSON.stringify(stored)).toBe(before)
})

it('cuts each section of the trending terms to five', () => {
  expect(limitTrendingData([{title: 'Trending', data: ['1', '2', '3', '4', '5', '6']}])).toEqual([
    {title: 'Trending', data: ['1', '2', '3', '4', '5']},
  ])
  // A list that has not loaded stays undefined instead of turning into an empty one.
  expect(limitTrendingData(undefined)).toBeUndefined()
})
