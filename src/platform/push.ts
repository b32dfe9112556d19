import {keyValueStore} from './keyValueStore'
import {log} from './log'
import {setBadgeNumber, setForegroundPresentation} from './notifications'
import {system} from './system'
import {askVendor} from './vendor'

export type PushNotification = {alert?: string; title?: string; notificationId: string}
export type PushEvent =
  | {type: 'received'; notification: PushNotification}
  | {type: 'opened'; notification: PushNotification}
  | {type: 'channelCreated'; channelId: string}
  | {type: 'messageCentre'; messageId: string | null}
  | {type: 'link'; link: string | null}

export type PushSettings = {
  key: string
  secret: string
  site: 'us'
  urlAllowList: string[]
  androidNotification: {icon: string; accentColor: string}
}

export type InboxMessage = {
  id: string
  title: string
  text: string
  date: string
  /** Milliseconds, also as their decimal text. */
  sentDate: number | string
  isRead: boolean
}

const notificationsKey = 'push:user-notifications'
const pauseAfterFailure = 5_000
/** The service holds the question for events up to 25 seconds. */
const eventsTimeLimit = 35_000

const listeners = new Set<(event: PushEvent) => void>()
let isListening = false
let opensMessagesItself = true
let lastContact: Promise<unknown> = Promise.resolve()

/** Hands an event to the listeners. */
export const tellPushEvent = (event: PushEvent): void => {
  if (event.type === 'messageCentre' && opensMessagesItself) return
  for (const listener of [...listeners]) listener(event)
}

/** One event that can't be handled doesn't keep the others back. */
const tellReceivedEvent = (event: PushEvent) => {
  try {
    tellPushEvent(event)
  } catch (error) {
    log('Push event not handled:', error)
  }
}

const listenToService = async (last: number) => {
  isListening = true
  let after = last
  for (;;) {
    try {
      const {events, last: newest} = await (
        await askVendor(`push/events?after=${after}`, {timeLimit: eventsTimeLimit})
      ).json()
      if (!Array.isArray(events) || !Number.isFinite(newest)) throw new TypeError('No events')
      after = newest
      for (const event of events) tellReceivedEvent(event)
    } catch {
      await new Promise(resolve => setTimeout(resolve, pauseAfterFailure))
    }
  }
}

export const push = {
  /** Answers whether the service is ready; rejects when it can't be reached. Starting again is harmless. */
  start: async ({key, secret, site, urlAllowList}: PushSettings): Promise<boolean> => {
    const answer = await askVendor('push/start', {
      method: 'POST',
      body: {key, secret, site, urlAllowList, system},
    })
    const {ready, last = 0} = await answer.json()
    if (ready && !isListening) listenToService(last)
    return ready
  },

  /** Returns the way to stop it. */
  onEvent: (listener: (event: PushEvent) => void): (() => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },

  setForegroundPresentation,
  setBadgeNumber,

  /** While it is on, the service keeps the "messageCentre" events for a screen of its own. On at first. */
  setMessageCentreAutoLaunch: (isOn: boolean): void => {
    opensMessagesItself = isOn
  },

  areUserNotificationsOn: async (): Promise<boolean> => keyValueStore.get(notificationsKey) === 'on',

  setUserNotifications: (isOn: boolean): void => {
    keyValueStore.set(notificationsKey, isOn ? 'on' : 'off')
    askVendor('push/user-notifications', {method: 'PUT', body: {enabled: isOn}}).catch(() => undefined)
  },
}

/** One after the other: a shopper who takes over from another must not be undone by that one's sign-out. */
const tellContact = (id: string | null) => {
  lastContact = lastContact
    .then(() => askVendor('push/contact', {method: 'PUT', body: {id}}))
    .catch(() => undefined)
}

/** Whom the service knows behind this phone. */
export const pushContact = {
  identify: (hashedEmail: string): void => tellContact(hashedEmail),
  reset: (): void => tellContact(null),
}

/** A dot segment would lead to another address. */
const messagePath = (id: string) => {
  if (['', '.', '..'].includes(id)) throw new RangeError('No id of a message')
  return `push/messages/${encodeURIComponent(id)}`
}

/** The inbox of messages on this phone. Each operation may reject. */
export const messageCentre = {
  getMessages: async (): Promise<InboxMessage[]> =>
    (await (await askVendor('push/messages')).json()).messages,

  getUnreadCount: async (): Promise<number> =>
    (await messageCentre.getMessages()).filter(message => !message.isRead).length,

  markRead: async (id: string): Promise<void> => {
    await askVendor(`${messagePath(id)}/read`, {method: 'POST'})
  },

  remove: async (id: string): Promise<void> => {
    await askVendor(messagePath(id), {method: 'DELETE'})
  },

  /** The message's page. */
  getPage: async (id: string): Promise<string> => (await askVendor(`${messagePath(id)}/content`)).text(),
}
