/*
 * Checks the coupon routes against six coupons that are set up before each test, from listing and
 * sorting to clipping, the wallet and the match with a product. Bob is the signed-in shopper and
 * starts without clips. Dates are computed from the current time, so the coupons keep their
 * distance to the end date whenever the tests run.
 */
import {sandbox} from '@/test/sandbox'
import {get, put} from '../testClient'

const coupons = '/coupons-exp-svc/v2/coupons'
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()
/**
 * A negative number of days makes an expired coupon: -1 ends it yesterday. The value is given in
 * cents but stored in dollars, 300 as 3.
 */
const coupon = (cents: number, days: number, more = {}) => ({
  offer: 'Save',
  offerValue: cents / 100,
  offerType: '',
  brand: 'Zebrafoam',
  productName: 'Soap',
  description: '',
  couponDesc: '',
  imageUrl: '',
  startDate: inDays(-days),
  expirationDate: inDays(days),
  categories: ['test'],
  terms: '',
  upcs: [],
  ...more,
})

beforeEach(() => {
  // 991 to 993 are open to everyone; 994 is expired, 995 is for associates and 996 is withdrawn,
  // so the last three stay out of ordinary lists.
  sandbox.state('coupons', {
    991: coupon(100, 20, {upcs: ['77', '78']}),
    992: coupon(300, 3),
    993: coupon(200, 10, {offerGroup: 'IBOTTA'}),
    994: coupon(500, -1),
    995: coupon(400, 9, {associateOnly: true}),
    996: coupon(600, 9, {withdrawn: true}),
  })
  sandbox.state('users', {'bob@example.com': {clipped: [], redeemed: [], iamAssociateCode: ''}})
})

type Coupon = {id: string; state: string}
const ids = (body: {coupons: Coupon[]}) => body.coupons.map(({id}) => id)
const list = async (query: string) => (await get(`${coupons}?&${query}`)).body
const bob = () => sandbox.user('bob@example.com')
/**
 * The default token is read at each call, so it belongs to Bob's account as it is then.
 */
const clip = (id: string, action = 'CLIP', token = bob().shopperToken ?? '') =>
  put(`${coupons}/${id}`, {cid: bob().cid, action, selectionToken: `select-${id}`}, {'X-Auth-Token': token})

// Savings of 3, 2 and 1 dollars give 992, 993, 991. Of these, 992 with 3 days left is within the 7
// days of expiringSoon. No coupon has a popularity, so boosting 991 leaves the other two in their
// stored order.
it.each([
  ['category=test&sortBy=BIGGEST_SAVINGS&cid=guest', ['992', '993', '991']],
  ['category=test&sortBy=BIGGEST_SAVINGS&size=1&cid=guest', ['992']],
  ['category=test&expiringSoon=true&cid=guest', ['992']],
  ['category=test&sortBy=EXPIRING_SOON&cid=guest', ['992', '993', '991']],
  ['category=test&boostIds=991&cid=guest', ['991', '992', '993']],
  ['category=test&offerGroup=IBOTTA&cid=guest', ['993']],
  ['keyword=zebrafoam soap&upcs=78,79&cid=guest', ['991']],
  ['category=test&states=EXPIRED&cid=guest', ['994']],
  ['ids=993,991&cid=guest&sortBy=BIGGEST_SAVINGS', ['993', '991']],
])('lists %s', async (query, expected) => {
  expect(ids(await list(query))).toEqual(expected)
})

it('offers associates more', async () => {
  const {cid} = bob()
  expect(ids(await list(`category=test&associateOnly=true&cid=${cid}`))).toEqual([])
  sandbox.state('users', {'bob@example.com': {iamAssociateCode: '123456789'}})
  expect(ids(await list(`category=test&associateOnly=true&cid=${cid}`))).toEqual(['995'])
})

it('shows a clip in every later answer', async () => {
  // Taken before the clip, to show below that clipping does not lower the maximum.
  const available = bob().couponWallet?.maxAvailableSavings
  expect((await clip('991')).status).toBe(204)
  expect((await clip('991')).status).toBe(409)
  const {cid, shopperToken = ''} = bob()
  expect((await list(`ids=991&cid=${cid}`)).coupons[0]).toMatchObject({state: 'CLIPPED', clipped: true})
  expect(ids(await list(`category=test&unclippedOnly=true&cid=${cid}`))).not.toContain('991')
  const wallet = await get(`/coupons-exp-svc/v2/users/${cid}/wallet`, {'X-Auth-Token': shopperToken})
  expect(wallet.body.couponWallet.clippedSummary).toMatchObject({clippedCount: 1, clippedValue: 100})
  // The app itself subtracts the value of the clipped coupons.
  expect(bob().couponWallet).toMatchObject({
    clippedSummary: {clippedCount: 1},
    maxAvailableSavings: available,
  })
})

it('gives back partner offers only', async () => {
  await clip('991')
  await clip('993')
  expect((await clip('991', 'UNCLIP')).status).toBe(400)
  expect((await clip('993', 'UNCLIP')).status).toBe(204)
})

it('refuses a clip that cannot be', async () => {
  expect((await clip('991', 'CLIP', 'other')).status).toBe(401)
  // The selection token fits here, so the refusal comes from the end date.
  expect((await clip('994')).status).toBe(410)
  const body = {cid: bob().cid, action: 'CLIP', selectionToken: 'other'}
  expect((await put(`${coupons}/991`, body, {'X-Auth-Token': bob().shopperToken ?? ''})).status).toBe(400)
})

it('says that a withdrawn coupon is gone', async () => {
  expect((await get(`${coupons}?ids=996&cid=guest`)).status).toBe(410)
})

it('tells whether a coupon is good for a product', async () => {
  const check = (upc: string, id: string) => get(`/coupons-exp-svc/v2/upcs/${upc}/coupons?id=${id}&cid=guest`)
  // 991 is good for 77; 992 is not, but 77 has another coupon; 00 has none.
  expect((await check('77', '991')).status).toBe(200)
  expect((await check('77', '992')).status).toBe(206)
  const none = await check('00', '991')
  expect(none.status).toBe(302)
  expect(none.headers.location).toBeUndefined()
  expect(ids(none.body)).toEqual([])
  expect((await get(`${coupons}/991/upcs?&cid=guest`)).body).toEqual({qualifyingUpcs: ['77', '78']})
})
