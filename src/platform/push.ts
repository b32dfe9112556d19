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
  /** In milliseconds, as a number or a string. */
  sentDate: number | string
  isRead: boolean
}

const notificationsKey = 'push:user-notifications'
const pauseAfterFailure = 5_000
/** Long polling: the service may take 25 seconds to respond. */
const eventsTimeLimit = 35_000

const listeners = new Set<(event: PushEvent) => void>()
let isListening = false
let opensMessagesItself = true
let lastContact: Promise<unknown> = Promise.resolve()

export const tellPushEvent = (event: PushEvent): void => {
  if (event.type === 'messageCentre' && opensMessagesItself) return
  for (const listener of [...listeners]) listener(event)
}

/** An event that can't be handled must not block the others. */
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
  /** Resolves with whether the service is ready. Rejects if it can't be reached. May be called again at any time. */
  start: async ({key, secret, site, urlAllowList}: PushSettings): Promise<boolean> => {
    const answer = await askVendor('push/start', {
      method: 'POST',
      body: {key, secret, site, urlAllowList, system},
    })
    const {ready, last = 0} = await answer.json()
    if (ready && !isListening) listenToService(last)
    return ready
  },

  /** Returns the unsubscribe function. */
  onEvent: (listener: (event: PushEvent) => void): (() => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },

  setForegroundPresentation,
  setBadgeNumber,

  /** On by default. While it is on, the service handles "messageCentre" events itself, instead of the listeners. */
  setMessageCentreAutoLaunch: (isOn: boolean): void => {
    opensMessagesItself = isOn
  },

  areUserNotificationsOn: async (): Promise<boolean> => keyValueStore.get(notificationsKey) === 'on',

  setUserNotifications: (isOn: boolean): void => {
    keyValueStore.set(notificationsKey, isOn ? 'on' : 'off')
    askVendor('push/user-notifications', {method: 'PUT', body: {enabled: isOn}}).catch(() => undefined)
  },
}

/** Sent one after the other: the sign-out of one shopper must not undo the sign-in of the next. */
const tellContact = (id: string | null) => {
  lastContact = lastContact
    .then(() => askVendor('push/contact', {method: 'PUT', body: {id}}))
    .catch(() => undefined)
}

/** Tells the push service which shopper uses this phone. */
export const pushContact = {
  identify: (hashedEmail: string): void => tellContact(hashedEmail),
  reset: (): void => tellContact(null),
}

/** An id of "." or ".." would change the URL's path. */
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

  /** The message's HTML. */
  getPage: async (id: string): Promise<string> => (await askVendor(`${messagePath(id)}/content`)).text(),
}
