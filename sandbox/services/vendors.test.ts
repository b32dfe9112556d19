/*
 * Checks the sandbox's routes for remote configuration, push, reports, map tiles, addresses and
 * web pages. Where a test needs data, it puts it in through configure, push or state and reads it
 * back by request, so a failure may lie in the storing as well as in the route. The first push
 * test expects ids counted from 1 and therefore needs a sandbox without earlier events.
 */
import {sandbox} from '@/test/sandbox'
import {call, get, post, put, remove} from '../testClient'

it('serves remote configuration as raw texts, with what was changed', async () => {
  // null takes a key out of the configuration. Other values reach the app as text: the number as
  // "7" and the list as JSON.
  sandbox.configure({OTP_TIMEOUT: 7, SORT_OPTIONS: ['Relevance'], ADD_ID: null})
  const {values} = (await get('/__vendor/remote-config')).body
  expect(values).toMatchObject({BASE_URL: sandbox.url, OTP_TIMEOUT: '7', SORT_OPTIONS: '["Relevance"]'})
  expect(values.ADD_ID).toBeUndefined()
  expect(Object.values(values).every(value => typeof value === 'string')).toBe(true)
})

describe('push', () => {
  const events = async (after: number) => (await get(`/__vendor/push/events?after=${after}`)).body

  it('hands an event to a waiting app', async () => {
    // Not awaited yet, because the request has to be open when the event is pushed. The 30 ms
    // below give it time to arrive.
    const waiting = events(0)
    await new Promise(resolve => setTimeout(resolve, 30))
    await post('/__sandbox/push', {type: 'link', link: 'kxshop://coupons'})
    expect(await waiting).toEqual({events: [{id: 1, type: 'link', link: 'kxshop://coupons'}], last: 1})
    // 9 is past the newest id, so no event is handed out, but last still tells the real position.
    expect(await events(9)).toEqual({events: [], last: 1})
    expect((await post('/__vendor/push/start', {key: 'k', secret: 's'})).body).toEqual({ready: true, last: 1})
  })

  it('keeps messages until they are deleted', async () => {
    sandbox.push({title: 'Sale', text: 'Today', id: 'x1'})
    const find = async () =>
      (await get('/__vendor/push/messages')).body.messages.find(({id}: {id: string}) => id === 'x1')
    expect(await find()).toMatchObject({title: 'Sale', isRead: false, sentDate: expect.any(Number)})
    await post('/__vendor/push/messages/x1/read')
    expect((await find()).isRead).toBe(true)
    expect((await get('/__vendor/push/messages/x1/content')).text).toContain('<h1>Sale</h1>')
    expect((await remove('/__vendor/push/messages/x1')).status).toBe(204)
    expect((await remove('/__vendor/push/messages/x1')).status).toBe(404)
    expect((await put('/__vendor/push/contact', {id: null})).status).toBe(204)
  })
})

it.each(['ad-network', 'analytics', 'crash-log', 'traces', 'tag-manager'])(
  'refuses an empty report to %s',
  async name => {
    expect((await call('POST', `/__vendor/${name}`, {})).status).toBe(400)
  },
)

it('draws map tiles', async () => {
  const tile = await get('/__vendor/map/12/1170/1580.svg')
  expect([tile.status, tile.headers['content-type']]).toEqual([200, 'image/svg+xml'])
  // Zoom level 1 has two columns, 0 and 1, so there is no column 2.
  expect((await get('/__vendor/map/1/2/0.svg')).status).toBe(404)
})

describe('addresses', () => {
  const address = '/address-exp-svc/v1/address'
  beforeEach(() => {
    sandbox.state('addresses', {
      t1: {addressLine1: '77 Zinnia Ln', city: 'Norfolk', state: 'VA', zipCode: '23510-1111'},
    })
  })

  it('are suggested and completed', async () => {
    const {addresses} = (await get(`${address}?search=77 zin`)).body
    expect(addresses).toEqual([{id: 't1', suggestion: '77 Zinnia Ln, Norfolk VA 23510'}])
    expect((await get(`${address}?id=t1`)).body.addressDetails.zipCode).toBe('23510-1111')
  })

  // The second text differs from the stored address in its street ending and ZIP code, yet is
  // close enough to bring that address up as a suggestion. An exact match and an unknown address
  // bring none.
  it.each([
    ['as entered', ' 77 Zinnia Ln, Norfolk VA 23510', undefined],
    ['with a better one', ' 77 Zinnia Lane, Norfolk VA 23599', '77 Zinnia Ln'],
    ['when nobody knows it', ' 1 Elsewhere Rd, Norfolk VA 23510', undefined],
  ])('are verified %s', async (_, text, suggested) => {
    const {body} = await get(`${address}?address=${encodeURIComponent(text)}`)
    expect(body.addressDetails.state).toBe('VA')
    expect(body.suggestedAddress?.[0].addressLine1).toBe(suggested)
  })
})

it('shows every web page of the remote configuration', async () => {
  const {BASE_WEB_URL, WEBSITE_URLS} = sandbox.remoteConfig()
  // The calls here take paths, so the server's own address is cut off.
  const base = BASE_WEB_URL.slice(sandbox.url.length)
  for (const path of Object.values<string>(JSON.parse(WEBSITE_URLS))) {
    // The path is compared along with the status, so that a failure names the page.
    expect([path, (await get(`${base}${path}`)).status]).toEqual([path, 200])
  }
  expect((await get(`${base}/none`)).status).toBe(404)
})
