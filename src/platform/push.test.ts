/*
 * Runs the push service's event loop and the inbox against a fake fetch, which answers by the end
 * of the address.
 */
import {messageCentre, push} from './push'

jest.unmock('./push')

const settings = {
  key: 'key',
  secret: 'secret',
  site: 'us' as const,
  urlAllowList: ['*'],
  androidNotification: {icon: 'icon', accentColor: 'colour'},
}

/**
 * The null fails as soon as its type is read, and "opened" makes the listener throw, so only the
 * link gets through.
 */
const events = [null, {type: 'opened'}, {type: 'link', link: 'kxshop://flyers'}]

const ask = jest.fn(async (address: unknown) => {
  if (String(address).endsWith('push/start')) return Response.json({ready: true, last: 0})
  // The second request for events never gets a response.
  if (String(address).endsWith('push/events?after=0')) return Response.json({events, last: 3})
  // A promise that stays pending parks the endless event loop, which would otherwise go on asking.
  return new Promise<Response>(() => {})
})

beforeEach(() => {
  ask.mockClear()
  jest.spyOn(globalThis, 'fetch').mockImplementation(ask)
})
afterEach(() => jest.restoreAllMocks())

it('tells the rest of a batch after an event that could not be handled', async () => {
  const links: unknown[] = []
  push.onEvent(event => {
    if (event.type !== 'link') throw new TypeError('odd')
    links.push(event.link)
  })
  await push.start(settings)
  // Starting doesn't wait for the events, so this lets the first batch arrive and be handled.
  await new Promise(resolve => setTimeout(resolve, 0))
  expect(links).toEqual(['kxshop://flyers'])
  // The position moves to 3 before the events are told, so failing listeners don't cause the batch
  // to be fetched again.
  expect(ask.mock.lastCall?.[0]).toMatch(/after=3$/)
})

it.each(['', '.', '..'])('asks nothing for the message %j', async id => {
  await expect(messageCentre.getPage(id)).rejects.toThrow('No id of a message')
  await expect(messageCentre.remove(id)).rejects.toThrow('No id of a message')
  expect(ask).not.toHaveBeenCalled()
})
