/*
 * Drives the push set-up against a mocked device: each test sets permissions, start result or
 * messages there, runs the set-up and reads back the effects. Pushes go in through sendPush and
 * come out as opened links, opened messages or analytics events. The listener flag lives in the
 * module and outlasts a single test, while the recorded data is reset before each one.
 */
import {waitFor} from '@testing-library/react-native'
import {device, resetDevice, sendPush} from '@/platform/__mocks__/device'
import type {PushEvent} from '@/platform/push'
import {setLinkRouter} from './linkRouter'
import {enableNotificationIfNotEnabled, initializeAirshipSetUp, resetBadgeCount} from './pushNotifications'

const openedLinks: unknown[] = []
const openedMessages: string[] = []
// The router stands in for navigation and records its targets in order, so a push handled twice
// would show up as a second entry.
setLinkRouter(
  link => openedLinks.push(link),
  id => openedMessages.push(id),
)

beforeEach(() => {
  resetDevice()
  // The router callbacks hold on to these arrays, so they are emptied in place rather than
  // replaced.
  openedLinks.length = 0
  openedMessages.length = 0
})

/**
 * initializeAirshipSetUp does not wait for the permission check it starts. A zero timer lets the
 * promise callbacks that are already queued run before the assertions.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 0))
/**
 * The alert is longer than the limit of 99 characters and the title is empty, so the report must
 * cut the one and replace the other with "NA".
 */
const notification = {alert: 'a'.repeat(120), title: '', notificationId: '7'}

it('handles each push once, however often the service is started', async () => {
  await initializeAirshipSetUp('key', 'secret')
  await initializeAirshipSetUp('key', 'secret')

  sendPush({type: 'link', link: 'kxshop://coupons'})
  sendPush({type: 'link', link: null})
  sendPush({type: 'messageCentre', messageId: '12'})
  sendPush({type: 'messageCentre', messageId: null})
  sendPush({type: 'received', notification})
  await settle()

  expect(openedLinks).toEqual(['kxshop://coupons'])
  expect(openedMessages).toEqual(['12'])
  expect(device.events).toEqual([
    {
      name: 'push_notification_received',
      data: expect.objectContaining({
        event_parameter1: 'a'.repeat(99),
        event_parameter3: 'NA',
        event_parameter4: '7',
        metric1: 1,
      }),
    },
  ])

  // A push message can contain anything, so invalid fields must be ignored.
  device.events = []
  // Only "opened" and "received" reach analytics here, which gives the two events expected below.
  // The ids and links in the other entries fail their checks and must not navigate.
  const odd = [
    {type: 'opened'},
    {type: 'received', notification: {alert: 7, title: null}},
    {type: 'messageCentre', messageId: '..'},
    {type: 'messageCentre', messageId: {}},
    {type: 'link', link: 7},
    {type: 'link'},
  ]
  for (const event of odd) sendPush(event as PushEvent)
  // An opened message is reported to analytics a second later.
  await waitFor(() => expect(device.events).toHaveLength(2))
  // Both lists still hold just the entries from the valid pushes above, so none of the odd ones
  // was opened.
  expect([openedLinks, openedMessages]).toEqual([['kxshop://coupons'], ['12']])
})

it.each([
  ['granted', true, 'granted'],
  ['denied', false, undefined],
] as const)('follows the system’s permission %s', async (status, isOn, stored) => {
  device.permissions.notifications = status
  await initializeAirshipSetUp('key', 'secret')
  await settle()
  expect(device.push.areNotificationsOn).toBe(isOn)
  // Storage holds JSON, so "granted" is compared with its quotes. When permission is denied
  // nothing is written and the entry stays undefined.
  expect(device.store.get('pushNotifications')).toBe(stored && JSON.stringify(stored))
})

it('leaves everything as it is when the service is not ready or does not answer', async () => {
  // With permission granted, push would be switched on if the set-up continued after an
  // unsuccessful start.
  device.permissions.notifications = 'granted'
  for (const start of [false, 'fail'] as const) {
    device.push.start = start
    await initializeAirshipSetUp('key', 'secret')
    await settle()
  }
  expect(device.push).toMatchObject({areNotificationsOn: false, opensMessagesItself: true})
})

// The counts 1 and -1 can only come from the iOS branch, because resetBadgeCount returns 0 at once
// on other platforms.
it('clears the badge only when nothing is unread', async () => {
  enableNotificationIfNotEnabled()
  device.push.badge = 3
  device.push.messages = [{id: '1', title: '', text: '', date: '', sentDate: 1, isRead: false}]
  expect(await resetBadgeCount()).toBe(1)
  expect(device.push.badge).toBe(3)

  device.push.messages = []
  expect(await resetBadgeCount()).toBe(0)
  expect(device.push.badge).toBe(0)

  // Without a message list the number is unknown. It must be -1 and not 0, since 0 would mean that
  // nothing is unread.
  device.push.messages = false
  expect(await resetBadgeCount()).toBe(-1)
})
