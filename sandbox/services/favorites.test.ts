/*
 * Checks a shopper's favorite lists: making, renaming and deleting them, adding and removing
 * products, the price of a list and the limits. Bob starts each test with one list, L1, and there
 * are two products with a coupon for each, unless the test calls sandbox.reset to go back to the
 * starting data.
 */
import {sandbox} from '@/test/sandbox'
import {get, messageOf, post, put, remove} from '../testClient'

const product = {
  name: 'Tea',
  description: '',
  brand: 'Leaf',
  categories: [],
  stockStatus: 'IN_STOCK',
  images: [],
}
const own = () => `/profile-exp-svc/v1/users/${sandbox.user('bob@example.com').cid}/favorites`
/**
 * Sorted by name, so the tests can rely on the position of a list.
 */
const lists = async () => (await get(`${own()}?storeId=&sortBy=NAME_ASC`)).body

beforeEach(() => {
  sandbox.state('users', {
    'bob@example.com': {favoriteLists: [{favoriteId: 'L1', name: 'Weekly', items: []}], clipped: ['990001']},
  })
  sandbox.state('products', {
    KX91: {...product, upc: '990', price: {listPrice: 5}},
    KX92: {...product, upc: '991', name: 'Ale', price: {listPrice: 9, salePrice: 7.5}},
  })
  // Bob has clipped 990001, worth 1 dollar on Tea; 990002, worth 2 dollars on Ale, stays
  // unclipped.
  const coupon = {expirationDate: '2999-01-01T00:00:00Z', categories: [], offerValue: 1, upcs: ['990']}
  sandbox.state('coupons', {990001: coupon, 990002: {...coupon, upcs: ['991'], offerValue: 2}})
})

it('makes, renames and deletes lists', async () => {
  expect((await post(own(), {name: 'Camping'})).status).toBe(200)
  // Camping sorts before Weekly, so the first entry is the new list.
  const [{favoriteId}] = await lists()
  expect((await put(`${own()}/${favoriteId}`, {name: 'Trips'})).body.name).toBe('Trips')
  expect((await lists()).map(({name}: {name: string}) => name)).toEqual(['Trips', 'Weekly'])
  expect((await remove(`${own()}/${favoriteId}`)).status).toBe(204)
  expect(await lists()).toHaveLength(1)
})

it('refuses a name twice, an unknown list, the last list and a 17th one', async () => {
  // Case and outer spaces do not make a name different.
  expect(messageOf(await post(own(), {name: 'weekly '}))).toContain('already')
  expect((await put(`${own()}/L99`, {name: 'Other'})).status).toBe(404)
  expect((await remove(`${own()}/L1`)).status).toBe(400)
  // Adds 15 lists to L1, which reaches the limit of 16.
  for (let number = 2; number <= 16; number++) await post(own(), {name: `List ${number}`})
  expect((await post(own(), {name: 'One more'})).status).toBe(400)
})

it('adds and removes products, and works out the list’s price', async () => {
  const change = (id: string, addToLists: string[], removeFromLists: string[] = []) =>
    post(`${own()}/items/${id}`, {addToLists, removeFromLists})
  await change('KX91', ['L1'])
  const added = await change('KX92', ['L1'])
  expect(added.body).toMatchObject({
    itemId: 'KX92',
    primaryFavoriteId: 'L1',
    updatedLists: [{favoriteId: 'L1'}],
  })

  // Ale at its sale price of 7.50 and Tea at 5.00 make 12.50. The clipped dollar alone is taken
  // off, leaving 11.50.
  const {body} = await get(`${own()}/default?storeId=21749&sortBy=NAME_ASC&excludeCoupons=false`)
  expect(body.products.map(({name}: {name: string}) => name)).toEqual(['Ale', 'Tea'])
  expect(body).toMatchObject({
    subTotal: 12.5,
    couponSavingTotal: 1,
    unClippedSavingTotal: 2,
    estimatedTotal: 11.5,
  })

  // updatedLists names the lists that hold the product afterwards, here none.
  expect((await change('KX91', [], ['L1'])).body.updatedLists).toEqual([])
  expect((await lists())[0].itemCount).toBe(1)
  expect((await change('KX0', ['L1'])).body.title).toBeTruthy()
})

it('tells what changed, and keeps the lists of other shoppers and of later starts apart', async () => {
  sandbox.reset()
  // Naming L1 twice adds the product once.
  const add = async () => (await post(`${own()}/items/KX10001`, {addToLists: ['L1', 'L1']})).body
  expect((await add()).addedToLists).toHaveLength(1)
  expect(await add()).toMatchObject({addedToLists: [], updatedLists: [{favoriteId: 'L1'}]})
  const {cid} = sandbox.user('eve@example.com')
  const others = (await get(`/profile-exp-svc/v1/users/${cid}/favorites?storeId=&sortBy=`)).body
  // The second reset discards the product added above; the other shopper's lists were read before
  // it.
  sandbox.reset()
  expect([...others, ...(await lists())].map(({itemCount}) => itemCount)).toEqual([0, 0])
})

it('puts a full list among the error lists', async () => {
  // Fifty items fill a list, so one more is reported in the body while the status stays 200.
  const items = Array.from({length: 50}, (_, index) => ({productId: `other${index}`, addedOn: ''}))
  sandbox.state('users', {'bob@example.com': {favoriteLists: [{favoriteId: 'L1', name: 'Weekly', items}]}})
  const {status, body} = await post(`${own()}/items/KX91`, {addToLists: ['L1'], removeFromLists: []})
  expect(status).toBe(200)
  expect(body.addItemErrorLists).toHaveLength(1)
  expect(body.updatedLists).toEqual([])
})

it('has no lists for a guest', async () => {
  expect((await get('/profile-exp-svc/v1/users/guest/favorites?storeId=&sortBy=')).status).toBe(401)
})
