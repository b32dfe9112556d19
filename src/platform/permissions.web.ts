/*
 * Answers permission checks and requests in a browser with the same statuses as on a phone. Each
 * entry pairs a browser check with a browser request, and a wrapper looks at the browser device's
 * own statuses and answers first. Only a request that gets past these reaches the browser, and it
 * counts as an open prompt until it settles.
 */
import {whilePromptOpen} from './appState'
import {getBrowserDevice} from './browserDevice'
import type {Permission, PermissionName, PermissionStatus} from './permissions'

/**
 * "prompt" and "default" mean that the browser can still ask, so both become "denied", which the
 * app may request again. The browser's own "denied" is final for the page and becomes "blocked".
 */
const fromBrowser: Record<string, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
}

const query = async (name: string): Promise<PermissionStatus> => {
  const {state} = await window.navigator.permissions.query({name: name as PermissionName & 'notifications'})
  return fromBrowser[state]
}

const askForCamera = async (): Promise<PermissionStatus> => {
  try {
    const stream = await window.navigator.mediaDevices.getUserMedia({video: true})
    // The stream is opened only to bring up the prompt. Without stopping its tracks, the camera
    // would stay on.
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch (error) {
    // A missing or busy camera isn't a refusal: the scanner screen still accepts typed codes.
    return (error as Error).name === 'NotAllowedError' ? query('camera') : 'granted'
  }
}

const askForLocation = (): Promise<PermissionStatus> =>
  new Promise(resolve => {
    // Only the shopper's answer counts, so a cached position of any age will do, and a timeout or
    // an unavailable position still resolves to "granted". After a refusal, the query tells
    // "denied" from "blocked".
    window.navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      ({code, PERMISSION_DENIED}) => resolve(code === PERMISSION_DENIED ? query('geolocation') : 'granted'),
      {timeout: 15_000, maximumAge: Number.POSITIVE_INFINITY},
    )
  })

const hasNotifications = () => 'Notification' in window

/** A status set by a test overrides the browser's own. */
const permission = (name: PermissionName, browser: Permission): Permission => ({
  check: async () => getBrowserDevice().permissions?.[name] ?? browser.check(),
  request: async () => {
    const device = getBrowserDevice()
    const answer = device.permissionAnswers?.[name]
    if (answer) {
      // Keeps the answer as the status, so that a later check agrees with it. An answer takes
      // precedence over a status that is already set.
      device.permissions = {...device.permissions, [name]: answer}
      return answer
    }
    return device.permissions?.[name] ?? whilePromptOpen(browser.request())
  },
})

export const permissions: Record<PermissionName, Permission> = {
  camera: permission('camera', {check: () => query('camera'), request: askForCamera}),
  location: permission('location', {check: () => query('geolocation'), request: askForLocation}),
  notifications: permission('notifications', {
    // Without this test, reading Notification would throw in a browser that lacks it.
    check: async () => (hasNotifications() ? fromBrowser[Notification.permission] : 'blocked'),
    request: async () =>
      hasNotifications() ? fromBrowser[await Notification.requestPermission()] : 'blocked',
  }),
  // Browsers don't give web pages an advertising id.
  tracking: permission('tracking', {check: async () => 'blocked', request: async () => 'blocked'}),
}
