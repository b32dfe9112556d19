/*
 * Checks the pure rules behind a product list: how ads are mixed in, how reloads keep entries in
 * place, how duplicates go, and how filters are read and toggled. Entries are bare objects with
 * generated ids, so an expected order can be written as a string of ids. No store or component is
 * involved; each test calls the rules directly.
 */
import type {RefinementRecord} from '@/types/product'
import {getSelectedFilters, toggleOption} from './filterRules'
import {getNewProducts, placeBanners, placeSponsored} from './listItems'
import {toPayload} from './listRequests'
import {defaultSort, getNextShown, type ListRequest, nothingShown, type Shown} from './shownList'

const named = (letter: string, count: number) =>
  Array.from({length: count}, (_, place) => ({id: `${letter}${place}`}))

// Sponsored products are placed after the banners, so a banner counts as an entry: in the first
// case P3 and B0 fill the two places before S4. With three products the page is too short for
// banners, and the sponsored rest follows at the end.
it.each([
  [15, 5, 7, 'S0 S1 P0 P1 P2 S2 S3 P3 B0 S4 P4 P5 P6 P7 B1 P8 P9 P10 P11 B2 P12 P13 P14'],
  [5, 2, 7, 'S0 S1 P0 P1 P2 P3 B0 P4'],
  [3, 7, 7, 'S0 S1 P0 P1 P2 S2 S3 S4'],
  [9, 0, 1, 'P0 P1 P2 P3 B0 P4 P5 P6 P7 P8'],
])('mixes %i products, %i sponsored ones and %i banners', (products, sponsored, banners, order) => {
  // The frozen array makes the test fail if placing banners changes the list it was given.
  const page = placeBanners(named('P', products), Object.freeze(named('B', banners)) as {id: string}[])
  expect(
    placeSponsored(page, named('S', sponsored))
      .map(({id}) => id)
      .join(' '),
  ).toBe(order)
})

/**
 * Forty products make pages of 15, 15 and 10, so the last page is a short one.
 */
const products = named('P', 40)
const load = (
  shown: Shown,
  request: Pick<ListRequest, 'reason' | 'pages'> & {audience?: string},
  [from, to]: [number, number],
  banners: number,
) =>
  getNextShown(
    shown,
    {
      request: {sortLabel: defaultSort, filterUrl: '', audience: 'ann@21749', ...request},
      products: products.slice(from, to),
      groups: [],
    },
    named('S', 5),
    named('shotgun', banners),
  )

// biome-ignore format: one case a line
it.each([
  ['many ads on every page',     [7, 7, 7], 8],
  ['the same ad on every page',  [1, 1, 1], 3],
  ['a page whose ads were late', [7, 0, 1], 4],
])('leaves every entry in its place when three pages are loaded again in one: %s', (_, banners, count) => {
  const first = load(nothingShown, {reason: 'load', pages: 1}, [0, 15], banners[0])
  const second = load(first, {reason: 'more', pages: 2}, [15, 30], banners[1])
  const paged = load(second, {reason: 'more', pages: 3}, [30, 40], banners[2])
  // Full pages hold at most three banners and the last one two, so seven ads on every page give 3
  // + 3 + 2 = 8.
  expect(paged.items).toHaveLength(5 + 40 + count)

  const reload = {reason: 'load', pages: 3} as const
  const again = load(paged, reload, [0, 40], 0)
  expect(load(again, reload, [0, 40], 0).items).toEqual(paged.items)
  // Back on one page, only that page's banners remain. With many ads it has 15 + 3 = 18 entries,
  // and the next banner stood at index 22, beyond the end.
  expect(load(paged, {reason: 'choice', pages: 1}, [0, 15], 0).items).toEqual(first.items)
  // Another audience drops the shown banners, even though no new ones arrived.
  expect(load(paged, {...reload, audience: 'ann@21750'}, [0, 40], 0).items).toHaveLength(5 + 40)
  // New banners replace the shown ones, so the count is 8 in every row.
  expect(load(paged, reload, [0, 40], 7).items).toHaveLength(5 + 40 + 8)
})

it('lists a product once, but beside its sponsored record', () => {
  // The listed b is a sponsored record with another key, so the plain b stays. The listed a, the
  // second c and the record with a message go.
  const page = [{id: 'a'}, {id: 'b'}, {id: 'c'}, {id: 'c'}, {id: 'd', message: 'Not found'}]
  expect(getNewProducts(page, [{id: 'a'}, {id: 'b', adId: 'ad'}])).toEqual([{id: 'b'}, {id: 'c'}])
})

it.each([
  [{dimension: '1'}, '', {dimension: '1'}],
  [{dimension: '1'}, 'https://a.example/p?dimension=1+brand.x&page=4&sortBy=NEW', {dimension: '1+brand.x'}],
  [
    {keyword: 'tea'},
    '/p?keyword=mac%20%26%20cheese&dimension=2%2B3',
    {dimension: '2+3', keyword: 'mac & cheese'},
  ],
  [{brand: 'Balmory'}, '/p?dimension=price.2-5', {dimension: 'price.2-5', brand: 'Balmory'}],
])('asks for %j with the filter "%s"', (query, filterUrl, fields) => {
  // The page comes from the argument, not from the URL, whose page=4 is ignored in the second
  // case.
  const payload = toPayload(query, {sortLabel: 'Top-Rated', filterUrl}, 2)
  expect(payload).toEqual({page: 2, pageSize: 15, sortBy: 'TOP_RATED', storeId: '', ...fields})
})

const option = (label: string, more?: RefinementRecord) => ({label, selected: false, ...more})

it('counts a tree as chosen even without a chosen child', () => {
  const [tree, red] = [option('Toys', {childRefinements: [option('Plush')]}), option('Red', {selected: true})]
  const groups = [
    {refinementName: 'Category', refinements: [tree]},
    {refinementName: 'Colour', refinements: [red, option('Blue')]},
    {refinementName: 'Size', refinements: [option('Small')]},
  ]
  // No child is selected, so Category holds the tree itself. Size has no selected option and is
  // left out.
  expect(getSelectedFilters(groups)).toEqual({Category: [tree], Colour: [red]})
})

it.each([
  [true, [true, true]],
  [false, [false, true]],
])('toggles among options with multiSelect %s', (multiSelect, selected) => {
  // Tapping b selects it in both cases; a stays selected only if multiSelect is true.
  const options = [option('a', {multiSelect, selected: true}), option('b', {multiSelect})]
  expect(toggleOption(options, options[1]).map(one => one.selected)).toEqual(selected)
})
