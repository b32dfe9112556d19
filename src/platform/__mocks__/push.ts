/*
 * Simulates the push service, its contact and its message centre with the state in `device.push`.
 * Events come from `sendPush`, and `onEvent` decides which of them reach the app. The message
 * centre's calls get the inbox through one function, so a single setting makes them all fail.
 */
import type {InboxMessage, PushEvent, PushSettings} from '../push'
import {device, listenTo} from './device'

export const tellPushEvent = () => undefined

export const push = {
  start: async (_settings: PushSettings) => {
    if (device.push.start === 'fail') throw new Error('The push service does not answer')
    return device.push.start
  },
  // As on a phone, the app gets these events only after `setMessageCentreAutoLaunch(false)`.
  onEvent: (listener: (event: PushEvent) => void) =>
    listenTo.push(event => {
      // Checked when an event arrives, not on subscription, so a later change of the auto launch
      // also affects existing listeners.
      if (event.type !== 'messageCentre' || !device.push.opensMessagesItself) listener(event)
    }),
  setForegroundPresentation: () => undefined,
  setBadgeNumber: async (count: number) => {
    device.push.badge = count
  },
  setMessageCentreAutoLaunch: (isOn: boolean) => {
    device.push.opensMessagesItself = isOn
  },
  areUserNotificationsOn: async () => device.push.areNotificationsOn,
  setUserNotifications: (isOn: boolean) => {
    device.push.areNotificationsOn = isOn
  },
}

export const pushContact = {
  identify: (hashedEmail: string) => {
    device.push.contact = hashedEmail
  },
  reset: () => {
    device.push.contact = null
  },
}

const messages = (): InboxMessage[] => {
  // An empty array is truthy, so an empty inbox doesn't throw.
  if (!device.push.messages) throw new Error('The message centre does not answer')
  return device.push.messages
}

export const messageCentre = {
  // Hands out copies, so a caller that changes a message leaves the inbox as it is.
  getMessages: async () => messages().map(message => ({...message})),
  getUnreadCount: async () => messages().filter(message => !message.isRead).length,
  markRead: async (id: string) => {
    device.push.messages = messages().map(message =>
      message.id === id ? {...message, isRead: true} : message,
    )
  },
  remove: async (id: string) => {
    device.push.messages = messages().filter(message => message.id !== id)
  },
  // An unknown id gives an empty paragraph instead of an error.
  getPage: async (id: string) => `<p>${messages().find(message => message.id === id)?.text ?? ''}</p>`,
}
