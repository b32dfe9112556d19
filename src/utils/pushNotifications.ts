import {isIOS} from '@/config/device'
import {isUsableId} from '@/config/urls'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {log} from '@/platform/log'
import {permissions} from '@/platform/permissions'
import {messageCentre, type PushEvent, type PushNotification, push} from '@/platform/push'
import {eventName} from './analyticsNames'
import {type AnalyticsEventParams, GAManager} from './GAManager'
import {navigateToMessageCentre, navigateToPage} from './linkRouter'

/** Values of the stored push permission. "undefined": the shopper has switched push off in the app. */
export const notificationStates = {GRANTED: 'granted', BLOCKED: 'blocked', UNDEFINED: 'undefined'} as const

const OPENED_EVENT_DELAY = 1000
const LONGEST_TEXT = 99

export const enableNotificationIfNotEnabled = () => {
  push.setUserNotifications(true)
  push.setMessageCentreAutoLaunch(false)
}

export const disableNotificationIfEnabled = () => {
  push.setUserNotifications(false)
  push.setMessageCentreAutoLaunch(false)
}

/** Clears the badge if there are no unread messages. Resolves with their number, or with -1 if it is unknown. */
export const resetBadgeCount = async () => {
  if (!isIOS()) return 0
  try {
    const count = await messageCentre.getUnreadCount()
    if (count === 0) await push.setBadgeNumber(0)
    return count
  } catch (error) {
    log('Error in fetching unread message count', error)
    return -1
  }
}

/** Turns push on if the shopper has meanwhile allowed it in the system settings. */
export const handleNotificationWhenUpdatingFromSettings = async (isOn: boolean) => {
  try {
    if ((await permissions.notifications.check()) !== 'granted' || isOn) return
    LocalStorage.saveItem(StorageKeys.PUSH_NOTIFICATIONS, 'granted')
    enableNotificationIfNotEnabled()
  } catch (error) {
    log('Error in checking Notification Settings:', error)
  }
}

const shorten = (text: unknown) => (typeof text === 'string' ? text.slice(0, LONGEST_TEXT) : undefined)

/** The sender decides what a push contains: any field may be missing, or the whole notification. */
const report = (name: string, notification: PushNotification | undefined, count: AnalyticsEventParams) =>
  GAManager.trackEvent(name, {
    event_parameter1: shorten(notification?.alert),
    event_parameter2: new Date().toLocaleString(),
    event_parameter3: shorten(notification?.title) || 'NA',
    event_parameter4: notification?.notificationId,
    ...count,
  })

const handleEvent = (event: PushEvent) => {
  switch (event.type) {
    case 'opened':
      setTimeout(() => {
        report(eventName.PUSH_NOTIFICATION_OPEN, event.notification, {metric2: 1})
      }, OPENED_EVENT_DELAY)
      break
    case 'received':
      report(eventName.PUSH_NOTIFICATION_RECEIVED, event.notification, {metric1: 1})
      break
    case 'channelCreated':
      push.setMessageCentreAutoLaunch(false)
      break
    case 'messageCentre':
      if (typeof event.messageId === 'string' && isUsableId(event.messageId))
        navigateToMessageCentre(event.messageId)
      break
    case 'link':
      if (typeof event.link === 'string') navigateToPage(event.link)
  }
}

let isListening = false

/** Runs whenever the configuration has loaded, but adds the listener only once, so that each push is handled once. */
export const initializeAirshipSetUp = async (key: string, secret: string) => {
  try {
    const isReady = await push.start({
      key,
      secret,
      site: 'us',
      urlAllowList: ['*'],
      androidNotification: {icon: 'ic_notification', accentColor: '#F55A00'},
    })
    if (!isReady) return
  } catch (error) {
    log('err', error)
    return
  }
  push.setForegroundPresentation(['list', 'badge', 'sound'])
  push.setMessageCentreAutoLaunch(false)
  resetBadgeCount()
  if (!isListening) push.onEvent(handleEvent)
  isListening = true
  push.areUserNotificationsOn().then(handleNotificationWhenUpdatingFromSettings, () => undefined)
}
