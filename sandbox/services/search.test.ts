/*
 * Tests the product search through its HTTP routes, with six lamps and a small category tree that
 * are written to the sandbox state before each test. The price, rating, brand and age of a lamp
 * follow from its number, so a plain list of numbers states which products are expected and in
 * which order. `search` sends a query, and `numbers` reduces the response to that list. The filter
 * tests go further and build each request from a URL in the previous response.
 */
import {sandbox} from '@/test/sandbox'
import type {ProductData} from '../data/types'
import {get} from '../testClient'

const dimension = 'test-lamps'
/**
 * As the number rises, so do the price, the age and the number of reviews, while the rating falls.
 * Lamp 2 costs 2, has a rating of 4 and is an Evenlight desk lamp. Lamp 5 costs 5, has a rating of
 * 2.5 and is an Oddlight floor lamp.
 */
const lamp = (number: number, more: Partial<ProductData> = {}): ProductData => ({
  id: `KX7000${number}`,
  name: `Zephyr Lamp ${number}`,
  description: 'A lamp',
  brand: number % 2 === 0 ? 'Evenlight' : 'Oddlight',
  upc: `09990000000${number}`,
  categories: [number < 5 ? 'desk-lamps' : 'floor-lamps'],
  price: {listPrice: number},
  stockStatus: 'IN_STOCK',
  images: [],
  rating: {averageRating: 5 - number / 2, numberOfReviews: number},
  daysOld: number,
  ...more,
})

beforeEach(() => {
  const child = (id: string) => ({id, name: id, dimensionId: id, image: ''})
  // The lamps belong only to the two child categories, so a search in the root has to include what
  // is below it. The root's dimension differs from its id, so a search by the id wouldn't pass for
  // one by the dimension.
  sandbox.state('categories', {
    lamps: {
      ...child('lamps'),
      dimensionId: dimension,
      childCategories: [child('desk-lamps'), child('floor-lamps')],
    },
  })
  sandbox.state(
    'products',
    Object.fromEntries([1, 2, 3, 4, 5, 6].map(number => [lamp(number).id, lamp(number)])),
  )
})

const search = async (query: Record<string, string | number>) => {
  const fields = Object.entries(query).map(([name, value]): [string, string] => [name, String(value)])
  return (await get(`/search-exp-svc/v1/search/products?${new URLSearchParams(fields)}`)).body
}
type Named = {name: string}
const numbers = ({products}: {products: Named[]}) => products.map(({name}) => Number(name.split(' ').at(-1)))

// The ratings run from 4.5 for lamp 1 down to 2 for lamp 6, so `TOP_RATED` and `MOST_REVIEWED`
// expect opposite orders.
it.each([
  ['UNIT_PRICE_HIGH_TO_LOW', [6, 5, 4, 3, 2, 1]],
  ['TITLE_A_TO_Z', [1, 2, 3, 4, 5, 6]],
  ['TOP_RATED', [1, 2, 3, 4, 5, 6]],
  ['MOST_REVIEWED', [6, 5, 4, 3, 2, 1]],
  ['NEW', [1, 2, 3, 4, 5, 6]],
])('sorts a category by %s', async (sortBy, expected) => {
  expect(numbers(await search({dimension, sortBy}))).toEqual(expected)
})

it('pages, and counts all pages', async () => {
  // Page 2 with a size of 4 starts at the fifth lamp, and `count` stays at 6 although the page has
  // two.
  const page = await search({dimension, sortBy: 'TITLE_A_TO_Z', page: 2, pageSize: 4})
  expect(numbers(page)).toEqual([5, 6])
  expect(page.count).toBe(6)
})

it('finds words, whatever their order and number', async () => {
  // Every word has to match, in any order and also in the plural, so a single unknown word like
  // "sofa" empties the result.
  expect((await search({keyword: 'lamps zephyr'})).count).toBe(6)
  expect((await search({keyword: 'zephyr sofa'})).count).toBe(0)
  expect((await search({brand: 'Oddlight'})).count).toBe(3)
})

describe('filters', () => {
  type Option = {label: string; url: string; selected: boolean; childRefinements?: Option[]}
  type Body = {products: Named[]; filters: {refinementName: string; refinements: Option[]}[]}
  const group = (body: Body, name: string) =>
    body.filters.find(({refinementName}) => refinementName === name)?.refinements ?? []
  // A label that isn't offered gives undefined, and the test then fails as soon as it reads a
  // field of the option.
  const option = (options: Option[] = [], label: string) => options.find(other => other.label === label)!
  /** Like the app, reads three parameters from a filter option's URL and sends its own request with them. */
  const follow = async ({url}: Option): Promise<Body> => {
    // `searchParams` turns an unencoded plus into a space. The replacement below restores it, so
    // the dimensions stay separated in either case.
    const query = new URL(url).searchParams
    return search({
      dimension: (query.get('dimension') ?? '').replaceAll(' ', '+'),
      keyword: query.get('keyword') ?? '',
      sortBy: query.get('sortBy') ?? '',
    })
  }

  it('narrow a list step by step and widen it again', async () => {
    const all: Body = await search({dimension, sortBy: 'TITLE_A_TO_Z'})
    const even = await follow(option(group(all, 'Brand'), 'Evenlight'))
    expect(numbers(even)).toEqual([2, 4, 6])
    expect(option(group(even, 'Brand'), 'Evenlight').selected).toBe(true)
    // Of the Evenlight lamps 2, 4 and 6, rated 4, 3 and 2, the first two have at least 3.
    const rated = await follow(option(group(even, 'Average Rating And Up'), '3'))
    expect(numbers(rated)).toEqual([2, 4])
    // The brand is already selected, so its URL removes it. Only the rating remains, which lamps 1
    // to 4 reach with 4.5, 4, 3.5 and 3.
    expect(numbers(await follow(option(group(rated, 'Brand'), 'Evenlight')))).toEqual([1, 2, 3, 4])
  })

  it('offer the categories below the list', async () => {
    const [top] = group(await search({dimension}), 'Category')
    const floor = await follow(option(top.childRefinements, 'floor-lamps'))
    expect(numbers(floor)).toEqual([5, 6])
    // The group keeps the root at its top after a child is chosen, so the sibling categories stay
    // within reach.
    const [same] = group(floor, 'Category')
    expect(same.label).toBe('lamps')
    expect(option(same.childRefinements, 'floor-lamps').selected).toBe(true)
  })
})

it('finds products by UPC and names the missing ones', async () => {
  const byUpcs = (upcs: string) => get(`/search-exp-svc/v1/search/products?upcs=${upcs}`)
  expect(numbers((await byUpcs('099900000002')).body)).toEqual([2])
  const some = await byUpcs('099900000002,000')
  expect(some.status).toBe(206)
  expect(some.body.products[1]).toMatchObject({message: expect.any(String)})
  // If no code is known, the list is empty and has no entries with messages.
  expect((await byUpcs('000')).body.products).toEqual([])
  // Every code is known, but 70 exceed the limit of 30, so the response is partial. A repeated
  // code returns its product each time.
  const many = await byUpcs(Array(70).fill('099900000002').join(','))
  expect([many.status, many.body.products.length]).toEqual([206, 30])
})

it('suggests terms while typing', async () => {
  const keywords = async (query: string) =>
    (await get(`/search-exp-svc/v1/search/keywords?${query}`)).body.keywords
  expect(await keywords('keyword=zeph&type=TYPEAHEAD')).toContain('zephyr lamp 1')
  expect((await keywords('type=TRENDING')).length).toBeGreaterThan(0)
})
