/*
 * Exercises the inbox through its screen and hook against a mocked device. The tests change what
 * the mocked push service and permission request answer, then check the stored unread count, the
 * prompt and the opened URLs.
 */
import {act, screen, waitFor} from '@testing-library/react-native'
import {openHook} from '@/test/openHook'
import {openScreen} from '@/test/openScreen'
import {press} from '@/test/steps'
import {logOutUser} from '@/localStorage/session'
import {device} from '@/platform/__mocks__/device'
import {useAirshipInbox} from './useAirshipInbox'
import {readUnreadCount} from './useUnreadCount'

const message = (id: string, isRead: boolean) => ({
  id,
  title: id,
  text: '',
  date: '',
  sentDate: '1709812800000',
  isRead,
})

// A fresh pair of messages, one unread and one read, so the count starts at 1 after a fetch. It
// also undoes the `false` that the failure test puts in its place.
beforeEach(() => {
  device.push.messages = [message('new', false), message('old', true)]
})

it('keeps the count with the unread messages, down to the empty inbox', async () => {
  openScreen('inboxMessageScreen')
  expect(await screen.findAllByText('March 7, 2024')).toHaveLength(2)
  // Deleting the read message must leave the count at 1; only deleting the unread one brings it to
  // 0.
  await press('NotificationInBox:DeleteMessageold')
  await screen.findByText('new')
  expect(readUnreadCount()).toBe(1)
  await press('NotificationInBox:DeleteMessagenew')
  await screen.findByText('No Messages')
  expect(readUnreadCount()).toBe(0)
})

it('leaves the count alone when the service fails', async () => {
  openScreen('inboxMessageScreen')
  await screen.findByText('new')
  // Set after the first fetch has stored a count of 1, so that only the deletion fails.
  device.push.messages = false
  await press('NotificationInBox:DeleteMessagenew')
  await screen.findByText('old')
  expect(readUnreadCount()).toBe(1)
})

it('stores no count that arrives after a sign-out', async () => {
  let inbox!: ReturnType<typeof useAirshipInbox>
  const keep = (value: typeof inbox) => {
    inbox = value
  }
  openHook(() => keep(useAirshipInbox()))
  // The sign-out follows in the same synchronous step, before the fetch can answer. Without the
  // session check in the hook, the late answer would store 1.
  await act(async () => {
    inbox.fetchInboxMessages()
    logOutUser()
  })
  expect(readUnreadCount()).toBe(0)
})

// Each row holds the answer, the number of prompts left and the places opened.
it.each([
  ['granted', 0, []],
  ['blocked', 1, ['settings']],
  ['denied', 1, []],
] as const)('the answer "%s" leaves %d prompts and opens %j', async (answer, prompts, opened) => {
  device.permissionAnswers.notifications = answer
  openScreen('inboxMessageScreen')
  await press('NotificationsInbox:TurnOnNotificationsButton')
  await act(async () => undefined)
  await waitFor(() => expect(screen.queryAllByText("Don't Miss Out")).toHaveLength(prompts))
  expect(device.openedUrls.map(url => url.in)).toEqual(opened)
})
