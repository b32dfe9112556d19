/*
 * Exercises the store routes by request: search by position or text, details of one store, and the
 * stock of a product by store. Before each test four Hawaiian stores, which vary in town,
 * amenities, status and position, are added to those that the sandbox already has. Replies are
 * mostly reduced to ordered lists of ids, so one expectation checks both the selection and the
 * sorting.
 */
import {sandbox} from '@/test/sandbox'
import {get, post} from '../testClient'

const days = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY']
const store = (city: string, postalCode: string, longitude: number, more = {}) => ({
  storeNumber: `9${postalCode}`,
  name: city,
  address: {address1: '1 Main St', city, state: 'HI', postalCode, country: 'US', phone: '--'},
  position: {latitude: 20, longitude},
  timeZone: 'Pacific/Honolulu',
  storeOperationWeekly: days.map(day => ({day, open: '12:00 am', close: '11:59 pm'})),
  amenities: ['bopis'],
  ...more,
})

beforeEach(() => {
  sandbox.state('stores', {
    s1: store('Hana', '96713', -156),
    s2: store('Kula', '96790', -156.3, {amenities: []}),
    s3: store('Lanai', '96763', -156.9, {status: 'temporarilyClosed'}),
    s4: store('Hana', '96713', 0, {position: null}),
  })
})

type Store = {storeId: string; distance?: number}
/**
 * Empty strings for latitude and longitude aren't numbers, so the service goes on to searchValue.
 * Cases with a position override them.
 */
const search = async (body: object) =>
  (await post('/store-exp-svc/v2/stores/search', {latitude: '', longitude: '', searchValue: '', ...body}))
    .body.stores
const ids = (stores: Store[]) => stores.map(({storeId}) => storeId)

// For the ZIP code, s1 gives the origin, and s2 lies about 20 miles away, inside the radius of 25.
// s4 has no position, so only a text can find it, and it comes last.
it.each([
  ['a position', {latitude: 20, longitude: -156.31, searchRadius: ''}, ['s2', 's1', 's3']],
  ['a radius', {latitude: 20, longitude: -156.31, searchRadius: '10'}, ['s2']],
  ['a ZIP code', {searchValue: '96713', searchRadius: '25'}, ['s1', 's2', 's4']],
  ['a city', {searchValue: 'kula, hi', searchRadius: '10'}, ['s2']],
  ['a state', {searchValue: 'HI', searchRadius: '10'}, ['s1', 's2', 's3', 's4']],
  ['pickup only', {searchValue: 'HI', filterOnStoreBopis: true}, ['s1', 's4']],
  ['nowhere', {searchValue: 'Atlantis'}, []],
])('searches by %s, the nearest first', async (_, body, expected) => {
  expect(ids(await search(body))).toEqual(expected)
})

it('answers shoppers far from every store as if they were near the default one', async () => {
  // The point used instead is 0.01° of latitude and 0.008° of longitude away from the default
  // store, which comes to about 0.8 miles.
  expect((await search({latitude: 51.5, longitude: 0}))[0]).toMatchObject({storeId: '21749', distance: 0.8})
})

it('shows the nearest seven of a town, and all of a state', async () => {
  // The nine stores lie 0.02° apart, about 1.3 miles, so the cut to seven comes from the limit and
  // not from the radius.
  const many = Array.from({length: 9}, (_, index) => [`m${index}`, store('Hana', '96713', -156 - index / 50)])
  sandbox.state('stores', Object.fromEntries(many))
  const near = await search({searchValue: 'Hana, HI'})
  expect(near).toHaveLength(7)
  expect(near[0].distance).toBeGreaterThan(0)
  expect((await search({searchValue: 'HI'})).length).toBeGreaterThan(9)
})

it('tells hours and status', async () => {
  const open = (await get('/store-exp-svc/v2/stores/s1')).body
  expect(open).toMatchObject({currentlyOpen: true, geodata: {timeZone: 'Pacific/Honolulu'}, bopis: true})
  expect(open.distance).toBeUndefined()
  expect((await get('/store-exp-svc/v2/stores/s3')).body).toMatchObject({
    currentlyOpen: false,
    temporarilyClosed: true,
  })
  expect((await get('/store-exp-svc/v2/stores/none')).status).toBe(404)
})

it('lists the stock of a product, which differs by store', async () => {
  sandbox.state('products', {
    KX71: {stockStatus: 'IN_STOCK', stock: {s1: 'OUT_OF_STOCK', s2: 'LIMITED_STOCK'}},
  })
  const stock = async (body: object) => {
    const reply = await post('/store-exp-svc/v2/inventory/KX71/stores', {
      latitude: 20,
      longitude: -156,
      ...body,
    })
    return reply.body.stores.map(({storeId, stockStatus}: Store & {stockStatus: string}) => [
      storeId,
      stockStatus,
    ])
  }
  expect((await stock({searchRadius: '25'})).slice(0, 2)).toEqual([
    ['s1', 'OUT_OF_STOCK'],
    ['s2', 'LIMITED_STOCK'],
  ])
  // Limited stock still counts as in stock, so only s1 drops out.
  expect(await stock({searchRadius: '25', filterOnInStock: true})).toEqual([['s2', 'LIMITED_STOCK']])
})
